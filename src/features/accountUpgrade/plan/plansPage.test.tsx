import { act, fireEvent, screen } from '@testing-library/react-native';

import { draw, onRoute } from '../../../components/testing';
import { scriptedApp } from '../../../data/scripted/app';
import { dispatch, UpgradePricePlanActionTypes as Upgrade } from '../../../store';
import UpgradePricePlan from '../screens/UpgradePricePlan';

const app = scriptedApp();

it('offers another try on an open page whose customer has no plans to choose from any more', async () => {
  app.configure();
  await app.enter(app.maya);
  draw(onRoute('upgradePricePlan', UpgradePricePlan), app);
  await screen.findAllByRole('radio');
  act(() => void dispatch({ type: Upgrade.GET_UPGRADE_PRICE_PLANS_SUCCESS, pricePlans: [] }));
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findAllByRole('radio')).not.toHaveLength(0);
});
