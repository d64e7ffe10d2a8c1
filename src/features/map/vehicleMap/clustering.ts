import Supercluster, { type ClusterFeature, type PointFeature } from 'supercluster';

import { VehicleType } from '../../../core/operatorNumbers';
import type { MapRegion, MapVehicle } from '../../../store';

const indexSettings = { radius: 60, extent: 512, nodeSize: 128, minZoom: 10, maxZoom: 15, minPoints: 1 };

/** Up to this zoom the map shows cities in place of vehicles. */
const CITY_ZOOM = 10;

const DEEPEST_ZOOM = 20;
const ZOOM_WITHOUT_BOX = 18;
const TILE = 256;

/** The modality of cars that are booked ahead. They aren't shown among the one-way cars. */
const BOOKED_AHEAD = 2;

const { car, kickScooter, wind } = VehicleType;

/** West, south, east, north. */
export type Box = [number, number, number, number];

export interface Filters {
  a2aCars: boolean;
  a2bCars: boolean;
  mopeds: boolean;
  scooters: boolean;
}

interface PointProperties {
  point_count: 0;
  index: number;
}

export type VehicleFeature = PointFeature<PointProperties> & { vehicle: MapVehicle };
export type MapFeature = ClusterFeature<object> | VehicleFeature;

export const isCluster = (feature: MapFeature): feature is ClusterFeature<object> => feature.properties.point_count > 0;

/** A vehicle as a point of the clustering; `index` is its place in the list of vehicles. */
export const markerToGeoJSONFeature = (vehicle: MapVehicle, index: number): VehicleFeature => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [vehicle.longitude, vehicle.latitude] },
  properties: { point_count: 0, index },
  vehicle: { ...vehicle },
});

export function numberInCluster(count: number) {
  if (count <= 10) return String(count);
  const floor = [1000, 500, 200, 100, 50, 20, 10].find((step) => count >= step);
  return `${floor}+`;
}

export const returnbBox = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): Box => [
  longitude - longitudeDelta / 2,
  latitude - latitudeDelta / 2,
  longitude + longitudeDelta / 2,
  latitude + latitudeDelta / 2,
];

/** Distance from the equator as a share of the world's height on the map. */
const height = (latitude: number) => Math.atanh(Math.sin((latitude * Math.PI) / 180)) / (2 * Math.PI);

/** The deepest whole zoom at which the box still fits into the window. */
export function returnZoom(width: number, tall: number, box?: Box | null) {
  if (!box) return ZOOM_WITHOUT_BOX;
  const [west, south, east, north] = box;
  const sizes = [width / ((east - west) / 360), tall / (height(north) - height(south))];
  const zoom = Math.floor(Math.log2(Math.min(...sizes) / TILE));
  return Math.min(Math.max(zoom, 0), DEEPEST_ZOOM);
}

const rules: ((vehicle: MapVehicle, filters: Filters) => boolean)[] = [
  ({ vType, modalityTypeId, cars }, { a2bCars }) =>
    a2bCars && vType === car && modalityTypeId !== BOOKED_AHEAD && !cars,
  ({ vType, cars }, { a2aCars }) => a2aCars && vType === car && !!cars,
  ({ vTypeGroup }, { mopeds }) => mopeds && vTypeGroup === 'moped',
  ({ vType }, { scooters }) => scooters && vType === kickScooter,
  ({ vType }, { scooters }) => scooters && vType === wind,
];

/** Turns the vehicles into points. A vehicle becomes one for each rule that it meets. */
function pointsOf(vehicles: MapVehicle[], filters: Filters) {
  const points: VehicleFeature[] = [];
  vehicles.forEach((vehicle, index) => {
    for (const isMet of rules) if (isMet(vehicle, filters)) points.push(markerToGeoJSONFeature(vehicle, index));
  });
  return points;
}

let latest: { vehicles: MapVehicle[]; filters: string; tree: Supercluster<PointProperties, object> } | undefined;

/** The index for the clusters, which is kept: moving the map asks for the same vehicles again and again. */
function indexOf(vehicles: MapVehicle[], filters: Filters) {
  const { a2aCars, a2bCars, mopeds, scooters } = filters;
  const key = String([a2aCars, a2bCars, mopeds, scooters]);
  if (latest?.vehicles !== vehicles || latest.filters !== key) {
    const tree = new Supercluster<PointProperties, object>(indexSettings).load(pointsOf(vehicles, filters));
    latest = { vehicles, filters: key, tree };
  }
  return latest.tree;
}

/**
 * Sorts markers from north to south, so that those that stay keep their order: an iPhone draws a marker anew when it
 * moves in the list.
 */
const byPlace = (one: MapFeature, other: MapFeature) => {
  const [east, north] = one.geometry.coordinates;
  const [otherEast, otherNorth] = other.geometry.coordinates;
  return otherNorth - north || east - otherEast;
};

export interface Clusters {
  zoom: number;
  areCitiesShown: boolean;
  features: MapFeature[];
}

/** The clusters and vehicles to show in a region of the map. */
export function clustersIn(
  region: MapRegion,
  vehicles: MapVehicle[],
  filters: Filters,
  window: { width: number; height: number },
): Clusters {
  const box = returnbBox(region);
  const zoom = returnZoom(window.width, window.height, box);
  const features = (indexOf(vehicles, filters).getClusters(box, zoom) as MapFeature[]).sort(byPlace);
  return { zoom, areCitiesShown: zoom <= CITY_ZOOM, features };
}
