import { DeleteAccountActionTypes, type AppThunk } from '../../../store';
import { logout } from '../userData';

/** Says, after a deletion, what happens next. */
export const showDeleteAccountDisclaimerPopup =
  (show: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: DeleteAccountActionTypes.SHOW_DISCLAIMER_POPUP, payload: show });
  };

/** There is nothing else to do for a customer without an account, so a failed logout is tried again. */
export const leaveDeletedAccount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(showDeleteAccountDisclaimerPopup(false));
  await dispatch(logout());
  if (getState().db.user) dispatch(showDeleteAccountDisclaimerPopup(true));
};
