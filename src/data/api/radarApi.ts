import { respond, withQuery } from './call';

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

const ONE_WAY_CARS = 1;
const MINUTES = 60;

export const RadarApi = {
  createRadarSearch: (latitude: number, longitude: number, radius: number) =>
    respond<RadarSearch>('POST', '/Vehicles/CreateRadarSearch', {
      fleetTypeId: ONE_WAY_CARS,
      searchLocationLatitude: latitude,
      searchLocationLongitude: longitude,
      radius,
      expireInXMinutes: MINUTES,
    }),

  getRadarSearch: () => respond<RadarSearch[]>('GET', '/Vehicles/GetActiveRadarSearch'),

  cancelRadarSearch: (id: number | null) => respond('PUT', '/Vehicles/UpdateRadarSearch', { id, isToCancel: true }),

  checkIfStillAvailable: (radarSearchResultId: unknown) =>
    respond<boolean>('GET', withQuery('/Vehicles/CheckRadarVehicleAvailability', { radarSearchResultId })),

  getRadarSettings: () =>
    respond<RadarConfig>('GET', withQuery('/Global/GetMobileMetadata', { key: 'RadarSearchConfig' })),
};
