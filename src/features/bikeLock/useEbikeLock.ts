import { useEffect, useRef } from 'react';

import { VehicleType } from '../../core/operatorNumbers';
import { getLockManager } from '../../platform/bikeLock';
import { useAppDispatch, useAppSelector, type FlowState } from '../../store';
import type { EbikeBleUtils } from './EbikeBleUtils';
import { readyLock } from './readyLock';
import { startBLEproccessToLock } from './startBLEproccessToLock';
import { updateReservationStatus } from './updateReservationStatus';

async function prepare(carId: number, reservationId: number) {
  const manager = await getLockManager();
  return manager && readyLock(manager, (reason) => updateReservationStatus(carId, reservationId, reason));
}

/**
 * Prepares the phone for the lock of an e-bike while the customer looks at the end page, and closes the lock when the
 * ride may end.
 */
export function useEbikeLock(trip: FlowState | null) {
  const dispatch = useAppDispatch();
  const isLockDue = useAppSelector(({ drivingReducerV2 }) => drivingReducerV2.isOkToLockBluetooth);
  const { reservationId, projectId, carId, vType } = trip ?? {};
  const ready = useRef<Promise<EbikeBleUtils | null>>(Promise.resolve(null));

  useEffect(() => {
    if (vType !== VehicleType.ebike || !reservationId) return undefined;
    const lock = prepare(carId!, reservationId).catch((error: unknown) => {
      console.warn('The lock is left to the server', error);
      return null;
    });
    ready.current = lock;
    return () =>
      void lock.then((one) => {
        one?.terminate();
        one?.reset();
      });
  }, [vType, reservationId, carId]);

  useEffect(() => {
    if (!isLockDue || !reservationId) return;
    const ride = { reservationId, projectId: projectId!, carId: carId! };
    void ready.current.then((lock) => dispatch(startBLEproccessToLock(ride, lock)));
  }, [isLockDue, reservationId, projectId, carId, dispatch]);
}
