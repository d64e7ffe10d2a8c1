import dayjs, { type Dayjs } from 'dayjs';

import { A2A_FLOW_ID } from '../../core/operatorNumbers';
import { DAMAGE_REPORT, DRIVING_A2A, DRIVING_A2B } from '../../navigation/routes';
import type { Coordinates, FlowState } from '../../store/records';
import { serverDate } from '../api/call';
import { ReservationApi, type NewDates } from '../api/reservationApi';
import { deviceStorage } from '../deviceStorage';
import { EnumsTypes, typeById } from '../enums';
import { getReservationById, TUTORIAL_SHOWN, viewReservation } from '../reservationRecord';
import { refresh, sendUntilSeen, stateWithNewReservation } from '../tripState/afterChange';
import { sendChange, settleWhenSeen } from '../tripState/lostChanges';
import { asCustomer } from '../tripState/relogin';
import { MainStatusEnum, SecondaryStatusEnum } from '../tripState/statuses';
import { TavroStateRepository } from '../tripState/tavroStateRepository';
import type { Id } from '../types';

const AFTER_ARRIVAL: unknown[] = [DAMAGE_REPORT, DRIVING_A2A, DRIVING_A2B];

type Instant = Date | Dayjs | string | number;

/** The caller's record: its dates become the texts that the server reads. */
export interface DateChanges {
  start?: Instant;
  end?: Instant;
}

const entryOf = (list: FlowState[], id: Id) => list.find(({ reservationId }) => String(reservationId) === String(id));

/** The seconds for which the vehicle is still held; NaN where that is unknown, so that no comparison is true. */
const holdOf = (list: FlowState[], id: Id) => entryOf(list, id)?.reservationDate?.extensionTimeSecondsPassed ?? NaN;

async function changeTrip<Answer>(...change: Parameters<typeof sendChange<Answer>>) {
  const answer = await sendChange(...change);
  await refresh();
  return answer;
}

/** Whether a reservation has left the trip state, if it was there. */
function goneFrom(before: FlowState[], id: Id) {
  const isKnown = !!entryOf(before, id);
  return (now: FlowState[]) => (isKnown ? !entryOf(now, id) : undefined);
}

/**
 * Sends a lock or unlock command, and waits for its answer alone since the customer stands at the car. Sending one
 * twice does no harm.
 */
async function moveDoors<Answer>(send: () => Promise<Answer>) {
  const answer = await asCustomer(send);
  void refresh();
  return answer;
}

/** Finds the wished reservation in the trip state, where its own answer got lost. */
const unseenReservation = (wish: { carID?: Id }) => (now: FlowState[], before: FlowState[]) => {
  const unseen = now.find(
    ({ reservationId, carId, mainStatus }) =>
      reservationId &&
      String(carId) === String(wish.carID) &&
      mainStatus !== MainStatusEnum.Active &&
      !entryOf(before, reservationId),
  );
  return unseen && { reservationID: unseen.reservationId };
};

export interface BookingRequest {
  carID: Id;
  start: string | null;
  end: string | null;
  [field: string]: unknown;
}

export interface Booked {
  reservationID: number;
  totalCalculated?: number;
  /** The server made it for an earlier wish of the customer, whose answer got lost. */
  isEarlierWish?: boolean;
}

const PAGE = 15;
const isSameMinute = (one?: string | null, other?: string | null) => dayjs(one).isSame(other, 'minute');

/** Looks for a booking among all that are booked: one for later isn't in the trip state yet. */
async function findBooking({ carID, start, end }: BookingRequest): Promise<Booked | undefined> {
  const rows = await ReservationApi.getAllReservation(1, PAGE, start, end, false);
  for (const { id, projectType, startDate, mainStatusID } of rows) {
    // Cancelled bookings stay in the list.
    if (mainStatusID === MainStatusEnum.Cancelled || projectType !== A2A_FLOW_ID) continue;
    if (!isSameMinute(startDate, start)) continue;
    const { carDetails, endDate } = await ReservationApi.getReservationById(id, projectType);
    if (String(carDetails?.id) === String(carID) && isSameMinute(endDate, end)) return { reservationID: id };
  }
  return undefined;
}

/**
 * Nobody means to book twice. So an earlier booking whose answer got lost counts as this one, even when the customer
 * has changed the times since.
 */
const bookedBefore =
  (wish: BookingRequest) => async (now: FlowState[], before: FlowState[], lostWish: BookingRequest) => {
    const booked = unseenReservation(wish)(now, before) ?? (await findBooking(wish));
    // The wish that was just refused isn't looked for again.
    if (booked || lostWish === wish) return booked;
    const earlier = unseenReservation(lostWish)(now, before) ?? (await findBooking(lostWish));
    return earlier && { ...earlier, isEarlierWish: true };
  };

const isSingleDate = (dates: DateChanges | Instant): dates is Instant =>
  typeof dates !== 'object' || dates instanceof Date || dayjs.isDayjs(dates);

function toServerDates(dates: DateChanges): NewDates {
  for (const field of Object.keys(dates) as (keyof DateChanges)[]) dates[field] = serverDate(dates[field]);
  return dates as NewDates;
}

/** These calls aren't passed on: each has an operation below that knows what to do with a lost answer. */
const {
  create: _create,
  update: _update,
  cancel: _cancel,
  arrived: _arrived,
  unlockDoors: _unlockDoors,
  ...calls
} = ReservationApi;

/**
 * What the app does with reservations. A change fails only when the server refuses it or gives no answer; the trip
 * state that follows a change reaches the store by itself.
 */
