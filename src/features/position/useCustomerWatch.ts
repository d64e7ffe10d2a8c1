import { useEffect, useRef } from 'react';

import { location } from '../../platform/location';
import { useAppDispatch, useAppSelector, type Coordinates } from '../../store';
import { userChangeLocation } from './deviceLocation';
import { LocationManager } from './locationManager';

/**
 * Follows the customer's position, in steps of so many metres, for the app and for the headers of later requests. It
 * begins anew when the customer comes back to the app, since the system's settings may allow it by then.
 */
export function useCustomerWatch(metres: number, onMove?: (place: Coordinates) => void) {
  const dispatch = useAppDispatch();
  // Under an iPhone's own questions the app isn't in the background, but it isn't "active" either.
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
