import { useState } from 'react';

import { A2BcalcState } from '../../data';
import { useAppSelector } from '../../store';

/** The customer's one-way trip, and as it was last: its page is still drawn while it leaves. */
export function useOneWayTrip() {
  const trip = useAppSelector(({ tavroStateManager }) => A2BcalcState.filterState(tavroStateManager.tavroState));
  const [last, setLast] = useState(trip);
  if (trip && trip !== last) setLast(trip);
  return { trip, last: trip ?? last };
}
