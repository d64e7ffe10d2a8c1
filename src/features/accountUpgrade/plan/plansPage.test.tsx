import { act, fireEvent, screen } from '@testing-library/react-native';

import { draw, onRoute } from '../../../components/testing';
import { scriptedApp } from '../../../data/scripted/app';
import { dispatch, getState, UpgradePricePlanActionTypes as Upgrade } from '../../../store';
import UpgradePricePlan from '../screens/UpgradePricePlan';
import { getUpgradePricePlans } from './pricePlans';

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

it('offers only plans that have the wanted service, also after all plans were shown, and then all again', async () => {
  await app.enter(app.people.noa);
  await dispatch(getUpgradePricePlans());
  const all = getState().UpgradePricePlanReducer.pricePlans.length;
  const Page = () => <UpgradePricePlan params={{ wantedService: 'A2A' }} />;
  const { unmount } = draw(onRoute('upgradePricePlan', Page), app);
  const plans = await screen.findAllByRole('radio');
  expect(plans.map(({ props }) => props.accessibilityLabel)).toEqual(['Tavro Smart', 'Tavro Family']);
  unmount();
  draw(onRoute('upgradePricePlan', UpgradePricePlan), app);
  expect(await screen.findAllByRole('radio')).toHaveLength(all);
});
