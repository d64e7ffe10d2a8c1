import { Actions } from '../../navigation/service';
import { GeneralActionTypes, type AppThunk } from '../../store';

/** The popup has closed by then. */
const UNTIL_CLOSED = 900;

/** The answer of a customer who was asked for a card before a reservation. */
export const hideAddCreditCardPopupCreateReservation =
  (data: 'approve' | 'decline'): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.HIDE_ADD_CREDIT_CARD_POPUP_CREATE_RESERVATION, data });
    if (data === 'approve') setTimeout(() => Actions.addCreditCard(), UNTIL_CLOSED);
  };
