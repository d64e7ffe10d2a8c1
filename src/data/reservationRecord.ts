import { getState } from '../store';
import type { FlowState, ReservationDetails } from '../store/records';
import { ReservationApi } from './api/reservationApi';
import { customerHeaders } from './client';
import { deviceStorage } from './deviceStorage';
import { keepRide } from './tripState/rideRecords';
import type { Id } from './types';

export const TUTORIAL_SHOWN = 'ftrTutorialAlreadyShown';

async function readRecord(id: Id, project: Id) {
  const record = await ReservationApi.getReservationById(id, project);
  if (!record?.carDetails) throw new Error(`Reservation ${id} came without its vehicle`);
  if (record.showFTRTutorial) record.showFTRTutorial = !(await deviceStorage.find(TUTORIAL_SHOWN));
  return record;
}

async function withNextReservation(record: ReservationDetails) {
  record.nextReservation = await ReservationApi.getNextReservation(record.carDetails!.id, record.endDate).catch(
    () => null,
  );
  return record;
}

/** Reads a past or a booked reservation: looking at it changes nothing on the phone. */
export const viewReservation = async (id: Id, project: Id = 1) => withNextReservation(await readRecord(id, project));

/** Reads a live reservation and keeps what opens its vehicle on the phone. */
export async function getReservationById(
  id: Id,
  project: Id = 1,
  list: FlowState[] = getState().tavroStateManager.tavroState,
) {
  const { customerToken } = customerHeaders();
  const record = await readRecord(id, project);
  // Nothing that opens the vehicle comes back to the phone after a logout.
  if (customerToken === customerHeaders().customerToken) keepRide(record, list);
  return withNextReservation(record);
}
