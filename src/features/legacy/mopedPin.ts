import { DamageReportActionTypes as Damage } from '../../store';
import { pinPopup } from './pinPopup';
import { tells } from './tells';

/** The helmet is on: next comes the PIN. */
export const closeHelmetPopup = tells(Damage.CLOSE_HELMET_POP_UP);

export const { onPinCodeValueChanged, openClosePinCodePopup, onPinCodeFullyFill } = pinPopup({
  panel: Damage.TOGGLE_ACTIONS_MOPED,
  popup: Damage.OPEN_CLOSE_PIN_CODE_POP_UP,
  typed: Damage.ON_PIN_CODE_VALUE_CHANGED_MOPED,
  began: Damage.PIN_CODE_VALIDATION_MOPED,
  accepted: Damage.PIN_CODE_VALIDATION_SUCCESS_MOPED,
  refused: Damage.PIN_CODE_VALIDATION_FAIL_MOPED,
});
