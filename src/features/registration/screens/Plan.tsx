import { useCallback } from 'react';

import { Loaded, useLoading, useTexts } from '../../../components';
import { useAppDispatch, useAppSelector } from '../../../store';
import { PlanCarousel } from '../PlanCarousel';
import { getPricePlan } from '../plans';
import { usePlanStep } from '../usePlanStep';
import type { StepParams } from '../useStep';

/** Asks which price plan the newcomer wants. */
export default function Plan({ params }: { params?: StepParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { isLoading, take } = usePlanStep(params);
  const plans = useAppSelector(({ onBoardingReducer }) => onBoardingReducer.pricePlan);
  const loading = useLoading(useCallback(() => dispatch(getPricePlan()), [dispatch]));
  return (
    <Loaded loading={loading}>
      <PlanCarousel
        plans={plans}
        button={() => ({ text: text('price_plan_button') })}
        isLoading={isLoading}
        onSubmit={take}
      />
    </Loaded>
  );
}
