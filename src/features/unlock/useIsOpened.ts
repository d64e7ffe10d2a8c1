import { useEffect, useState } from 'react';

import { SecondaryStatusEnum } from '../../data';
import { getItem, setItem } from '../../platform/storage';
import type { FlowState } from '../../store';
import type { DoorsHandOver } from './doors/useDoors';

/** The ride whose vehicle somebody tried to open. */
const OPENED_RIDE = 'openedRide';

export const rememberOpened = (reservationId: number) => setItem(OPENED_RIDE, String(reservationId));

/**
 * False until somebody has tried to open the vehicle. From then on the ride counts as begun: the server may not know
 * yet that the doors are open.
 */
export function useIsOpened({ reservationId, secondaryStatus }: FlowState, handOver?: DoorsHandOver) {
  const isOpening = !!(handOver?.shouldUseBle || handOver?.pinCode);
  const [isBegun, setBegun] = useState(true);
  useEffect(() => {
    let isHere = true;
    const id = String(reservationId);
    const known = isOpening ? rememberOpened(reservationId).then(() => id) : getItem(OPENED_RIDE);
    known.then((opened) => isHere && setBegun(opened === id), console.warn);
    return () => {
      isHere = false;
    };
  }, [reservationId, isOpening]);
  return isBegun || secondaryStatus !== SecondaryStatusEnum.Ready;
}
