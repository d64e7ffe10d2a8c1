import { navigate } from '../../navigation/service';
import { OnboardingActionTypes as Onboarding, type AppThunk } from '../../store';

const MENU = 'Menu';

export const setWrongCode = (value: boolean) => ({ type: Onboarding.SET_WRONG_CODE, value });

export const setUserExist = (value: boolean) => ({ type: Onboarding.USER_EXSIT, value });

/** Disables the button of all pages with a code, while a registration is being sent. */
export const setDisableBtn = (disableBtn: boolean) => ({
  type: Onboarding.DISABLE_BUTTON_ON_BOARDING_FINISH,
  disableBtn,
});

export const setLoader = (isLoading: boolean) => ({ type: Onboarding.SET_LOADER, isLoading });

export const setTermsToggle = (areTermsAccepted: boolean) => ({
  type: Onboarding.SET_TOGGLE_TERMS_ACCEPTED,
  areTermsAccepted,
});

export const setPrivacyToggle = (isPrivacyPolicyAccepted: boolean) => ({
  type: Onboarding.SET_TOGGLE_PRIVACY_ACCEPTED,
  isPrivacyPolicyAccepted,
});

/** Replaces all that the customer has entered so far. */
export const updateRegistrationFormObject = (form: Record<string, unknown>) => ({
  type: Onboarding.UPDATE_REGISTRAION_FORM_OBJECT,
  form,
});

/** Forgets the newcomer's PIN and tokens after the first login, when they aren't needed any more. */
export const forgetNewcomer = (): AppThunk => (dispatch) => {
  dispatch(updateRegistrationFormObject({}));
  dispatch({ type: Onboarding.STORE_CUSTOMER_OBEJCT, customer: {} });
};

/** Shows or hides the popup that asks for the camera. The identity check needs it. */
export const showOnfidoCameraPopup = () => ({ type: Onboarding.DISPLAY_ONFIDO_CAMER_ACCESS_POPUP });

export const saveCustomerEmail = (email: string) => ({ type: Onboarding.SAVE_CUSTOMER_EMAIL, email });

/** Stores which kind of registration was chosen, and opens its first page if asked to. */
export const saveRegistrationSourcePage =
  (registrationSourcePage: string, isOpening = false): AppThunk =>
  (dispatch) => {
    dispatch({ type: Onboarding.SAVE_REGISTRATION_SOURCE_PAGE, registrationSourcePage });
    if (isOpening) {
      navigate('redirectToRegistration', registrationSourcePage === MENU ? { gotFromMenu: true } : undefined);
    }
  };
