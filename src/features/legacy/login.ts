import { validatePassword } from '../../core/validatePassword';
import { deviceStorage, UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { LoginActionTypes as Login, type AppThunk } from '../../store';
import { tells } from './tells';

export const updateLoginForms = tells(Login.UPDATE_LOGIN_FORMS, ({ prop, value }: { prop: string; value: string }) => ({
  prop,
  value: value.replace(/\s/g, ''),
}));
export const tryAgainErrorPopupPressed = tells(Login.TRY_AGAIN_ERROR_POPUP_PRESSED, () => ({ error: false }));

const isRefused = (password: string) => ({ error: !validatePassword(password) });

export const validatePasswordOldPassword = tells(Login.VALIDATE_PASSWORD_OLD_PASSWORD, isRefused);
export const validatePasswordResetPassword = tells(Login.VALIDATE_PASSWORD_RESET_PASSWORD, isRefused);
export const resetPasswordErrorResetPassword = tells(Login.RESET_PASSWORD_ERROR_RESET_PASSWORD, () => ({
  error: null,
}));

/** After a first login with a password that was given out, the customer enters an e-mail address. */
export const userApprovedAfterTempLoginPrn =
  (userEmail: string, isAcceptUpdates: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      await deviceStorage.set('isNotFirstTimeLoginPrn', true);
      dispatch({ type: Login.USER_APPROVED_AFTER_LOGIN_SCREEN, userEmail, isAcceptUpdates });
      await UserRepository.update({
        personal: { customerToken: getState().db.user?.personal?.customerToken, email: userEmail },
        notification: { mailNotificationAdvertisement: isAcceptUpdates },
        drivingSettings: null,
        accountDetails: null,
        settings: null,
      });
      Actions.navigateTo('prnAfterLogin', { isNotFirstTimeLoginPrn: true });
    } catch (error) {
      console.warn('The e-mail address was not taken over', error);
    }
  };
