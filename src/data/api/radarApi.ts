import { entry } from '../../core/kinds';
import { anything, ask, listOrNothing, withQuery } from './call';

/** A circle that the server watches for a car that gets free. */
export interface RadarSearch {
  id: number;
  searchLocationLatitude: number;
  searchLocationLongitude: number;
  /** Metres. */
  radius: number;
  expiresOn?: string;
}

interface RadarConfig {
  A2BConfig?: {
    SearchRadius: { MaxValue: number; MinValue: number; Steps: number };
    SearchExpirationInMinutes: number[];
  };
}

const search = entry<RadarSearch>({}, 'id');

const ONE_WAY_CARS = 1;
const MINUTES = 60;

export const RadarApi = {
  createRadarSearch: (latitude: number, longitude: number, radius: number) =>
    ask(search, 'POST', '/Vehicles/CreateRadarSearch', {
      fleetTypeId: ONE_WAY_CARS,
      searchLocationLatitude: latitude,
      searchLocationLongitude: longitude,
      radius,
      expireInXMinutes: MINUTES,
    }),

  getRadarSearch: () => ask(listOrNothing(search), 'GET', '/Vehicles/GetActiveRadarSearch'),

  cancelRadarSearch: (id: number | null) =>
    ask(anything, 'PUT', '/Vehicles/UpdateRadarSearch', { id, isToCancel: true }),

  checkIfStillAvailable: (radarSearchResultId: unknown) =>
    ask<boolean>(anything, 'GET', withQuery('/Vehicles/CheckRadarVehicleAvailability', { radarSearchResultId })),

  getRadarSettings: () =>
    ask(entry<RadarConfig>(), 'GET', withQuery('/Global/GetMobileMetadata', { key: 'RadarSearchConfig' })),
};
