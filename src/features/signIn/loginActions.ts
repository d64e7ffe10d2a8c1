import { showCustomMessage } from '../../core/messages';
import { isURL } from '../../core/utils';
import { UserRepository, type LoginEntry, type LoginResponse } from '../../data';
import { Actions, reset } from '../../navigation/service';
import { openUrl } from '../../platform/openers';
import { LoginActionTypes, OnboardingActionTypes, type AppDispatch, type AppThunk } from '../../store';
import { setWrongCode } from '../registration/onboardingFields';
import { tellCodeSent } from '../registration/phoneSteps';
import { keepCustomer, newcomer, resume, tellUnfinished } from '../registration/road';
import { finishLogin, type Login, type Routing } from './afterLogin';

/** The code is on its way; the button rests a little before it sends another. */
const REST_AFTER_CODE = 1000;
const UNAUTHORIZED = 401;
/** The source of a registration that began in the operator's other business. */
const FROM_SUBSCRIPTION = 16;

interface Refusal {
  status?: number;
  data?: unknown;
}

const refusalOf = (error: unknown) => (error as { response?: Refusal } | undefined)?.response;

const loginError = (message: unknown = null) => ({
  type: LoginActionTypes.LOGIN_ERROR,
  error: message !== null,
  message,
});

/** The server may answer with the address of a page that says what to do. */
function openAnsweredPage(answer: unknown) {
  // A single word would pass for an address, too.
  if (typeof answer !== 'string' || !answer.includes('.') || !isURL(answer)) return;
  openUrl(/^https?:/i.test(answer) ? answer : `https://${answer}`).catch(console.warn);
}

function tellFailure(dispatch: AppDispatch, error: unknown) {
  showCustomMessage(error);
  dispatch(loginError(error));
}

function fail(dispatch: AppDispatch, error: unknown) {
  openAnsweredPage(refusalOf(error)?.data);
  tellFailure(dispatch, error);
}

/** Has a code sent to the phone, and leads to where it is typed unless the customer is there already. */
export const getPhoneLoginAuthenticationCode =
  (phone: string, isStaying = false): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: LoginActionTypes.LOGIN_PRESSED });
    try {
      const { verificationIdentity } = await UserRepository.smsCodeRequest(phone);
      if (!verificationIdentity) {
        fail(dispatch, { response: { data: 'No internet connection' } });
        return;
      }
      dispatch({ type: LoginActionTypes.SAVE_VERIFICATION_IDENTITY, verificationIdentity });
      // What was wrong about the last code says nothing of this one.
      dispatch(setWrongCode(false));
      setTimeout(() => dispatch({ type: LoginActionTypes.LOGIN_SUCCESS }), REST_AFTER_CODE);
      if (isStaying) tellCodeSent(phone);
      else Actions.verifyCodeLogin();
    } catch (error) {
      fail(dispatch, error);
    }
  };

async function logIn(dispatch: AppDispatch, login: Login, call: () => Promise<{ loginResponse: LoginResponse }>) {
  dispatch({ type: LoginActionTypes.LOGIN_PRESSED });
  const { loginResponse } = await call();
  finishLogin(dispatch, login, loginResponse);
}

/** The login of somebody whose registration isn't finished fails with the server's whole answer. */
function unfinishedEntry(error: unknown): LoginEntry | undefined {
  const entries = (error as Refusal | undefined)?.data;
  const entry: LoginEntry | undefined = Array.isArray(entries) ? entries[0] : undefined;
  return entry?.registrationStageData ? entry : undefined;
}

/** Leads somebody whose registration isn't finished to where it stands. */
const goOnRegistering =
  (entry: LoginEntry, phone: string): AppThunk =>
  (dispatch, getState) => {
    const { customerToken, token: loginToken = '', refreshToken, email, registrationStageData } = entry;
    const { registrationSource, registrationStage, registrationStageTypeId } = registrationStageData ?? {};
    const { customerToken: before } = newcomer(getState());
    dispatch(loginError());
    dispatch(keepCustomer({ customerToken, loginToken, refreshToken }, phone, email));
    dispatch({ type: OnboardingActionTypes.UPDATE_REGISTRAION_FORM_OBJECT, form: {} });
    // The pages of an earlier newcomer still hold what was typed there.
    if (before && before !== customerToken) reset();
    const canContinue = getState().admin.settings?.registrationFlags?.continue;
    const params = registrationSource === FROM_SUBSCRIPTION ? { isFromSub: true } : undefined;
    if (canContinue) dispatch(resume(registrationSource, registrationStage, registrationStageTypeId, params));
    else tellUnfinished();
  };

export const phoneLoginPressed =
  (
    phone: string,
    code: string,
    identity: unknown,
    vehicle?: Login['vehicle'],
    routing?: Routing,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await logIn(dispatch, { by: 'phone', vehicle, routing }, () =>
        UserRepository.phoneLogin(phone, code, identity, null),
      );
    } catch (error) {
      const entry = unfinishedEntry(error);
      if (entry) {
        dispatch(goOnRegistering(entry, phone));
        return;
      }
      if (refusalOf(error)?.status === UNAUTHORIZED) dispatch(setWrongCode(true));
      tellFailure(dispatch, error);
    }
  };

export const loginPressed =
  (userName: string, password: string, vehicle?: Login['vehicle'], routing?: Routing): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await logIn(dispatch, { by: 'password', vehicle, routing }, () =>
        UserRepository.login(userName, password, false, null),
      );
    } catch (error) {
      fail(dispatch, error);
    }
  };

/** Signs a customer in again by tokens. */
export const loginWithRefreshToken =
  (
    token: string,
    refreshToken: string,
    vehicle: Login['vehicle'],
    userName: string,
    stored: Parameters<typeof UserRepository.loginRefresh>[3],
    routing?: Routing,
    onDone?: () => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await logIn(dispatch, { by: 'refreshToken', vehicle, routing, onDone }, () =>
        UserRepository.loginRefresh(token, refreshToken, userName, stored),
      );
    } catch (error) {
      if (routing === 'return') {
        // The customer knows nothing of this login.
        console.warn('The tokens stay as they are', error);
        dispatch(loginError());
      } else {
        fail(dispatch, error);
        // Pressed again, the same tokens would be refused again.
        if (error === UNAUTHORIZED) Actions.newLogin();
      }
    }
  };

export const updatePhoneLoginForms =
  (phoneNumber: string, countryPreFix: string, phone: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: LoginActionTypes.UPDATE_PHONE_LOGIN_FORMS, phoneNumber, countryPreFix, phone });
  };
