import { GeneralActionTypes as General } from '../../actionTypes';
import { copy, from, reset, setProp, slice } from '../../slice';

export const contactUs = slice(
  {
    fullName: null as string | null,
    email: null as string | null,
    phone: null as string | null,
    content: null as string | null,
    countryCode: null as string | null,
    emailError: false,
    phoneError: false,
    fullnameError: false,
    errorSending: false,
    isLoading: false,
    isSuccess: false,
  },
  {
    [General.UPDATE_CONTACT_US_FORM]: setProp,
    [General.VALIDATE_EMAIL_CONTACT_US]: copy('emailError'),
    [General.VALIDATE_FULLNAME_CONTACT_US]: copy('fullnameError'),
    [General.VALIDATE_PHONE_CONTACT_US]: copy('phoneError'),
    [General.LOADING]: copy('isLoading'),
    [General.SENDING_CONTACT_US_PRESSED]: { isLoading: true },
    [General.SENDING_CONTACT_US_ERROR]: { errorSending: from('error') },
    [General.TRY_AGAIN_ERROR_POPUP_PRESSED_CONTACT_US]: { errorSending: from('error') },
    [General.SENDING_CONTACT_US_SUCCESS]: (_state, _action, initial) => ({ ...initial, isSuccess: true }),
    [General.SENDING_CONTACT_US_ISLOADING_FINISH]: reset,
    [General.CONTACT_US_PRESS_OK_AFTER_SUCCESS]: reset,
  },
);
