import { messageOf } from '../../core/utils';
import { callServer, ReservationRepository } from '../../data';
import { wait } from '../../platform/wait';
import { DrivingActionTypes as Driving, type AppThunk } from '../../store';
import { playLockUnlockSound } from '../unlock/playLockUnlockSound';
import { tells } from './tells';

const PANEL_CLOSES = 1000;

/** The PIN popup of the first round-trip ride. */

export const onPinCodeValueChanged = tells(Driving.ON_PIN_CODE_VALUE_CHANGED_A2A, (value: string) => ({ value }));

export const openClosePinCodePopup =
  (isOpen: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Driving.TOGGLE_ACTIONS_A2A });
    await wait(PANEL_CLOSES);
    dispatch({ type: Driving.OPEN_CLOSE_PIN_CODE_POPUP_A2A, isOpen });
    dispatch({ type: Driving.DRIVING_RIGHT_AFTER_DAMAGE_REPORT, isJustAfterDamageReport: false });
  };

/** Opens the doors with the typed PIN. */
export const onPinCodeFullyFill =
  (reservationId: number, projectId: number, { carID }: { carID: number }, pinCode: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const opened = await dispatch(
      callServer(() => ReservationRepository.pinCodeAndUnlockDoors(reservationId, projectId, carID, pinCode), {
        began: { type: Driving.PIN_CODE_VALIDATION_A2A },
        succeeded: {
          type: Driving.PIN_CODE_VALIDATION_SUCCESS_A2A,
          analytics: { reservationId, projectId, carID },
        },
        failed: (error) => ({ type: Driving.PIN_CODE_VALIDATION_FAIL_A2A, message: messageOf(error) }),
      }),
    );
    if (opened) dispatch(playLockUnlockSound());
  };
