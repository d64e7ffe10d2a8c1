import { Actions } from '../../navigation/service';
import { GeneralActionTypes, type AppThunk } from '../../store';
import { shouldShowAddCreditCardPopUp } from './missingCard';

/** By this time the popup has closed. */
const UNTIL_CLOSED = 900;
const UNTIL_ASKED = 1000;
const UNTIL_MAP = 1000;

/** Says by a popup why the page for new cards has opened. Returns the timer, for a customer who leaves before. */
export const addCreditCard =
  (data: boolean): AppThunk<ReturnType<typeof setTimeout>> =>
  (dispatch) =>
    setTimeout(() => dispatch({ type: GeneralActionTypes.SHOW_ADD_CREDIT_CARD_POPUP, data }), UNTIL_ASKED);

/** Closes that popup. Customers who decline go on to the map without a card. */
export const hideAddCreditCardPopup =
  (data: 'approve' | 'decline'): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.HIDE_ADD_CREDIT_CARD_POPUP, data });
    dispatch(shouldShowAddCreditCardPopUp(false));
    if (data === 'decline') setTimeout(() => Actions.main(), UNTIL_MAP);
  };

/** Answers the popup that asks for a card before a reservation. */
export const hideAddCreditCardPopupCreateReservation =
  (data: 'approve' | 'decline'): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.HIDE_ADD_CREDIT_CARD_POPUP_CREATE_RESERVATION, data });
    if (data === 'approve') setTimeout(() => Actions.addCreditCard(), UNTIL_CLOSED);
  };
