import { useCallback } from 'react';

import { Loaded, Loader, useLoading, useTexts } from '../../../components';
import { Header } from '../../../components/header/Header';
import { useAppDispatch, useAppSelector } from '../../../store';
import { PlanCarousel } from '../../registration/PlanCarousel';
import { getPricePlan } from '../subscriber/plans';
import { createAndUpdate } from '../subscriber/steps';

/** Lets a subscriber choose the plan for shared cars. */
export default function PricePlanSTSUpgrade() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { pricePlan, isLoading } = useAppSelector(({ upgradeFlowReducer }) => upgradeFlowReducer);
  const loading = useLoading(useCallback(() => dispatch(getPricePlan()), [dispatch]));
  return (
    <>
      <Header title={text('sts_price_plan_title', 'sts_price_plan_title')} />
      <Loaded loading={loading}>
        <PlanCarousel
          plans={pricePlan ?? []}
          button={() => ({ text: text('price_plan_button') })}
          isLoading={isLoading}
          onSubmit={({ id: PricePlanId }) => dispatch(createAndUpdate('STSpricePlan', { PricePlanId }))}
        />
      </Loaded>
      <Loader visible={isLoading && loading.state === 'loaded'} />
    </>
  );
}
