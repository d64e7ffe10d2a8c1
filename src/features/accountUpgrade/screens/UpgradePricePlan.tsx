import { useCallback } from 'react';

import { Loaded, Loader, SceneHeader, useLoading, useTexts } from '../../../components';
import { Actions } from '../../../navigation/service';
import { lightHeader } from '../../../navigation/tree/headers';
import { getState, useAppDispatch, useAppSelector, type PricePlan } from '../../../store';
import { PlanCarousel } from '../../registration/PlanCarousel';
import { PlanPopups } from '../plan/PlanPopups';
import { choosePlan, getUpgradePricePlans } from '../plan/pricePlans';

interface UpgradePricePlanParams {
  /** The page that led here. */
  cameFrom?: string;
  /** The service that the present plan lacks: "A2A" or "rentalCar". */
  wantedService?: string;
}

/** Goes back to the page on which the plan was in the way, else to the map. */
function goBack() {
  if (getState().db.user?.personal?.limitedRate) Actions.pop();
  else Actions.main({ type: 'reset' });
}

/** Offers other price plans to a customer who has one. */
export default function UpgradePricePlan({ params = {} }: { params?: UpgradePricePlanParams }) {
  const { cameFrom, wantedService } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { pricePlans, isLoading } = useAppSelector(({ UpgradePricePlanReducer }) => UpgradePricePlanReducer);
  const load = useCallback(async () => {
    const last = getState().UpgradePricePlanReducer;
    // An earlier visit may have shown plans without the service that is wanted now, or only those with one.
    const isHere = last.pricePlans.length > 0 && last.wantedService === wantedService;
    return isHere || dispatch(getUpgradePricePlans(false, wantedService));
  }, [dispatch, wantedService]);
  const loading = useLoading(load);
  // The page may still stand behind the map when the menu asks for the plans again, and there may be none by then.
  const isEmptied = loading.state === 'loaded' && !pricePlans.length;

  const button = ({ isCurrent = false }: PricePlan) => ({
    text: text(isCurrent ? 'your_current_plan' : 'upgrade_price_plan_main_button'),
    disabled: isCurrent,
  });
  return (
    <>
      <SceneHeader {...lightHeader} title="price_plan_title" onPress={goBack} />
      <Loaded loading={isEmptied ? { ...loading, state: 'failed' } : loading}>
        <PlanCarousel
          plans={pricePlans}
          button={button}
          isLoading={isLoading}
          onSubmit={(plan) => dispatch(choosePlan(plan))}
        />
      </Loaded>
      <Loader visible={isLoading} />
      <PlanPopups cameFrom={cameFrom ?? wantedService} />
    </>
  );
}
