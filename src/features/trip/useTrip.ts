import { useState } from 'react';

import { useAppSelector, type FlowState } from '../../store';
import { isSameTrip } from './sameTrip';

interface Way {
  filterState(trips: FlowState[]): FlowState | null;
}

/** The customer's trip of one way: `A2AcalcState` picks the booked one, `A2BcalcState` the one-way trip. */
export const useTrip = ({ filterState }: Way) =>
  useAppSelector(({ tavroStateManager }) => filterState(tavroStateManager.tavroState), isSameTrip);

/** The same, and as it was last: its page is still drawn while it leaves. */
export function useLastTrip(way: Way) {
  const trip = useTrip(way);
  const [last, setLast] = useState(trip);
  if (trip && trip !== last) setLast(trip);
  return { trip, last: trip ?? last };
}
