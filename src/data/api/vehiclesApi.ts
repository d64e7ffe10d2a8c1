import { A2A_FLOW_ID, A2B_FLOW_ID, RegionId } from '../../core/operatorNumbers';
import type { MapBounds } from '../../platform/map';
import { withSpare } from '../../platform/withSpare';
import type {
  CityPoint,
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
import { ask, read, withQuery } from './call';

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
  parkings: SearchA2AParking[];
  originalStart: string;
  originalEnd: string;
}

interface FoundVehicle {
  id: Id;
  vehicle?: SearchA2ACar;
  originalStart: string;
  originalEnd: string;
}

interface Token {
  token?: string;
}

const speakFor = (user?: Token | null) => {
  if (user?.token) http.defaults.headers.common['x-Token'] = user.token;
};

/** In milliseconds. */
const PATIENCE = 5000;

/** A look-up that fails without network, so that what the map shows isn't replaced by nothing. */
const lookUp = <Body>(url: string) => withSpare(PATIENCE, () => ask<Body>('GET', url));

/** The older searches open their query with an extra separator. */
const searchQuery = (url: string, query: Record<string, unknown>) => withQuery(url, query).replace('?', '?&');

export const VehiclesApi = {
  v2FreeVehicles: (latitude: number, longitude: number, zoom: number, bounds?: Partial<MapBounds> | null) =>
    lookUp<FreeVehicles>(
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
    return read<{ a2A?: FreeVehicleEntry[]; a2B?: FreeVehicleEntry[] }>(searchQuery('/FreeVehicles', query));
  },

  getPolygons: () => lookUp<{ polygons: ZonePolygon[] }>('/FreeVehicles/Polygons'),

  getParkings: () => lookUp<Parking[]>('/FreeVehicles/Parkings'),

  getParkingAndPolygonsLegend(user?: Token | null, regionId?: Id) {
    if (regionId) http.defaults.headers.common['g-region'] = regionId;
    else speakFor(user);
    return lookUp<{ parkingAndPolygonLegend: LegendItem[] }>('/Global/GetMobileMetadata?key=MapLegenedConfig');
  },

  getFiltersByRegion: (regionId: Id) =>
    lookUp<Record<string, QuickFilterEntry>>(
      withQuery('/Vehicles/AssetsFilter', { projectType: A2B_FLOW_ID, regionID: regionId }),
    ),

  getA2ACategories: (regionId: Id = RegionId.quenza) =>
    lookUp<{ categoryId: Id; categoryName: string }[]>(withQuery('/Global/GetA2ACategories', { regionId })),

  searchA2A: ({ startDate, endDate, searchSource, categoryID, longitude, latitude }: RoundTripSearch) =>
    lookUp<FoundStations>(
      searchQuery('/FreeVehicles/SearchA2A', { startDate, endDate, searchSource, categoryID, longitude, latitude }),
    ),

  searchA2ASingle: ({ startDate, endDate, searchSource, vehicleId }: RoundTripSingleSearch) =>
    lookUp<FoundVehicle>(
      searchQuery('/FreeVehicles/SearchA2ASingle', { startDate, endDate, searchSource, vehicleid: vehicleId }),
    ),
};
