import { callServer, MainStatusEnum, ReservationRepository, type FlowState } from '../../data';
import { getLockManager } from '../../platform/bikeLock';
import type { LockManager } from '../../platform/lockKit';
import { RideActionTypes as Ride, type AppThunk } from '../../store';
import { unlockStatusEnums } from './EbikeBleUtils';
import { sendLockStatus } from './ebikeLock';
import { openBlutoothFailurePopup, takeAnotherEbikePopup } from './ebikePopups';
import { getReservationStatus } from './getReservationStatus';
import { readLockKeys, type LockKeys } from './lockKeys';
import { readyLock } from './readyLock';
import { updateReservationStatus } from './updateReservationStatus';

/** Gives back an e-bike that can't be opened, unless its ride has begun. Resolves with whether it was given back. */
const giveBack =
  ({ reservationId, projectId }: FlowState, reason: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const trip = getState().tavroStateManager.tavroState.find((one) => one.reservationId === reservationId);
    if (trip?.mainStatus !== MainStatusEnum.Pending) return false;
    const cancel = callServer(() => ReservationRepository.cancelReservation(reservationId, projectId, reason), {
      succeeded: { type: Ride.CANCEL_RESERVATION_SUCCESS, analytics: { reservationId } },
    });
    return !!(await dispatch(cancel));
  };

/** Opens the lock and returns its answer. When the lock wasn't asked, it reports the reason and returns nothing. */
async function moveLock(manager: LockManager, keys: LockKeys, carId: number, isWanted: () => boolean) {
  const report = (reason: string) => updateReservationStatus(carId, undefined, reason);
  const lock = await readyLock(manager, report);
  if (!lock) return undefined;
  try {
    if (!(await lock.findDeviceById(keys))) return report('pair');
    // A customer who has left the page meanwhile isn't there to take the e-bike.
    return isWanted() ? unlockStatusEnums[(await lock.unlock())!] : undefined;
  } finally {
    lock.terminate();
    lock.reset();
  }
}

/**
 * Opens an e-bike by the kit of its lock. Undefined where the phone lacks the kit or the keys of this lock: then the
 * server has to open it.
 */
export const unlockEbike =
  (trip: FlowState, isWanted: () => boolean): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch) => {
    const manager = await getLockManager();
    const keys = manager && readLockKeys(await dispatch(getReservationStatus(trip.carId)));
    if (!isWanted()) return false;
    if (!keys) return undefined;
    const result = await moveLock(manager, keys, trip.carId, isWanted);
    if (result === 'Success') {
      void dispatch(sendLockStatus(false));
      return true;
    }
    const isGivenBack = !!result && (await dispatch(giveBack(trip, result)));
    dispatch(isGivenBack ? takeAnotherEbikePopup(true, isWanted) : openBlutoothFailurePopup(true, isWanted));
    return false;
  };
