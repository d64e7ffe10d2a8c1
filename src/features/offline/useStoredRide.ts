import { useEffect, useState } from 'react';

import { deviceStorage, lostEnd } from '../../data';
import type { ReservationDetails } from '../../store';

/** The ride as the phone stored it last. */
export function useStoredRide() {
  const [ride, setRide] = useState<ReservationDetails | null>(null);
  useEffect(() => {
    deviceStorage.find<ReservationDetails>('reservationInfo').then(setRide, console.warn);
  }, []);
  return ride;
}

/** Whether the ride was ended without an answer. Somebody else may have its vehicle by now. */
export function useIsEndLost(id?: number) {
  const [lost, setLost] = useState<number>();
  useEffect(() => {
    lostEnd.find().then((ride) => setLost(ride?.reservationId), console.warn);
  }, []);
  return !!id && lost === id;
}
