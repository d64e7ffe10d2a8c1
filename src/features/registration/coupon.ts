import { showCustomMessage } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { UserRepository } from '../../data';
import { OnboardingActionTypes as Onboarding, type AppThunk } from '../../store';
import { updateRegistrationFormObject } from './onboardingFields';
import { asNewcomer, newcomer } from './road';

const toggleLoading = (show: boolean) => ({ type: Onboarding.TOGGLE_LOADING_REGISTRATION, show });

const judged =
  (isGood: boolean, isWrong: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: Onboarding.SET_WRONG_PROMO_CODE, value: isWrong });
    dispatch({ type: Onboarding.SET_VALID_PROMO_CODE, value: isGood });
  };

/** Forgets whether the last code was valid. */
export const forgetVerdict = () => judged(false, false);

/** Lets the page take presses again. */
export const endValidation = (): AppThunk => (dispatch) => {
  dispatch({ type: Onboarding.APPLY_LOADER, applyLoader: false });
  dispatch(toggleLoading(false));
};

/** Asks whether a coupon is valid. If it is, the page stays busy until the registration goes on by itself. */
export const validatePromoCode =
  (code: string, isWanted: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const remember = (codeType?: number | '') =>
      dispatch(updateRegistrationFormObject({ ...getState().onBoardingReducer.form, codeType }));
    dispatch(toggleLoading(true));
    dispatch({ type: Onboarding.APPLY_LOADER, applyLoader: true });
    try {
      const answer = await asNewcomer(UserRepository.validatePromoCode(code, newcomer(getState())));
      if (!isWanted()) return false;
      const { codeType, validationCodeDescription = 'Valid' } = answer;
      remember(codeType);
      dispatch({ type: Onboarding.APPLY_LOADER, applyLoader: false });
      dispatch({ type: Onboarding.VALID_PROMO_CODE_TEXT, validationCodeDescription });
      dispatch(judged(true, false));
      return true;
    } catch (error) {
      if (!isWanted()) return false;
      dispatch(endValidation());
      if (error instanceof NoAnswerError) {
        showCustomMessage(error);
      } else {
        remember('');
        dispatch(judged(false, true));
      }
      return false;
    }
  };
