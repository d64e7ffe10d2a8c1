import { isAxiosError } from 'axios';

import { showCustomMessage } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { ReservationRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { RideActionTypes as Ride, type AppThunk, type BleObject } from '../../store';
import { tellDoors, type Retry } from '../bluetooth/sheet/tellDoors';
import { navigateToDrivingScreen } from '../trip/navigateToDrivingScreen';
import type { DoorsOutcome } from './doors/outcome';
import type { DoorsRide } from './doors/ways';
import { playLockUnlockSound } from './playLockUnlockSound';
import { judgePin } from './wrongPins';

const MANY_WRONG_PINS = 4118;
const WRONG_PIN: unknown[] = [4117, MANY_WRONG_PINS, 4119];
const UNTIL_WRONG = 1000;

/** Unless the customer has begun to type another one. */
const tellWrongPin =
  (tried: string): AppThunk =>
  (dispatch, getState) => {
    const { pinCode, pinCodeLoading } = getState().UnlockVehicleReducer;
    if (!pinCodeLoading && (!pinCode || pinCode === tried)) dispatch({ type: Ride.PIN_CODE_VALIDATION_FAIL });
  };

/**
 * Checks a PIN or opens the doors of the first trip in the list.
 * - `useBle`: the phone itself compares the PIN with that of the vehicle's unit.
 * - `verifyPinCode`: the server compares it and opens nothing; the ride's screen opens the doors with it.
 * - `isBleFirst`: the phone has opened the doors already, and the server is told of it.
 */
export const onPinCodeFullyFill =
  (
    [trip]: DoorsRide[],
    pinCode: string,
    _trace: unknown = null,
    useBle = false,
    bleObject: BleObject | null = null,
    isBleFirst = false,
    retry: Retry = null,
    verifyPinCode = false,
  ): AppThunk<Promise<DoorsOutcome>> =>
  async (dispatch) => {
    const { carId, reservationId, projectId, vType } = trip;
    const askedFrom = Actions.currentScene();
    if (!isBleFirst) dispatch({ type: Ride.PIN_CODE_VALIDATION });

    const goOn = () => {
      dispatch({ type: Ride.PIN_CODE_VALIDATION_SUCCESS, analytics: { reservationId, carId, vType } });
      // Whoever has left meanwhile isn't fetched back.
      if (Actions.currentScene() !== askedFrom) return;
      navigateToDrivingScreen(trip, null, null, useBle, verifyPinCode && pinCode);
    };

    if (useBle) {
      const verdict = await judgePin(pinCode, bleObject?.blepincode);
      if (verdict === 'right') {
        goOn();
        return 'accepted';
      }
      if (verdict === 'blocked') showCustomMessage(MANY_WRONG_PINS);
      dispatch({ type: Ride.PIN_CODE_VALIDATION_FAIL_LOADER });
      dispatch({ type: Ride.PIN_CODE_VALIDATION_FAIL });
      return 'refused';
    }

    try {
      await ReservationRepository.pinCodeAndUnlockDoors(
        reservationId,
        projectId,
        carId,
        pinCode,
        isBleFirst,
        verifyPinCode,
      );
    } catch (error) {
      dispatch({ type: Ride.PIN_CODE_VALIDATION_FAIL_LOADER });
      const isLost = error instanceof NoAnswerError;
      const isPinWrong = isAxiosError(error) && WRONG_PIN.includes(error.response?.data);
      if (isPinWrong && !isBleFirst) setTimeout(() => dispatch(tellWrongPin(pinCode)), UNTIL_WRONG);
      // The doors are open whatever the server makes of the report.
      const isTold = isBleFirst && (isLost || isPinWrong);
      if (!verifyPinCode && !isTold) tellDoors('general_issue', retry);
      // On the PIN page nothing else tells why the button is free again.
      if (verifyPinCode ? !isPinWrong : isLost && !isTold) showCustomMessage(error);
      return isLost ? 'lost' : 'refused';
    }
    if (!verifyPinCode && !isBleFirst) dispatch(playLockUnlockSound());
    if (verifyPinCode || !isBleFirst) goOn();
    else dispatch({ type: Ride.PIN_CODE_VALIDATION_FAIL_LOADER });
    if (!verifyPinCode) tellDoors('success_doors_unlock', retry);
    return 'accepted';
  };
