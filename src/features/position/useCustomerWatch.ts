import { useEffect, useRef } from 'react';

import { location } from '../../platform/location';
import { useAppDispatch, useAppSelector, type Coordinates } from '../../store';
import { userChangeLocation } from './deviceLocation';
import { LocationManager } from './locationManager';

/**
 * Tells the app, and the server with all later requests, where the customer is: now and after each so many metres. Who
 * comes back to the app may have allowed it meanwhile.
 */
export function useCustomerWatch(metres: number, onMove?: (place: Coordinates) => void) {
  const dispatch = useAppDispatch();
  // On an iPhone the system's own questions lie over the app without sending it to the background.
  const isInFront = useAppSelector(({ mainReducer }) => mainReducer.appState === 'active');
  const latest = useRef(onMove);
  useEffect(() => {
    latest.current = onMove;
  }, [onMove]);
  useEffect(() => {
    if (!isInFront) return undefined;
    let isOver = false;
    let stop: (() => void) | undefined;
    LocationManager.mayLocate().then((isAllowed) => {
      if (!isAllowed || isOver) return;
      stop = location.watch(metres, ({ latitude, longitude }) => {
        dispatch(userChangeLocation(latitude, longitude));
        latest.current?.({ latitude, longitude });
      });
    }, console.warn);
    return () => {
      isOver = true;
      stop?.();
    };
  }, [metres, isInFront, dispatch]);
}
