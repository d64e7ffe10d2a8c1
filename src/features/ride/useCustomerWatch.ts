import { useEffect, useRef } from 'react';

import { location } from '../../platform/location';
import { useAppDispatch, type Coordinates } from '../../store';
import { userChangeLocation } from '../position/deviceLocation';

/** Tells the app, and the server with all later requests, where the customer is: now and after each so many metres. */
export function useCustomerWatch(metres: number, onMove?: (place: Coordinates) => void) {
  const dispatch = useAppDispatch();
  const latest = useRef(onMove);
  useEffect(() => {
    latest.current = onMove;
  }, [onMove]);
  useEffect(
    () =>
      location.watch(metres, ({ latitude, longitude }) => {
        dispatch(userChangeLocation(latitude, longitude));
        latest.current?.({ latitude, longitude });
      }),
    [metres, dispatch],
  );
}
