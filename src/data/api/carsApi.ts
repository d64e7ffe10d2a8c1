import { placed, places } from '../../core/geo';
import { entry, list } from '../../core/kinds';
import type { FreeParkingSpot, Hub, VehicleDetails } from '../../store/records';
import { http } from '../client';
import type { Id } from '../types';
import { ask, listOrNothing, withQuery } from './call';

/** One row for each call about single vehicles, parking spots and rental hubs. */
export const CarsApi = {
  /** A given region holds for all later requests. */
  getCarsV2(ids: Id, projectType: number, region?: Id | null, vType?: number | null, licencePlate = '') {
    if (region) http.defaults.headers.common['g-region'] = region;
    const query = { projectType, cars: ids, vType: vType || undefined, licencePlate: licencePlate || undefined };
    return ask(list(entry<VehicleDetails>()), 'GET', withQuery('/Vehicles/GetCarsv2', query).replace(/%2C/g, ','));
  },

  getAvailableParkings: (latitude: number, longitude: number, modalityId?: number, vType?: number) =>
    ask(
      listOrNothing(placed<FreeParkingSpot>()),
      'GET',
      withQuery('/Vehicles/FreeParking', {
        latitude,
        longitude,
        ModalityId: modalityId || undefined,
        vType: vType || undefined,
      }),
    ),

  searchMidTerm: (search: { start: string; end: string; hub: Hub }) =>
    ask(
      entry<{ items: VehicleDetails[] }>({ items: list(entry<VehicleDetails>()) }, 'items'),
      'POST',
      '/FreeVehicles/SearchMidTerm',
      search,
    ),

  getAllHubs: () => ask(places<Hub>(), 'POST', '/FreeVehicles/GetAllHubs'),
};
