import type { FlowState } from '../../data';
import type { AppThunk } from '../../store';
import { unlockStatusEnums, type EbikeBleUtils } from './EbikeBleUtils';
import {
  lockBleBeforeEndRide,
  lockEbikeFromServer,
  sendLockStatus,
  setCantEndWhileRidingPopup,
  showHideLoader,
} from './ebikeLock';
import { EBikeDBController, readLockKeys } from './lockKeys';
import { updateReservationStatus } from './updateReservationStatus';

/** Closes the lock. Returns its answer, or the reason why it wasn't asked. */
async function closeLock(lock: EbikeBleUtils, payload: unknown) {
  const keys = readLockKeys(payload);
  if (!keys) return 'no bluetoothJson';
  if (!(await lock.findDeviceById(keys))) return 'device not Found';
  const result = unlockStatusEnums[(await lock.lockUp())!];
  if (result !== 'Success') lock.terminate();
  return result;
}

/** Locks an e-bike whose ride may end, and leads on to its photo. Where the phone can't lock it, the server does. */
export const startBLEproccessToLock =
  (
    trip: Pick<FlowState, 'reservationId' | 'projectId' | 'carId'>,
    lock: EbikeBleUtils | null,
  ): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { reservationId, projectId, carId } = trip;
    dispatch(lockBleBeforeEndRide(false));
    if (lock) {
      dispatch(showHideLoader(true));
      const payload = getState().unlockVehicle.bluetoothJson ?? (await EBikeDBController.get());
      const result = await closeLock(lock, payload);
      dispatch(showHideLoader(false));
      if (result === 'Success') return dispatch(sendLockStatus(true, true));
      updateReservationStatus(carId, reservationId, result);
      if (result === 'riding') return dispatch(setCantEndWhileRidingPopup(true));
    }
    return dispatch(lockEbikeFromServer(reservationId, projectId, carId, true));
  };
