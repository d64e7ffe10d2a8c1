import { MainStatusEnum } from '../../data';
import type { FlowState } from '../../store';

/**
 * The trip that a screen shows: the one for which it was opened, and no other when that is over. A screen without a
 * number takes the running trip, else the first.
 */
export const ownTrip = (trips: FlowState[], reservationId?: number): FlowState | undefined =>
  reservationId
    ? trips.find((trip) => trip.reservationId === reservationId)
    : (trips.find(({ mainStatus }) => mainStatus === MainStatusEnum.Active) ?? trips[0]);
