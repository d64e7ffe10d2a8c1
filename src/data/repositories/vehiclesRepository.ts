import dayjs, { type ConfigType } from 'dayjs';

import { validator } from '../../core/clock';
import { VehicleType } from '../../core/operatorNumbers';
import type { MapBounds } from '../../platform/map';
import { serverDate } from '../api/call';
import {
  PROJECT_TYPE_A2A,
  PROJECT_TYPE_A2B,
  VehiclesApi,
  type FreeVehicleEntry,
  type RoundTripSearch,
  type RoundTripSingleSearch,
} from '../api/vehiclesApi';

const DEFAULT_HOURS = 3;
const { car, moped, bicycle } = VehicleType;

const isVehicle = ({ amount, vType }: FreeVehicleEntry) => amount !== 0 && (vType === car || vType === moped);
/** The list of mopeds also holds kick scooters and bicycles. */
const isInMopedList = ({ vType }: FreeVehicleEntry) => vType >= moped && vType <= bicycle;
const isFreeParking = ({ amount, capacity, vType }: FreeVehicleEntry) =>
  (capacity > 0 && amount === 0) || (amount < capacity && vType === car);

/** The lists share their entries, so what is added to one shows in the others. */
const markedFor = (projectType: number) => (entry: FreeVehicleEntry) =>
  Object.assign(entry, { hasParking: entry.capacity > 0 && entry.amount < entry.capacity, projectType });

/** Puts the dates of a search into the server's form, in the caller's own record. */
const withServerDates = <Search extends { startDate: ConfigType; endDate: ConfigType }>(search: Search) =>
  Object.assign(search, { startDate: serverDate(search.startDate), endDate: serverDate(search.endDate) });

type Dated<Search> = Omit<Search, 'startDate' | 'endDate'> & { startDate: ConfigType; endDate: ConfigType };

export const VehiclesRepository = {
  async v2FreeVehiclesWithParkingSpots(
    latitude: number,
    longitude: number,
    zoom: number,
    bounds?: Partial<MapBounds> | null,
  ) {
    const { a2A, a2B, points, mid } = await VehiclesApi.v2FreeVehicles(latitude, longitude, zoom, bounds);
    return { vehicles: [...a2A, ...a2B], points, mid };
  },

  async freeVehiclesWithParkingSpots(
    latitude: number,
    longitude: number,
    requestType: number,
    isFlexible: boolean,
    departureTime?: ConfigType,
    returnTime?: ConfigType,
    user?: { token?: string } | null,
  ) {
    const start = departureTime ? dayjs(departureTime) : validator.departureMinMoment();
    const end = returnTime ? dayjs(returnTime) : start.add(DEFAULT_HOURS, 'hour');
    const { a2A = [], a2B = [] } = await VehiclesApi.freeVehicles(
      serverDate(start),
      serverDate(end),
      latitude,
      longitude,
      requestType,
      isFlexible,
      user,
    );
    return {
      aToA: a2A.map(markedFor(PROJECT_TYPE_A2A)),
      aToB: a2B.filter(isVehicle).map(markedFor(PROJECT_TYPE_A2B)),
      aToBMoped: a2B.filter(isInMopedList),
      aToBMobike: a2B.filter(({ vType }) => vType === bicycle),
      availableParkingsA2A: a2A.filter(isFreeParking),
      availableParkingsA2B: a2B.filter(isFreeParking),
    };
  },

  searchA2A: (search: Dated<RoundTripSearch>) => VehiclesApi.searchA2A(withServerDates(search)),
  searchA2ASingle: (search: Dated<RoundTripSingleSearch>) => VehiclesApi.searchA2ASingle(withServerDates(search)),

  getPolygons: VehiclesApi.getPolygons,
  getParkings: VehiclesApi.getParkings,
  getFiltersByRegion: VehiclesApi.getFiltersByRegion,
  getParkingAndPolygonsLegend: VehiclesApi.getParkingAndPolygonsLegend,
  getA2ACategories: VehiclesApi.getA2ACategories,
};
