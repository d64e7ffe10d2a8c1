import { Image } from 'expo-image';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconButton, Loaded, useLoading, useTexts, WideButton } from '../../../components';
import { conf } from '../../../core/editions';
import { svgIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector, type PricePlan } from '../../../store';
import { PlanPopups } from '../../accountUpgrade/plan/PlanPopups';
import { getPricePlan } from '../plans';
import { usePlanStep } from '../usePlanStep';
import type { StepParams } from '../useStep';

interface ReadMoreParams extends StepParams {
  /** The plan to show. Without it, it is the one that the newcomer has chosen, or the first. */
  plan?: PricePlan;
  /** Takes the plan. Without it, it becomes the newcomer's. */
  onSubmit?: (plan: PricePlan) => void;
}

/** Shows all about one price plan, on a picture that fills the page. */
export default function ReadMorePlan({ params = {} }: { params?: ReadMoreParams }) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  const { isLoading, take } = usePlanStep(params);
  const { pricePlan, form } = useAppSelector(({ onBoardingReducer }) => onBoardingReducer);
  const plan = params.plan ?? pricePlan.find(({ id }) => id === form.pricePlanId) ?? pricePlan.at(0);
  const { onSubmit = take } = params;
  const isKnown = !!plan;
  // When this page opens first, the plans haven't been loaded.
  const loading = useLoading(useCallback(async () => isKnown || dispatch(getPricePlan()), [dispatch, isKnown]));
  const upgrade = plan?.isCurrent ? text('your_current_plan') : text('upgrade_price_plan_main_button');
  return (
    <>
      {plan ? (
        <Image
          source={plan.pricePlanDetailedImage}
          accessibilityLabel={plan.name ?? ''}
          contentFit="fill"
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <View style={{ paddingTop: top + 60 }}>
          <Loaded loading={loading}>{null}</Loaded>
        </View>
      )}
      <IconButton
        name="back"
        xml={svgIcons.backIconWithColor(conf.colors.textColor)}
        onPress={Actions.pop}
        style={[styles.back, { top }]}
      />
      <WideButton
        isOnce
        text={plan?.isCurrent === undefined ? text('select_pricing_plan', 'Select plan') : upgrade}
        color={conf.colors.button}
        disabled={!plan || plan.isCurrent}
        isLoading={isLoading}
        onPress={() => plan && onSubmit(plan)}
        style={[styles.button, { bottom: bottom + 16 }]}
      />
      <PlanPopups />
    </>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', left: 8, padding: 18 },
  button: { position: 'absolute', left: 24, right: 24, width: 'auto', height: 54 },
});
