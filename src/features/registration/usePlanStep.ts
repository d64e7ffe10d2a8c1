import type { PricePlan } from '../../store';
import { useStep, type StepParams } from './useStep';

/** The newcomer's plan, chosen among all or on the page about it. */
export function usePlanStep(params?: StepParams) {
  const { isLoading, remember, goOn } = useStep('plan', params);
  const take = ({ id }: PricePlan) => {
    remember({ pricePlanId: id });
    goOn({ PricePlanId: id });
  };
  return { isLoading, take };
}
