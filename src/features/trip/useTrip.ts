import { useState } from 'react';

import { useAppSelector, type FlowState } from '../../store';
import { isSameTrip } from './sameTrip';

interface Way {
  filterState(trips: FlowState[]): FlowState | null;
}

/** The customer's trip of one way: `A2AcalcState` picks the booked one, `A2BcalcState` the one-way trip. */
export const useTrip = ({ filterState }: Way) =>
  useAppSelector(({ tavroStateManager }) => filterState(tavroStateManager.tavroState), isSameTrip);

/**
 * Like `useTrip`, for a page that belongs to one trip, whose number its route may give. When that trip is over, no
 * other takes its place. `last` is the trip as it was last, since the page is still drawn while it closes.
 */
export function useLastTrip({ filterState }: Way, named?: number) {
  const [last, setLast] = useState<FlowState | null>(null);
  const own = named ?? last?.reservationId;
  const trip = useAppSelector(({ tavroStateManager: { tavroState } }) => {
    if (!own) return filterState(tavroState);
    return tavroState.find(({ reservationId }) => reservationId === own) ?? null;
  }, isSameTrip);
  if (trip && trip !== last) setLast(trip);
  return { trip, last: trip ?? last };
}
