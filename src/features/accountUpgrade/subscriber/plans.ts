import { callServer, UserRepository } from '../../../data';
import { OnboardingActionTypes as Onboarding, type AppThunk } from '../../../store';

/** The registration source to send when the customer's own is unknown. */
const USUAL_SOURCE = 4;

/** Loads the plans that a subscriber may choose from; false when there are none. */
export const getPricePlan = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const source = getState().db.user?.accountDetails?.registrationSource ?? USUAL_SOURCE;
  const done = await dispatch(
    callServer(() => UserRepository.getPricePlan({}, source), {
      began: { type: Onboarding.GET_PRICE_PLAN_REQUEST },
      succeeded: (pricePlan) => ({ type: Onboarding.PRICE_PLAN_REQUEST_SUCCESS, pricePlan }),
      failed: { type: Onboarding.NEXT_PAGE_PRESSED_ERROR },
      refusals: 'untold',
    }),
  );
  return !!done?.answer.length;
};
