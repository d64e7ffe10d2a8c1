import { isEmail } from '../../core/isEmail';
import { callServer, UserRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { wait } from '../../platform/wait';
import { GeneralActionTypes as General, type AppThunk } from '../../store';
import { tells } from './tells';

const SHOWN_AFTER = 1000;

/** The digits of a phone number of the home country, with or without the country's code. */
const HOME_NUMBER = /^(972|0)0?([23489]\d{7}|5\d{8})$/;

/** The form by which customers once wrote to the operator. Today the operator's own web page has one. */

export const updateContactUsFrom = tells(
  General.UPDATE_CONTACT_US_FORM,
  ({ prop, value }: { prop: string; value: string }) => ({ prop, value }),
);
export const validateFullNameContactUs = tells(General.VALIDATE_FULLNAME_CONTACT_US, (name?: string | null) => ({
  fullnameError: !name,
}));
export const validateEmailContactUs = tells(General.VALIDATE_EMAIL_CONTACT_US, (email: string) => ({
  emailError: !isEmail(email),
}));
export const validatePhoneContactUs = tells(General.VALIDATE_PHONE_CONTACT_US, (value: string) => ({
  phoneError: !HOME_NUMBER.test(value.replace(/\D/g, '')),
  value,
}));
export const tryAgainErrorPopupPressedContactUs = tells(General.TRY_AGAIN_ERROR_POPUP_PRESSED_CONTACT_US, () => ({
  error: false,
}));

export const sendingContactUs =
  (subject: string, email: string, cellPhone: string, description: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const sent = await dispatch(
      callServer(() => UserRepository.contactUs(subject, email, cellPhone, description), {
        began: { type: General.SENDING_CONTACT_US_PRESSED },
        succeeded: { type: General.SENDING_CONTACT_US_ISLOADING_FINISH },
        failed: { type: General.LOADING, isLoading: false },
        refusals: 'untold',
      }),
    );
    await wait(SHOWN_AFTER);
    if (sent) dispatch({ type: General.SENDING_CONTACT_US_SUCCESS });
    else dispatch({ type: General.SENDING_CONTACT_US_ERROR, error: true });
  };

export const contactUsPressOkAfterSuccess = (): AppThunk => (dispatch) => {
  Actions.pop();
  dispatch({ type: General.CONTACT_US_PRESS_OK_AFTER_SUCCESS });
};
