import { MainStatusEnum } from '../../data';
import type { FlowState } from '../../store';

/** The trip that a screen is about: the one it was opened for, else the one that is under way, else the first. */
export const ownTrip = (trips: FlowState[], reservationId?: number): FlowState | undefined =>
  trips.find((trip) => reservationId && trip.reservationId === reservationId) ??
  trips.find(({ mainStatus }) => mainStatus === MainStatusEnum.Active) ??
  trips[0];