export const ReservationRepository = {
  ...calls,

  getReservationById: (id: Id, project?: Id) => getReservationById(id, project),
  viewReservation,

  checkCoupon: (code: string) => asCustomer(() => ReservationApi.checkCoupon(code)),

  checkBeforeCreate: (...vehicle: Parameters<typeof ReservationApi.checkBeforeCreate>) =>
    asCustomer(() => ReservationApi.checkBeforeCreate(...vehicle)),

  submitBicyclePhoto: (...photo: Parameters<typeof ReservationApi.submitBicyclePhoto>) =>
    asCustomer(() => ReservationApi.submitBicyclePhoto(...photo)),

  updatekLockStatus: (...lock: Parameters<typeof ReservationApi.updatekLockStatus>) =>
    moveDoors(() => ReservationApi.updatekLockStatus(...lock)),

  reviewRide: (...review: Parameters<typeof ReservationApi.reviewRide>) =>
    asCustomer(() => ReservationApi.reviewRide(...review)),

  /**
   * `state` is null when the trip state doesn't show the reservation in time. The customer has been told then, and is
   * on the map.
   */
  async createReservation(request: { carID?: Id; [field: string]: unknown }) {
    const response = await sendChange('create', () => ReservationApi.create(request), unseenReservation(request));
    return { response, state: await stateWithNewReservation() };
  },

  /**
   * Like `createReservation`, for a car that is booked ahead. A booking for later has no entry in `state`. A customer who
   * has gone elsewhere, as `isHere` tells, isn't led to the map.
   */
  async bookRoundTrip(
    request: BookingRequest,
    isHere?: () => boolean,
  ): Promise<{ response: Booked; state: FlowState[] | null }> {
    const response = await sendChange<Booked>(
      'book',
      () => ReservationApi.create(request),
      bookedBefore(request),
      request,
    );
    return { response, state: await stateWithNewReservation(isHere) };
  },

  async cancelReservation(id: Id, project: Id, reason?: string) {
    const isGone = goneFrom(TavroStateRepository.latest(), id);
    const response = await asCustomer(async () => {
      const { showFTRTutorial, mainStatus } = await ReservationApi.getReservationById(id, project);
      const isTutorialShown = showFTRTutorial ? await deviceStorage.find(TUTORIAL_SHOWN) : null;
      const isCancelled = mainStatus === MainStatusEnum.Cancelled;
      const cancel = () => ReservationApi.cancel(id, project, reason, isTutorialShown);
      return isCancelled ? refresh().then(() => true) : sendUntilSeen(cancel, isGone);
    });
    return { response, state: TavroStateRepository.latest() };
  },

  /** Sends nothing when nothing has changed, since the server takes an empty change for an extension. */
  async updateReservation(dates: DateChanges | Instant, id: Id, project: Id, carId: Id, isEnd?: boolean) {
    const isSingle = isSingleDate(dates);
    if (!isSingle && !Object.keys(dates).length) return undefined;
    const change = isSingle ? serverDate(dates) : toServerDates(dates);
    return changeTrip(`update ${id}`, () => ReservationApi.update(change, id, project, carId, isEnd));
  },

  extendReservation(id: Id, project: Id, carId: Id) {
    const change = `extend ${id}`;
    // The time left for a hold grows only by an extension.
    const isLonger = (now: FlowState[], before: FlowState[]) => holdOf(now, id) > holdOf(before, id) || undefined;
    settleWhenSeen(change, isLonger);
    return changeTrip(change, () => ReservationApi.extendReservation(id, project, carId), isLonger);
  },

  updateReservationReturnTime: (id: Id, project: Id, end: Instant, carId: Id) =>
    sendChange(`return ${id}`, () => ReservationApi.updateReservationReturnTime(id, project, serverDate(end), carId)),

  imHere: (id: Id, { latitude, longitude }: Coordinates, CarId: Id, project: Id, _vType?: number) =>
    sendChange(
      `arrive ${id}`,
      () => ReservationApi.arrived(id, project, { LAT: latitude, LNG: longitude, CarId }),
      (now) => AFTER_ARRIVAL.includes(entryOf(now, id)?.scene) || undefined,
    ),

  pinCodeAndUnlockDoors: (...doors: Parameters<typeof ReservationApi.unlockDoors>) =>
    moveDoors(() => ReservationApi.unlockDoors(...doors)),

  lockDoors: (...doors: Parameters<typeof ReservationApi.lockDoors>) =>
    moveDoors(() => ReservationApi.lockDoors(...doors)),

  stopOver(id: Id, project: Id) {
    const isStopped = (now: FlowState[]) => entryOf(now, id)?.secondaryStatus === SecondaryStatusEnum.StopOver;
    const stop = () => sendUntilSeen(() => ReservationApi.stopOver(id, project), isStopped);
    return sendChange<unknown>(`stop ${id}`, stop, (now) => isStopped(now) || undefined);
  },

  endReservationCheck: (id: Id, project: Id, carId: Id) =>
    changeTrip(`check ${id}`, () => ReservationApi.endReservationCheck(id, project, carId)),

  endReservation(id: Id, project: Id, _carId?: Id) {
    const isGone = goneFrom(TavroStateRepository.latest(), id);
    const end = () => sendUntilSeen(() => ReservationApi.endReservation(id, project), isGone);
    return sendChange<unknown>(`end ${id}`, end, (now) => !entryOf(now, id) || undefined);
  },

  async getAllReservation(...query: Parameters<typeof ReservationApi.getAllReservation>) {
    const list = await ReservationApi.getAllReservation(...query);
    return Promise.all(
      list.map(async (summary) => ({
        ...summary,
        mainStatus: await typeById(EnumsTypes.reservationStatus, summary.mainStatusID),
      })),
    );
  },
};
