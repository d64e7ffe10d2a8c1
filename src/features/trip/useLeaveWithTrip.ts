import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { reset } from '../../navigation/service';
import { useAppSelector } from '../../store';
import { ownTrip } from './ownTrip';

/** Leads back to the map when the operator ends the trip that the screen shows. */
export function useLeaveWithTrip(reservationId?: number) {
  const hasTrip = useAppSelector(({ tavroStateManager }) => !!ownTrip(tavroStateManager.tavroState, reservationId));
  const isFocused = useIsFocused();
  const hadTrip = useRef(false);
  useEffect(() => {
    if (hasTrip) hadTrip.current = true;
    else if (hadTrip.current && isFocused) reset();
  }, [hasTrip, isFocused]);
}
