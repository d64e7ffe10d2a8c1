import { http } from '../client';
import type { FreeParkingSpot, Hub, VehicleDetails } from '../../store/records';
import type { Id } from '../types';
import { respond, withQuery } from './call';

const body = async <Body>(method: 'GET' | 'POST', url: string, data?: object) =>
  (await respond<Body>(method, url, data)).data;

/** One row for each call about single vehicles, parking spots and rental hubs. */
export const CarsApi = {
  /** A given region holds for all later requests. */
  getCarsV2(ids: Id, projectType: number, region?: Id | null, vType?: number | null, licencePlate = '') {
    if (region) http.defaults.headers.common['g-region'] = region;
    const query = { projectType, cars: ids, vType: vType || undefined, licencePlate: licencePlate || undefined };
    return body<VehicleDetails[]>('GET', withQuery('/Vehicles/GetCarsv2', query).replace(/%2C/g, ','));
  },

  getAvailableParkings: (latitude: number, longitude: number, modalityId?: number, vType?: number) =>
    body<FreeParkingSpot[]>(
      'GET',
      withQuery('/Vehicles/FreeParking', {
        latitude,
        longitude,
        ModalityId: modalityId || undefined,
        vType: vType || undefined,
      }),
    ),

  searchMidTerm: (search: { start: string; end: string; hub: Hub }) =>
    body<{ items: VehicleDetails[] }>('POST', '/FreeVehicles/SearchMidTerm', search),

  getAllHubs: () => body<Hub[]>('POST', '/FreeVehicles/GetAllHubs'),
};
