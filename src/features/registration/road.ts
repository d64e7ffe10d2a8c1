import { showCustomMessage } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { SignedOutError } from '../../core/signedOut';
import { LANGUAGE_KEYS, type Language } from '../../core/texts';
import {
  callServer,
  deviceStorage,
  refusalCode,
  UserDbController,
  UserRepository,
  type RegistrationCustomer,
} from '../../data';
import { nameMessagingUser } from '../../data/messagingUser';
import { Actions, jump, reset } from '../../navigation/service';
import { OnboardingActionTypes as Onboarding, type AppThunk, type RootState } from '../../store';
import { INVITED, judged, pages, resumePath, SHORT, stages, stepAfter, type Source, type Step } from './flows';
import { saveCustomerEmail, setDisableBtn, setWrongCode } from './onboardingFields';

const KNOWN_CUSTOMER = 4301;
const REGISTRATION_UNFINISHED = 4014;
const UNAUTHORIZED = 401;
const SHORT_CARD_STAGE = 2;
const SHORT_DONE_STAGE = 8;
const REST_AFTER_FINISH = 500;

export const newcomer = ({ onBoardingReducer }: RootState) => onBoardingReducer.customer as RegistrationCustomer;

/** For questions about this newcomer. The answer counts until another newcomer begins. */
export function isStillAsking(getState: () => RootState) {
  const customer = newcomer(getState());
  return () => newcomer(getState()) === customer;
}

/** Says that the registration can't go on from here, though the server knows it. */
export const tellUnfinished = () => showCustomMessage(REGISTRATION_UNFINISHED);

/**
 * Makes a call for the newcomer. With expired tokens it leads to the login by phone, which returns to the present step.
 */
export const asNewcomer = <Answer>(call: Promise<Answer>) =>
  call.catch((error) => {
    if (error?.response?.status !== UNAUTHORIZED) throw error;
    if (Actions.currentScene() !== 'phoneLogin') {
      Actions.phoneLogin();
      tellUnfinished();
    }
    throw new SignedOutError(error.response);
  });

/** Stores the newcomer's tokens, for the next steps and for a later start of the app. */
export const keepCustomer =
  (customer: RegistrationCustomer, phone = '', email = ''): AppThunk =>
  (dispatch) => {
    const { refreshToken = '', loginToken } = customer;
    UserDbController.setUserTokens({ refreshToken, loginToken, phone }).catch(console.warn);
    // Stored even when empty, in place of an earlier newcomer's e-mail.
    dispatch(saveCustomerEmail(email));
    dispatch({ type: Onboarding.SAVE_REFRESH_TOKEN, refreshToken });
    dispatch({ type: Onboarding.STORE_CUSTOMER_OBEJCT, customer });
  };

/** Opens the page where, by the server's account, this registration stands. */
export const resume =
  (source?: number, stage?: number, type = 0, params?: object): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const page = resumePath(source, stage, type);
    // The app was closed between the card and the end. Nothing is left to ask, so the registration is sent.
    if (source === SHORT && stage === SHORT_DONE_STAGE && !judged[type]) await dispatch(finish(SHORT));
    else if (page) jump(page, params);
    else tellUnfinished();
  };

/** Begins a registration with the typed code, or goes on with the one that this phone number has. */
export const create =
  (source: Source, fields: { username: string; [field: string]: unknown }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { preOBAssetTypeId, registrationSourcePage } = getState().onBoardingReducer;
    const deviceToken = await UserDbController.getDeviceToken();
    const payload = {
      ...fields,
      RegistrationSourceTypeId: source,
      deviceToken,
      preOBAssetTypeId,
      registrationSourcePage,
    };
    const askedFrom = Actions.currentScene();
    dispatch({ type: Onboarding.NEXT_PAGE_PRESSED });
    dispatch({ type: Onboarding.CREATE_REGISTRATION, payload });
    try {
      const { customer, email, ...known } = await UserRepository.createRegistration(payload);
      if (!customer?.loginToken) throw new NoAnswerError();
      dispatch(keepCustomer(customer, known.username ?? fields.username, email));
      dispatch({ type: Onboarding.NEXT_PAGE_PRESSED_SUCCESS });
      dispatch({ type: Onboarding.SMS_VALIDETION_SUCSSES });
      nameMessagingUser(customer.customerToken);
      dispatch(setWrongCode(false));
      const { registrationStage: stage, registrationSourceTypeId, registrationStageTypeId } = known;
      const goesOn = stage !== undefined && getState().admin.settings?.registrationFlags?.continue;
      if (Actions.currentScene() !== askedFrom) return;
      if (goesOn) await dispatch(resume(registrationSourceTypeId, stage, registrationStageTypeId));
      else jump(pages[source].details!);
    } catch (error) {
      dispatch({ type: Onboarding.NEXT_PAGE_PRESSED_ERROR });
      if (error instanceof NoAnswerError) return showCustomMessage(error);
      const isKnown = refusalCode(error) === KNOWN_CUSTOMER;
      dispatch(setWrongCode(!isKnown));
      dispatch({ type: Onboarding.USER_EXSIT, value: isKnown });
    }
  };

