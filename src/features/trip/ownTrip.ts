import { MainStatusEnum } from '../../data';
import type { FlowState } from '../../store';

/**
 * The trip that a screen is about: the one it was opened for, and no other once that is over. A screen that was opened
 * for none takes the one that is under way, else the first.
 */
export const ownTrip = (trips: FlowState[], reservationId?: number): FlowState | undefined =>
  reservationId
    ? trips.find((trip) => trip.reservationId === reservationId)
    : (trips.find(({ mainStatus }) => mainStatus === MainStatusEnum.Active) ?? trips[0]);
