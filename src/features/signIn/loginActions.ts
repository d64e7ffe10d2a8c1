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

/** How long the button rests after a code was sent. */
const REST_AFTER_CODE = 1000;
const UNAUTHORIZED = 401;
/** The number for registrations that began in the operator's subscription business. */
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

/** Opens the page that a refusal names, if it holds an address. The page says what the customer can do. */
function openAnsweredPage(answer: unknown) {
  // A single word would count as an address too.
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

/** Sends a code to the phone, and opens the page for it, unless the customer is there already. */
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
      // An error about the last code doesn't concern this one.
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

/** The entry of a newcomer whose registration isn't finished. Such a login fails with the server's whole answer. */
function unfinishedEntry(error: unknown): LoginEntry | undefined {
  const entries = (error as Refusal | undefined)?.data;
  const entry: LoginEntry | undefined = Array.isArray(entries) ? entries[0] : undefined;
  return entry?.registrationStageData ? entry : undefined;
}

/** Opens the registration of such a newcomer at the step where it stands. */
const goOnRegistering =
  (entry: LoginEntry, phone: string): AppThunk =>
  (dispatch, getState) => {
    const { customerToken, token: loginToken = '', refreshToken, email, registrationStageData } = entry;
    const { registrationSource, registrationStage, registrationStageTypeId } = registrationStageData ?? {};
    const { customerToken: before } = newcomer(getState());
    dispatch(loginError());
    dispatch(keepCustomer({ customerToken, loginToken, refreshToken }, phone, email));
    dispatch({ type: OnboardingActionTypes.UPDATE_REGISTRAION_FORM_OBJECT, form: {} });
    // Closes the pages of an earlier newcomer, which still hold what was typed there.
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

/** Signs a customer in again by stored tokens. */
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
    const askedFrom = Actions.currentScene();
    const isLeft = () => Actions.currentScene() !== askedFrom;
    try {
      await logIn(dispatch, { by: 'refreshToken', vehicle, routing, isLeft, onDone }, () =>
        UserRepository.loginRefresh(token, refreshToken, userName, stored),
      );
    } catch (error) {
      if (routing === 'return') {
        // The app does this login by itself, so its failure isn't shown.
        console.warn('The tokens stay as they are', error);
        dispatch(loginError());
      } else {
        fail(dispatch, error);
        // The same tokens would be refused again, so the customer has to sign in.
        if (error === UNAUTHORIZED) Actions.newLogin();
      }
    }
  };

export const updatePhoneLoginForms =
  (phoneNumber: string, countryPreFix: string, phone: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: LoginActionTypes.UPDATE_PHONE_LOGIN_FORMS, phoneNumber, countryPreFix, phone });
  };