/** Sends the answers of a step, and opens the next page, unless the customer has left this one meanwhile. */
export const update =
  (fields: object, nextPage?: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const languageId = LANGUAGE_KEYS[getState().mainReducer.selectedLanguage as Language];
    const payload = { ...fields, customer: newcomer(getState()), languageId };
    const askedFrom = Actions.currentScene();
    dispatch({ type: Onboarding.NEXT_PAGE_PRESSED });
    const done = await dispatch(
      callServer(() => asNewcomer(UserRepository.updateRegistration(payload)), {
        began: { type: Onboarding.UPDATE_REGISTRATION, payload },
        succeeded: { type: Onboarding.NEXT_PAGE_PRESSED_SUCCESS },
        failed: { type: Onboarding.NEXT_PAGE_PRESSED_ERROR },
      }),
    );
    if (done && nextPage && Actions.currentScene() === askedFrom) jump(nextPage);
    return !!done;
  };

/** Opens the page with the verdict directly over the map, so that nobody goes back to the pages before. */
export function openVerdict(source: Source, verdict: Step) {
  reset();
  jump(pages[source][verdict]!);
}

/** The newcomer whose finished registration was sent without an answer. */
let unanswered: unknown;

/** Sends the finished registration, and opens the page for the verdict. Resolves with whether there is one. */
export const finish =
  (source: Source): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const customer = newcomer(getState());
    let isJudged = false;
    const stage =
      source === SHORT ? { registrationStage: 4 } : { registrationStage: 10, registrationStageName: 'Finish' };
    const payload = { ...stage, ...(source === INVITED && { registrationSourceTypeId: source }), customer };
    const open = (verdict: Step) => async () => {
      isJudged = true;
      // The page opens also when the phone can't store the registration.
      if (verdict === 'automatic' && source !== SHORT)
        await deviceStorage.set('RegistrationStateObj', customer).catch(console.warn);
      openVerdict(source, verdict);
    };
    const send = async (): Promise<Step> => {
      const known = unanswered === customer ? await UserRepository.getRegistrationState(customer) : {};
      const verdict = judged[known.registrationStageTypeId ?? 0];
      if (verdict) return verdict;
      unanswered = customer;
      await UserRepository.finishRegistraion(payload).catch((error: unknown) => {
        if (!(error instanceof NoAnswerError)) unanswered = undefined;
        throw error;
      });
      return 'qualified';
    };
    dispatch({ type: Onboarding.NEXT_PAGE_PRESSED });
    const done = await dispatch(
      callServer(() => asNewcomer(send()), {
        began: { type: Onboarding.FINISH_REGISTRATION, payload },
        failed: { type: Onboarding.NEXT_PAGE_PRESSED_ERROR },
        refusals: { 4307: open('review'), 4433: open('rejected'), 4435: open('automatic') },
      }),
    );
    if (done) {
      await open(done.answer)();
      setTimeout(() => dispatch({ type: Onboarding.NEXT_PAGE_PRESSED_SUCCESS }), REST_AFTER_FINISH);
    } else dispatch(setDisableBtn(false));
    return isJudged;
  };

/**
 * Ends a step: sends its answers, and which step follows. Resolves with false when the customer has to press again.
 * That press passes `isAgain`, since a registration that was sent can't be changed.
 */
export const goOn =
  (source: Source, step: Step, fields: object, isAgain = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (isAgain && unanswered === newcomer(getState())) return dispatch(finish(source));
    const { skip } = getState().onBoardingReducer.youngDriver;
    const next = stepAfter(source, step, skip);
    // After the address the server expects the stage of the age question, even from invited drivers, who skip that.
    const told = step === 'address' && !skip ? 'age' : next;
    const [registrationStage, registrationStageName] = source === SHORT ? [SHORT_CARD_STAGE] : (stages[told] ?? []);
    const own = source === INVITED && { registrationSourceTypeId: source };
    const nextPage = next === 'qualified' ? undefined : pages[source][next];
    const done = await dispatch(update({ registrationStage, registrationStageName, ...own, ...fields }, nextPage));
    return done && (!!nextPage || dispatch(finish(source)));
  };
