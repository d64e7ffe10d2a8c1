import type { PricePlan } from '../../store';
import { useStep, type StepParams } from './useStep';

/** The step in which the newcomer chooses a price plan, in the list or on the page about a single one. */
export function usePlanStep(params?: StepParams) {
  const { isLoading, remember, goOn } = useStep('plan', params);
  const take = ({ id }: PricePlan) => {
    remember({ pricePlanId: id });
    goOn({ PricePlanId: id });
  };
  return { isLoading, take };
}
