import { GeneralActionTypes } from '../../store';

/** Asks the page for new cards to say first why it was opened. */
export const shouldShowAddCreditCardPopUp = (showAddCreditCardPopupFlag: boolean) => ({
  type: GeneralActionTypes.SHOULD_SHOW_ADD_CREDIT_CARD_POPUP_FLAG,
  showAddCreditCardPopupFlag,
});
