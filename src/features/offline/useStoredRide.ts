import { useEffect, useState } from 'react';

import { deviceStorage } from '../../data';
import type { ReservationDetails } from '../../store';

/** The ride as the phone last heard of it. */
export function useStoredRide() {
  const [ride, setRide] = useState<ReservationDetails | null>(null);
  useEffect(() => {
    deviceStorage.find<ReservationDetails>('reservationInfo').then(setRide, console.warn);
  }, []);
  return ride;
}
