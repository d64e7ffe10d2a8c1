import { isPlace, places } from '../../core/geo';
import { entry, list, number, only, type Kind } from '../../core/kinds';
import { A2A_FLOW_ID, A2B_FLOW_ID, RegionId } from '../../core/operatorNumbers';
import type { MapBounds } from '../../platform/map';
import { withSpare } from '../../platform/withSpare';
import type {
  CarCategory,
  CityPoint,
  Coordinates,
  FreeVehicleEntry,
  Hub,
  LegendItem,
  MapVehicle,
  Parking,
  QuickFilterEntry,
  SearchA2ACar,
  SearchA2AParking,
  ZonePolygon,
} from '../../store/records';
import { http } from '../client';
import type { Id } from '../types';
import { ask, read, recordOrNothing, withQuery } from './call';

export { A2A_FLOW_ID as PROJECT_TYPE_A2A, A2B_FLOW_ID as PROJECT_TYPE_A2B };

/** What the older search calls round-trip cars and one-way vehicles. */
export const A2A_TYPE = 1;
export const A2B_TYPE = 2;

export type { FreeVehicleEntry };

interface FreeVehicles {
  a2A: MapVehicle[];
  a2B: MapVehicle[];
  points: CityPoint[];
  mid: Hub[];
}

export interface RoundTripSearch {
  startDate: string;
  endDate: string;
  searchSource?: Id;
  categoryID?: Id;
  longitude?: number;
  latitude?: number;
}

export interface RoundTripSingleSearch {
  startDate: string;
  endDate: string;
  searchSource?: Id;
  vehicleId: Id;
}

interface FoundStations {
  id: Id;
  /** Absent where no car is free. */
  parkings?: SearchA2AParking[];
  originalStart: string;
  originalEnd: string;
}

interface FoundVehicle {
  id: Id;
  vehicle?: SearchA2ACar;
  originalStart: string;
  originalEnd: string;
}

const cars = list(entry<SearchA2ACar>());

const ring = only<Coordinates[]>((points) => Array.isArray(points) && points.length >= 3 && points.every(isPlace));
const rings = only<Coordinates[][]>((holes) => Array.isArray(holes) && holes.every((hole) => ring(hole)));

/** The type of the zones where riding or parking is allowed. All others forbid or slow it. */
const ALLOWED = 1;

/**
 * Without its holes a zone is larger. That does no harm where it forbids something; where it allows something, a zone
 * with an unsound hole isn't drawn at all.
 */
const zone: Kind<ZonePolygon> = (value) => {
  const known = entry<ZonePolygon>({ polygonPoints: ring, vTypes: list(number) }, 'polygonPoints', 'vTypes')(value);
  if (!known?.holes || rings(known.holes)) return known;
  return known.polygonType === ALLOWED ? undefined : { ...known, holes: undefined };
};

interface Token {
  token?: string;
}

const speakFor = (user?: Token | null) => {
  if (user?.token) http.defaults.headers.common['x-Token'] = user.token;
};

/** In milliseconds. */
const PATIENCE = 5000;

/** A look-up that fails without network, so that what the map shows isn't replaced by nothing. */
const lookUp = <Body>(kind: Kind<Body>, url: string) => withSpare(PATIENCE, () => ask(kind, 'GET', url));

/** The older searches open their query with an extra separator. */
const searchQuery = (url: string, query: Record<string, unknown>) => withQuery(url, query).replace('?', '?&');

export const VehiclesApi = {
  v2FreeVehicles: (latitude: number, longitude: number, zoom: number, bounds?: Partial<MapBounds> | null) =>
    lookUp(
      entry<FreeVehicles>({ a2A: places(), a2B: places(), points: places(), mid: places() }, 'a2A', 'a2B'),
      withQuery(
        '/FreeVehicles/vFlat',
        bounds?.southWest
          ? {
              latitude,
              longitude,
              isAllRegion: true,
              nElatitude: bounds.northEast?.latitude,
              nElongitude: bounds.northEast?.longitude,
              sWlatitude: bounds.southWest.latitude,
              sWlongitude: bounds.southWest.longitude,
              Zoom: zoom,
            }
          : { Zoom: 11, longitude, latitude, requestType: 5 },
      ),
    ),

  freeVehicles(
    startDate: string,
    endDate: string,
    latitude: number,
    longitude: number,
    requestType: number,
    isFlexible: boolean,
    user?: Token | null,
  ) {
    speakFor(user);
    const query = { startDate, endDate, longitude, latitude, requestType, isFlexiable: isFlexible };
    return read(entry<{ a2A?: FreeVehicleEntry[]; a2B?: FreeVehicleEntry[] }>(), searchQuery('/FreeVehicles', query));
  },

  getPolygons: () =>
    lookUp(entry<{ polygons: ZonePolygon[] }>({ polygons: list(zone) }, 'polygons'), '/FreeVehicles/Polygons'),

  getParkings: () => lookUp(list(entry<Parking>()), '/FreeVehicles/Parkings'),

  getParkingAndPolygonsLegend(user?: Token | null, regionId?: Id) {
    if (regionId) http.defaults.headers.common['g-region'] = regionId;
    else speakFor(user);
    return lookUp(
      entry<{ parkingAndPolygonLegend: LegendItem[] }>(
        { parkingAndPolygonLegend: list(entry<LegendItem>()) },
        'parkingAndPolygonLegend',
      ),
      '/Global/GetMobileMetadata?key=MapLegenedConfig',
    );
  },

  getFiltersByRegion: (regionId: Id) =>
    lookUp(
      entry<Record<string, QuickFilterEntry>>(),
      withQuery('/Vehicles/AssetsFilter', { projectType: A2B_FLOW_ID, regionID: regionId }),
    ),

  getA2ACategories: (regionId: Id = RegionId.quenza) =>
    lookUp(list(entry<CarCategory>()), withQuery('/Global/GetA2ACategories', { regionId })),

  searchA2A: ({ startDate, endDate, searchSource, categoryID, longitude, latitude }: RoundTripSearch) =>
    lookUp(
      recordOrNothing(entry<FoundStations>({ parkings: list(entry<SearchA2AParking>({ cars })) })),
      searchQuery('/FreeVehicles/SearchA2A', { startDate, endDate, searchSource, categoryID, longitude, latitude }),
    ),

  searchA2ASingle: ({ startDate, endDate, searchSource, vehicleId }: RoundTripSingleSearch) =>
    lookUp(
      recordOrNothing(entry<FoundVehicle>({ vehicle: entry() })),
      searchQuery('/FreeVehicles/SearchA2ASingle', { startDate, endDate, searchSource, vehicleid: vehicleId }),
    ),
};
