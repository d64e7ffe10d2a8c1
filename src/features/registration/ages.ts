import { callServer, UserRepository } from '../../data';
import { withSpare } from '../../platform/withSpare';
import { OnboardingActionTypes as Onboarding, type AppThunk, type RootState } from '../../store';
import { asNewcomer, isStillAsking, newcomer } from './road';

/** How long the first pages of a registration wait for the ages. */
const PATIENCE = 5000;

/** Loads the age ranges to choose from. Resolves with false when there are none. A single one is chosen at once. */
export const getAgeRanges = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const customer = newcomer(getState());
  const done = await dispatch(
    callServer(() => asNewcomer(withSpare(PATIENCE, () => UserRepository.getAgeRanges(customer))), {
      began: { type: Onboarding.GET_AGES_REQUEST },
      succeeded: (payload) => ({ type: Onboarding.GET_AGES_SUCCESS, payload }),
      failed: (payload) => ({ type: Onboarding.GET_AGES_FAILED, payload }),
      refusals: 'untold',
      isWanted: isStillAsking(getState),
    }),
  );
  const ages = done?.answer ?? [];
  if (ages.length === 1) dispatch({ type: Onboarding.SELECTED_AGE, payload: ages[0] });
  return ages.length > 0;
};

/** The answer about the age for newcomers who aren't asked, since there is only one range. */
export function onlyAge({ onBoardingReducer }: RootState) {
  const { skip, ages, selectedId } = onBoardingReducer.youngDriver;
  // The ages may be missing when a later load has failed.
  return skip ? { ageRangeId: ages?.at(0)?.id ?? selectedId } : undefined;
}
