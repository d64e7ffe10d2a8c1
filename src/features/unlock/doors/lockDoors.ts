import { showCustomMessage } from '../../../core/messages';
import { NoAnswerError } from '../../../core/noAnswer';
import { messageOf } from '../../../core/utils';
import { ReservationRepository } from '../../../data';
import {
  DrivingActionTypes as Driving,
  OfflineActionTypes as Offline,
  type AppThunk,
  type BleObject,
} from '../../../store';
import { tellDoors, type Retry } from '../../bluetooth/sheet/tellDoors';
import { playLockUnlockSound } from '../playLockUnlockSound';
import type { DoorsOutcome } from './outcome';

const SUCCESS_DELAY = 800;

/**
 * Locks a car through the server.
 * - `isBLE`: the caller has opened the sheet, and its button runs `retry`.
 * - `isBleFirst`: the phone has locked the car already, and the server is told of it.
 */
export const lockDoors = (
  reservationId: number,
  projectId: number,
  carID: number,
  runCommands: unknown = null,
  isBLE = false,
  bleObj: BleObject | null = null,
  isBleFirst = false,
  retry: Retry = null,
): AppThunk<Promise<DoorsOutcome>> => {
  const lock: AppThunk<Promise<DoorsOutcome>> = async (dispatch) => {
    const again = isBLE
      ? retry
      : () => void dispatch(lockDoors(reservationId, projectId, carID, runCommands, isBLE, bleObj, isBleFirst, retry));
    if (!isBLE) tellDoors('locking_doors_without_BLE', again);
    try {
      await ReservationRepository.lockDoors(reservationId, projectId, carID, isBleFirst);
    } catch (error) {
      const isLost = error instanceof NoAnswerError;
      const outcome = isLost ? 'lost' : 'refused';
      // The car is locked, whether the server knows it yet or not.
      if (isBleFirst && isLost) return outcome;
      tellDoors('general_issue', again);
      if (isLost) showCustomMessage(error);
      if (isBleFirst) return outcome;
      dispatch({ type: Offline.DOORS_LOCK_ERROR });
      dispatch({ type: Offline.RESET_DOORS_STATE });
      dispatch({ type: Driving.LOCK_DOORS_FAIL_A2A, message: messageOf(error) });
      return outcome;
    }
    dispatch({ type: Driving.FINISH_LOADING });
    tellDoors('success_doors_lock', again);
    if (!isBleFirst) {
      dispatch(playLockUnlockSound());
      setTimeout(() => {
        dispatch({ type: Driving.LOCK_DOORS_SUCCESS_A2A, analytics: { reservationId, projectId, carID } });
        dispatch({ type: Offline.DOORS_LOCK_SUCCESS });
        dispatch({ type: Offline.RESET_DOORS_STATE });
      }, SUCCESS_DELAY);
    }
    return 'accepted';
  };
  return lock;
};
