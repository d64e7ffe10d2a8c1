import { DeleteAccountActionTypes, type AppThunk } from '../../../store';
import { logout } from '../userData';

/** Shows, after a deletion, what happens next. */
export const showDeleteAccountDisclaimerPopup =
  (show: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: DeleteAccountActionTypes.SHOW_DISCLAIMER_POPUP, payload: show });
  };

/**
 * Signs the customer of a deleted account out. A failed logout is tried again, since nothing else can be done without
 * an account.
 */
export const leaveDeletedAccount = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  dispatch(showDeleteAccountDisclaimerPopup(false));
  await dispatch(logout());
  if (getState().db.user) dispatch(showDeleteAccountDisclaimerPopup(true));
};
