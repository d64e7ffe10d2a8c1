import { GeneralActionTypes } from '../../store';

/** Lets the page for new cards first say why it was opened. */
export const shouldShowAddCreditCardPopUp = (showAddCreditCardPopupFlag: boolean) => ({
  type: GeneralActionTypes.SHOULD_SHOW_ADD_CREDIT_CARD_POPUP_FLAG,
  showAddCreditCardPopupFlag,
});
