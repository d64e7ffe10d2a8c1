import { NoAnswerError } from '../../core/noAnswer';
import { deviceStorage, UserDbController, UserRepository, type RegistrationCustomer } from '../../data';
import { OnboardingActionTypes, type AppThunk } from '../../store';
import { judged, LONG, SHORT, type Step } from './flows';
import { newcomer, openVerdict } from './road';

/**
 * Starts the count of questions about a registration that is being reviewed. The map and the registration's own page
 * count apart.
 */
export const setRegStateCounter =
  (value: number, shouldBe: boolean, which: 'main' | 'automaticReviewLong'): AppThunk =>
  (dispatch) => {
    const { SET_REG_STATE_INTERVAL_COUNTER_MAIN, SET_REG_STATE_INTERVAL_COUNTER_AUTOMATIC } = OnboardingActionTypes;
    const type = which === 'main' ? SET_REG_STATE_INTERVAL_COUNTER_MAIN : SET_REG_STATE_INTERVAL_COUNTER_AUTOMATIC;
    dispatch({ type, value, shouldBe });
  };

/**
 * Stores the tokens of an accepted newcomer, who then signs in by them. Another newcomer may have begun on this phone
 * since.
 */
async function keepTokensOf({ refreshToken = '', loginToken }: RegistrationCustomer) {
  const kept = await UserDbController.getUserTokens();
  if (kept?.loginToken !== loginToken) await UserDbController.setUserTokens({ refreshToken, loginToken, phone: '' });
}

/**
 * Asks how a registration was judged, and opens the page for the verdict, unless a customer has signed in meanwhile.
 */
export const getRegistrationState =
  (isFromMain: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: OnboardingActionTypes.GET_REGISTRATION_STATE, isFromMain });
    const isGuest = () => !getState().db.user;
    let verdict: Step = 'automatic';
    try {
      const known = newcomer(getState());
      const customer = known.loginToken
        ? known
        : await deviceStorage.find<RegistrationCustomer>('RegistrationStateObj');
      if (!customer || !isGuest()) throw new Error('Nobody waits for a review');
      const { registrationSourceTypeId = LONG, registrationStageTypeId = 0 } =
        await UserRepository.getRegistrationState(customer);
      if (registrationSourceTypeId !== SHORT) verdict = judged[registrationStageTypeId] ?? verdict;
      if (verdict === 'automatic') return;
      await keepTokensOf(customer).catch(console.warn);
    } catch (error) {
      // Without an answer, the next question follows.
      if (error instanceof NoAnswerError) return;
      console.warn('The review is not awaited any more', error);
    }
    await deviceStorage.remove('RegistrationStateObj');
    dispatch({ type: OnboardingActionTypes.CANCEL_ALL_INTERVALS });
    if (verdict !== 'automatic' && isGuest()) openVerdict(LONG, verdict);
  };
