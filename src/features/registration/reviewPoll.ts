import { OnboardingActionTypes, type AppThunk } from '../../store';

/** Starts counting how often a registration that waits for review was asked about, on the map or on its own page. */
export const setRegStateCounter =
  (value: number, shouldBe: boolean, which: 'main' | 'automaticReviewLong'): AppThunk =>
  (dispatch) => {
    const { SET_REG_STATE_INTERVAL_COUNTER_MAIN, SET_REG_STATE_INTERVAL_COUNTER_AUTOMATIC } = OnboardingActionTypes;
    const type = which === 'main' ? SET_REG_STATE_INTERVAL_COUNTER_MAIN : SET_REG_STATE_INTERVAL_COUNTER_AUTOMATIC;
    dispatch({ type, value, shouldBe });
  };

/** Counts one more question after a registration's review. Asking the server comes with registration. */
export const getRegistrationState = (isFromMain: boolean) => ({
  type: OnboardingActionTypes.GET_REGISTRATION_STATE,
  isFromMain,
});
