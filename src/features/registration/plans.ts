import { callServer, UserRepository } from '../../data';
import { withSpare } from '../../platform/withSpare';
import { OnboardingActionTypes as Onboarding, type AppThunk, type PricePlan } from '../../store';
import { asNewcomer, isStillAsking, newcomer } from './road';

const PATIENCE = 5000;
const SHOWN_FIRST = 'Tavro Smart';

/** Loads the price plans for newcomers. Resolves with false when there are none. */
export const getPricePlan = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const customer = newcomer(getState());
  const load = async () => {
    const plans = await UserRepository.getPricePlan({ customer });
    const isFirst = ({ name = '' }: PricePlan) => name.includes(SHOWN_FIRST);
    return [...plans.filter(isFirst), ...plans.filter((plan) => !isFirst(plan))];
  };
  const done = await dispatch(
    callServer(() => asNewcomer(withSpare(PATIENCE, load)), {
      began: { type: Onboarding.GET_PRICE_PLAN_REQUEST },
      succeeded: (pricePlan) => ({ type: Onboarding.PRICE_PLAN_REQUEST_SUCCESS, pricePlan }),
      failed: { type: Onboarding.NEXT_PAGE_PRESSED_ERROR },
      refusals: 'untold',
      isWanted: isStillAsking(getState),
    }),
  );
  return !!done?.answer.length;
};
