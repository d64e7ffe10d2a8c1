export const SmartCardActionTypes = {
  SET_SMART_CARD: 'set_smart_card',
  SET_SMART_CARD_SUCCESS: 'set_smart_card_success',
  SET_SMART_CARD_FAIL: 'set_smart_card_fail',
  CLEAR_SMART_CARD_INPUT: 'clear_smart_card_input',
  CLEAR_SMART_CARD_ERRORS: 'clear_smart_card_errors',
  CHANGE_SMART_CARD_VALUE: 'change_smart_card_input',
} as const;
