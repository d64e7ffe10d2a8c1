import type { ConfigType } from 'dayjs';

import { entry, only, text } from '../../core/kinds';
import type {
  RatingOption,
  ReservationDetails,
  ReservationSummary,
  ScannedVehicleInfo,
  WaiverOffer,
} from '../../store/records';
import type { Id } from '../types';
import { apiHelper } from '../upload';
import {
  anything,
  ask,
  ask200,
  change,
  listOrNothing,
  orNull,
  path,
  read,
  recordOrNothing,
  respond,
  serverDate,
  withQuery,
} from './call';

/** A still photo of the camera. */
export interface Photo {
  uri: string;
  base64?: string;
}

export interface ArrivalRequest {
  LAT: number;
  LNG: number;
  CarId: Id;
}

/** Times as the server writes them. */
export interface NewDates {
  start?: string;
  end?: string;
}

const ride = (id: Id | undefined, project: Id, action: string) => path`/Reservations/${id}/${project}/` + action;

/** One row for each call about reservations. */
export const ReservationApi = {
  /** An empty answer mustn't count as lost: then the whole trip state would, and with it all other rides. */
  getReservationById: (id: Id, project: Id = 1) =>
    ask(recordOrNothing(entry<ReservationDetails>()), 'GET', ride(id, project, 'Get')),

  /** Also gives rides without a start: a page that holds fewer than `count` is the last one. */
  getAllReservation: (page: number, count: number, from: ConfigType, to: ConfigType, isPast: boolean) =>
    ask(
      listOrNothing(entry<ReservationSummary>({ startDate: text })),
      'GET',
      withQuery('/Reservations/GetAllReservations', {
        startdate: serverDate(from),
        enddate: serverDate(to),
        page,
        count,
        isPast,
      }),
    ),

  getNextReservation: (carId: Id, date?: ConfigType) =>
    ask(
      orNull(entry<{ startDate?: string }>()),
      'GET',
      withQuery('/Reservations/NextReservation', { CarID: carId, RequestDate: date ? serverDate(date) : undefined }),
    ),

  /** An answer without a reservation's id leaves open whether there is one, so it counts as none. */
  create: (request: object) =>
    ask200(
      entry<{ reservationID: number; [field: string]: any }>({ reservationID: only(Boolean) }, 'reservationID'),
      'PUT',
      '/Reservations/Create',
      request,
    ),

  checkBeforeCreate: (vehicle: { id?: Id; vehicleId?: Id }) =>
    ask(anything, 'POST', '/Reservations/CheckCreateReservation', {
      ...vehicle,
      vehicleId: vehicle.id ?? vehicle.vehicleId,
    }),

  calculate: (request: object) => ask<number>(anything, 'POST', '/Reservations/Calculate', request),

  checkCoupon: (code: string) =>
    ask<{ message?: string }>(anything, 'GET', withQuery('/GetUser/CheckCoupon', { couponCode: code })),

  update: (dates: NewDates | string, id: Id, project: Id, carId: Id, isEnd?: boolean) =>
    change(
      'POST',
      withQuery(ride(id, project, 'Update'), { carId }),
      typeof dates === 'object' ? dates : { [isEnd ? 'end' : 'start']: dates },
    ),

  extendReservation: (id: Id, project: Id, carId: Id) =>
    change('POST', withQuery(ride(id, project, 'Update'), { carId }), {}),

  updateReservationReturnTime: (id: Id, project: Id, end: string, carId: Id) =>
    change('POST', withQuery(ride(id, project, 'Update'), { carId }), { end }),

  cancel: (id: Id, project: Id, CancelReason?: string, ftrTutorialAlreadyShown: unknown = null) =>
    ask(anything, 'DELETE', ride(id, project, 'Cancelv2'), {
      CancelReason,
      ...(ftrTutorialAlreadyShown !== null && { ftrTutorialAlreadyShown }),
    }),

  arrived: (id: Id, project: Id, request: ArrivalRequest) => change('POST', ride(id, project, 'Arrived'), request),

  unlockDoors: (id: Id, project: Id, carId: Id, pin: string, isBleFirst = false, verifyPinCode = false) =>
    change(
      'POST',
      withQuery(ride(id, project, 'UnLockDoor'), { CarID: carId, PinCode: pin, isBleFirst, verifyPinCode }),
    ),

  lockDoors: (id: Id, project: Id, carId: Id, isBleFirst = false) =>
    change('POST', withQuery(ride(id, project, 'LockDoor'), { CarID: carId, isBleFirst })),

  stopOver: (id: Id, project: Id) => ask(anything, 'POST', ride(id, project, 'StopOver')),

  endReservationCheck: (id: Id, project: Id, carId: Id) =>
    ask(anything, 'POST', withQuery(ride(id, project, 'CheckEndReservation'), { CarID: carId })),

  endReservation: (id: Id, project: Id) => ask(anything, 'POST', ride(id, project, 'EndReservation')),

  submitBicyclePhoto: (id: Id, project: Id, vehicleID: Id, { uri, base64 }: Photo) =>
    apiHelper({
      action: 'POST',
      prefixUrl: ride(id, project, 'EndReservationImage'),
      // A browser's photo has an address without a file name.
      data: { imageData: base64, extension: `image/${/\.(\w+)$/.exec(uri)?.[1] ?? 'jpg'}`, vehicleID },
      isNameless: true,
    }),

  unlockHelmet: (id: Id, project: Id) => change('POST', ride(id, project, 'UnlockHelmet')),

  updateReservationChanges: (id: Id | undefined, project: Id, changes: object = {}) =>
    change('POST', ride(id, project, 'Changes'), changes),

  reviewRide: (id: Id, project: Id, rate: number, description: string, ratingOptionsSelected?: Id[]) =>
    change('POST', ride(id, project, 'Review'), { rate, description, ratingOptionsSelected }),

  getListOfPossibleProblems: (id: Id, project: Id) =>
    ask(listOrNothing(entry<RatingOption>({ description: text }, 'id')), 'POST', ride(id, project, 'RatingOptions/')),

  eligibleForPriceCard: (id: Id, project: Id) =>
    read(entry<{ value?: string }>(), ride(id, project, 'EligibleForPriceCard')),

  getPriceCard: (id: Id, project: Id) =>
    ask(
      recordOrNothing(entry<{ isPrizeWon?: boolean; priceResultString?: string }>()),
      'GET',
      ride(id, project, 'GetPriceCard'),
    ),

  isHasReceipt: (id: Id, project: Id) =>
    respond('GET', ride(id, project, 'HasReceipt')).then(
      ({ status }) => status === 200,
      () => false,
    ),

  isInRange: (id?: Id) =>
    ask(entry<{ clientInCarRange?: boolean; distance?: number }>(), 'GET', ride(id, 5, 'IsInRange')),

  getReservationStatus: (vehicleId: Id) =>
    ask<string>(anything, 'GET', withQuery('/Reservations/GetReservationStatus', { VehicleID: vehicleId })),

  updatekLockStatus: (id: Id, project: Id, isLocked: boolean) =>
    change('POST', withQuery(ride(id, project, 'UpdateStatus'), { isLocked })),

  updateReservationStatus: (vehicleID: Id, reservationId: Id | null | undefined, reason: unknown) =>
    change(
      'POST',
      withQuery('/Reservations/UpdateReservationStatus', {
        vehicleID,
        reservationID: reservationId || undefined,
        reason,
      }),
    ),

  submitQRIdV2: (code: string, isExternalPlate?: boolean) =>
    ask(
      entry<ScannedVehicleInfo>({}, 'id'),
      'GET',
      withQuery('/Vehicles/GetInfo', {
        projectType: 1,
        Value: code,
        ExternalLicencePlate: isExternalPlate ? code : undefined,
      }),
    ),

  getUpgrade: () => read(entry<{ upgradeType?: number; upgradeStatusTypeId?: number }>(), '/GetUser/GetUpgrade'),

  getWaiverInsuranceOffer: (reservationId: Id) =>
    ask(
      listOrNothing(entry<WaiverOffer>({}, 'waiverId')),
      'GET',
      withQuery('/Billing/GetWaiverOffer', { ReservationID: reservationId }),
    ),

  purchaseWaiverInsurance: (request: { reservationId: Id; waiverId: Id }) =>
    respond<string>('PUT', '/Billing/PurchaseWaiver', request),
};
