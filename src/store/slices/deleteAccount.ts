import { DeleteAccountActionTypes as DeleteAccount } from '../actionTypes';
import { type Action, payload, slice } from '../slice';

interface DeleteAccountState {
  /** Shows, after the deletion, a popup about what happens next. */
  showDisclaimerPopup: boolean;
  error: boolean;
  isLoading: boolean;
  message?: string;
}

const answered = (_state: DeleteAccountState, action: Action): DeleteAccountState => {
  const { isLoading, error, showDisclaimerPopup, message } = action.payload;
  return { isLoading, error, showDisclaimerPopup, message };
};

export const deleteAccountReducer = slice(
  { showDisclaimerPopup: false, error: false, isLoading: false, message: '' } as DeleteAccountState,
  {
    [DeleteAccount.SHOW_DISCLAIMER_POPUP]: { showDisclaimerPopup: payload },
    [DeleteAccount.DELETE_ACCOUNT_REQUEST]: (state, action) => ({
      ...answered(state, action),
      message: state.message,
    }),
    [DeleteAccount.DELETE_ACCOUNT_SUCCESS]: answered,
    [DeleteAccount.DELETE_ACCOUNT_FAILED]: answered,
    [DeleteAccount.DELETE_ACCOUNT_RESET]: (_state, _action, initial) => initial,
  },
);
