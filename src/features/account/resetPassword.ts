import type { Popup } from '../../components/popups/popupTable';
import { NoAnswerError } from '../../core/noAnswer';
import { messageOf } from '../../core/utils';
import { UserRepository } from '../../data';
import { wait } from '../../platform/wait';
import { LoginActionTypes as Login, type AppThunk } from '../../store';
import { logout } from './userData';

const SHOWN_AFTER = 1000;

export const initResetPasswordReducer = () => ({ type: Login.INIT_RESET_PASSWORD_REDUCER });

const tryAgainErrorPopupPressedResetPassword = () => ({ type: Login.TRY_AGAIN_POPUP_RESET_PASSWORD, error: false });

/** Whether the last change got no answer. Then the new password may be valid already. */
let isLost = false;

/** Changes the password with which the customer signs in. The server gets digests only, and the store nothing. */
export const sendLinkResetPasswordPressed =
  (newPassword: string, oldPassword: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Login.SEND_LINK_RESET_PASSWORD_PRESSED });
    const failure = await UserRepository.resetPassword(newPassword, oldPassword).then(
      () => undefined,
      (error: unknown) => error ?? true,
    );
    isLost = failure instanceof NoAnswerError;
    await wait(SHOWN_AFTER);
    if (!failure) dispatch({ type: Login.SEND_LINK_RESET_PASSWORD_PRESSED_SUCCESS, error: false });
    else dispatch({ type: Login.SEND_LINK_RESET_PASSWORD_PRESSED_ERROR, error: true, message: messageOf(failure) });
  };

/** With the new password the customer signs in anew. */
const logoutUserAfterSuccess = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(initResetPasswordReducer());
  await dispatch(logout());
};

export const resetPasswordPopups: Record<string, Popup> = {
  done: {
    isOpen: ({ resetPassword }) => resetPassword.errorSubmit === false,
    title: 'reset_password_success_popup_title',
    description: 'reset_password_success_popup_content',
    approveText: 'reset_password_success_popup_action',
    isApprovedByBackground: true,
    onApprove: logoutUserAfterSuccess,
  },
  refused: {
    isOpen: ({ resetPassword }) => resetPassword.errorSubmit,
    title: 'reset_password_error_popup_title',
    description: (_, text) => text(isLost ? 'reset_password_lost_popup_content' : 'reset_password_error_popup_content'),
    approveText: 'reset_password_error_popup_action',
    isApprovedByBackground: true,
    onApprove: tryAgainErrorPopupPressedResetPassword,
  },
};
