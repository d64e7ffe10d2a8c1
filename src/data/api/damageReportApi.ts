import { entry } from '../../core/kinds';
import { NoAnswerError } from '../../core/noAnswer';
import type { DamageEntry } from '../../store/records';
import { isOverHttps } from '../client';
import type { Id } from '../types';
import { apiHelper } from '../upload';
import { ask, change, listOrNothing, withQuery } from './call';

export interface DamagePhoto {
  reservation: Id;
  carID: Id;
  projectID: Id;
  /** Base64 without a prefix. */
  imageData: string;
}

export interface DamageRequest {
  projectID: Id;
  carId: Id;
  reservationId: Id;
  description: string;
  imagesUrl: string[] | null;
}

/** One row for each call about the damages of a vehicle. */
export const DamageReportApi = {
  getCarDamagesReportV2: (CarID: Id, reservationId: Id, projectID: Id, vType?: number) =>
    ask(
      listOrNothing(entry<DamageEntry>()),
      'GET',
      withQuery('/Damage/GetList', { CarID, projectID, reservationId, vType }),
    ),

  /** Gives the photo's address, if it has one. */
  async uploadImage(data: DamagePhoto) {
    const address = await apiHelper({ action: 'PUT', prefixUrl: '/Damage/Upload', data });
    if (address && !isOverHttps() && !/[/.]/.test(address)) throw new NoAnswerError();
    return address;
  },

  applyNewDamageV2: (request: DamageRequest) => change('PUT', '/Damage/CreateV2', request),

  confirmDamagesReportV2: (carID: Id, reservationId: Id, projectID: Id) =>
    change('POST', '/Damage/Approve', { carID, reservationId, projectID }),
};
