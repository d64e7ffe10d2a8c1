import { Actions } from '../../navigation/service';
import { GeneralActionTypes, type AppThunk } from '../../store';
import { shouldShowAddCreditCardPopUp } from './missingCard';

/** The popup has closed by then. */
const UNTIL_CLOSED = 900;
const UNTIL_ASKED = 1000;
const UNTIL_MAP = 1000;

/** Says why the page for new cards was opened. */
export const addCreditCard =
  (data: boolean): AppThunk =>
  (dispatch) => {
    setTimeout(() => dispatch({ type: GeneralActionTypes.SHOW_ADD_CREDIT_CARD_POPUP, data }), UNTIL_ASKED);
  };

/** The answer to that: who declines goes on to the map without a card. */
export const hideAddCreditCardPopup =
  (data: 'approve' | 'decline'): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.HIDE_ADD_CREDIT_CARD_POPUP, data });
    dispatch(shouldShowAddCreditCardPopUp(false));
    if (data === 'decline') setTimeout(() => Actions.main(), UNTIL_MAP);
  };

/** The answer of a customer who was asked for a card before a reservation. */
export const hideAddCreditCardPopupCreateReservation =
  (data: 'approve' | 'decline'): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.HIDE_ADD_CREDIT_CARD_POPUP_CREATE_RESERVATION, data });
    if (data === 'approve') setTimeout(() => Actions.addCreditCard(), UNTIL_CLOSED);
  };
