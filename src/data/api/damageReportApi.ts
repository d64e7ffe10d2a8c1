import type { DamageEntry } from '../../store/records';
import type { Id } from '../types';
import { apiHelper } from '../upload';
import { ask, withQuery } from './call';

export interface DamagePhoto {
  reservation: Id;
  carID: Id;
  projectID: Id;
  /** Bare base64. */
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
    ask<DamageEntry[]>('GET', withQuery('/Damage/GetList', { CarID, projectID, reservationId, vType })),

  uploadImage: (data: DamagePhoto) => apiHelper({ action: 'PUT', prefixUrl: '/Damage/Upload', data }),

  applyNewDamageV2: (request: DamageRequest) => ask('PUT', '/Damage/CreateV2', request),

  confirmDamagesReportV2: (carID: Id, reservationId: Id, projectID: Id) =>
    ask('POST', '/Damage/Approve', { carID, reservationId, projectID }),
};
