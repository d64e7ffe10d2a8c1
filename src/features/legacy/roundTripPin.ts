import { DrivingActionTypes as Driving } from '../../store';
import { pinPopup } from './pinPopup';

export const { onPinCodeValueChanged, openClosePinCodePopup, onPinCodeFullyFill } = pinPopup({
  panel: Driving.TOGGLE_ACTIONS_A2A,
  popup: Driving.OPEN_CLOSE_PIN_CODE_POPUP_A2A,
  typed: Driving.ON_PIN_CODE_VALUE_CHANGED_A2A,
  began: Driving.PIN_CODE_VALIDATION_A2A,
  accepted: Driving.PIN_CODE_VALIDATION_SUCCESS_A2A,
  refused: Driving.PIN_CODE_VALIDATION_FAIL_A2A,
  afterPopup: { type: Driving.DRIVING_RIGHT_AFTER_DAMAGE_REPORT, isJustAfterDamageReport: false },
});
