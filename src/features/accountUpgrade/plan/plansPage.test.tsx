import { act, screen } from '@testing-library/react-native';

import { texts } from '../../../../sandbox/texts';
import { draw, onRoute } from '../../../components/testing';
import { scriptedApp } from '../../../data/scripted/app';
import { dispatch, getState, GlobalActionTypes } from '../../../store';
import UpgradePricePlan from '../screens/UpgradePricePlan';

const app = scriptedApp();

test('the page outlives a switch of the member, who has plans of his own', async () => {
  app.configure();
  await app.enter(app.maya);
  draw(onRoute('upgradePricePlan', UpgradePricePlan), app);
  const findPlans = () => screen.findAllByRole('radio');
  await findPlans();
  act(() => void dispatch({ type: GlobalActionTypes.USER_SWITCHED }));
  expect(getState().UpgradePricePlanReducer.pricePlans).toEqual([]);
  expect(await findPlans()).not.toHaveLength(0);
  expect(screen.getByText(texts.en.upgrade_price_plan_main_button)).toBeVisible();
});
