import { isEmail } from '../../core/isEmail';
import { showCustomMessage, showToasterWithMessage } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { callServer, UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { LoginActionTypes as Login, type AppThunk } from '../../store';

/** The least time for which the page shows that the link is being sent. */
const REST = 1000;

/** Whether the text is an e-mail address or an identity number. */
export const validateEmail = (text: string) => isEmail(text.trim()) || /^\d*$/.test(text.trim());

export const updateForgotPasswordForms = ({ prop, value }: { prop: 'userName'; value: string }) => ({
  type: Login.UPDATE_FORGOT_PASSWORD_FORMS,
  prop,
  value,
});

export const resetEmailErrorForgotPassword = () => ({ type: Login.RESET_EMAIL_ERROR_FORGOT_PASSWORD, error: null });

export const initForgotPasswordReducer = () => ({ type: Login.INIT_FORGOT_PASSWORD_REDUCER });

export const tryAgainErrorPopupPressedForgotPassword = () => ({ type: Login.TRY_AGAIN_POPUP_FORGOT_PASSWORD });

/** Some networks answer with an empty record, which isn't the server's answer. */
const isEmptyAnswer = (answer: unknown) => !answer || (typeof answer === 'object' && Object.keys(answer).length === 0);

/**
 * Asks the server to send a link to a page where the customer chooses a new password. The page here tells how it went.
 */
export const sendLinkForgotPasswordPressed =
  (userName: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Login.SEND_LINK_FORGOT_PASSWORD_PRESSED });
    try {
      const error = isEmptyAnswer(await UserRepository.forgotPassword(userName.trim()));
      setTimeout(() => dispatch({ type: Login.SEND_LINK_FORGOT_PASSWORD_PRESSED_SUCCESS, error }), REST);
    } catch (failure) {
      const isLost = failure instanceof NoAnswerError;
      if (isLost) showCustomMessage(failure);
      dispatch({ type: Login.SEND_LINK_FORGOT_PASSWORD_PRESSED_ERROR, error: isLost ? null : true, message: failure });
    }
  };

export const validateEmailForgotPassword =
  (userName: string): AppThunk =>
  (dispatch) => {
    if (validateEmail(userName)) dispatch(sendLinkForgotPasswordPressed(userName));
    else dispatch({ type: Login.VALIDATE_EMAIL_FORGOT_PASSWORD, error: true });
  };

/** Asks the server to send a new password, and opens the page where it is typed. */
export const forgotPasswordOtp =
  (name: string, toast: { title: string; description: string }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const sent = await dispatch(
      callServer(() => UserRepository.forgotPasswordOtp(name.trim()), {
        began: { type: Login.FORGOT_PASSWORD_OTP_PRESSED },
        succeeded: { type: Login.FORGOT_PASSWORD_OTP_SUCCESS },
        failed: { type: Login.FORGOT_PASSWORD_OTP_ERROR },
      }),
    );
    if (!sent) return;
    Actions.tavroLogin();
    showToasterWithMessage({ message: toast.title, description: toast.description, type: 'success' });
  };
