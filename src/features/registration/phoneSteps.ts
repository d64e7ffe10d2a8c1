import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';

import { showToast } from '../../core/messages';
import { LANGUAGE_KEYS, translation, type Language } from '../../core/texts';
import { callServer, UserRepository } from '../../data';
import { Actions, jump } from '../../navigation/service';
import { getRandomBytes } from '../../platform/randomBytes';
import { OnboardingActionTypes as Onboarding, type AppThunk } from '../../store';
import { INVITED, SHORT, type Source } from './flows';
import { setWrongCode, updateRegistrationFormObject } from './onboardingFields';
import { create } from './road';

/** How long the button rests after a code was sent. */
const REST_AFTER_CODE = 500;

/** Keeps the plus sign in front of a phone number in a Hebrew text. */
const LEFT_TO_RIGHT = '\u200e';

type PhoneRequest = Parameters<typeof UserRepository.phoneAuthentication>[0];

/** Says that another code was sent. The customer stays on the same page, where nothing else shows it. */
export const tellCodeSent = (phone: string) =>
  showToast({
    type: 'success',
    text1: translation('verify_phone_subtitle'),
    text2: `${LEFT_TO_RIGHT}${phone}`,
    autoHide: true,
  });

/** Lets the server send a code to the phone, and opens the page for it, unless the customer is there already. */
export const getPhoneAuthenticationCode =
  (request: PhoneRequest, isResend = false, nextRoute?: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    const sent = await dispatch(
      callServer(() => UserRepository.phoneAuthentication(request), {
        began: { type: Onboarding.GET_PHONE_AUTHENTICATION_CODE_PRESSED },
        succeeded: setWrongCode(false),
        failed: (message) => ({ type: Onboarding.GET_PHONE_AUTHENTICATION_CODE_PRESSED_ERROR, error: true, message }),
      }),
    );
    if (!sent) return;
    const rested = { type: Onboarding.GET_PHONE_AUTHENTICATION_CODE_PRESSED_SUCCESS, error: !sent.answer };
    setTimeout(() => dispatch(rested), REST_AFTER_CODE);
    if (Actions.currentScene() !== askedFrom) return;
    const { phone, customerToken } = typeof request === 'string' ? { phone: request } : request;
    if (isResend) tellCodeSent(phone);
    else if (nextRoute) jump(nextRoute, { phone, customerToken });
  };

/** A random password. Nobody ever types it, since newcomers sign in by phone. */
const unknownPassword = () => bytesToHex(md5(getRandomBytes(16)));

/** Begins a registration for this phone number, or goes on with the one that it has. */
export const codeTyped =
  (source: Source, phone: string, code: string, customerToken?: string): AppThunk<Promise<void>> =>
  (dispatch, getState) => {
    const { onBoardingReducer, mainReducer } = getState();
    const { form, areTermsAccepted, isPrivacyPolicyAccepted } = onBoardingReducer;
    dispatch(updateRegistrationFormObject({ ...form, SMSVerificationCode: code }));
    return dispatch(
      create(source, {
        username: phone,
        password: unknownPassword(),
        CellNumber: phone,
        SMSVerificationCode: code,
        UserTypeId: 0,
        Region: mainReducer.selectedRegion,
        languageId: LANGUAGE_KEYS[mainReducer.selectedLanguage as Language],
        ...(source !== SHORT && { areTermsAccepted, isPrivacyPolicyAccepted }),
        ...(source === INVITED && { Customer: { CustomerToken: customerToken ?? null } }),
      }),
    );
  };
