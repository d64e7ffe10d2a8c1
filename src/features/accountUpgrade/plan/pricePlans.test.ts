import { LOST, scriptedApp, stopClocks } from '../../../data/scripted/app';
import { dispatch, getState, type PricePlan } from '../../../store';
import { getUpgradePricePlans, updatePricePlan } from './pricePlans';

const UNTIL_POPUP = 1000;

const app = scriptedApp();

const noa = () => app.people.noa;
const plans = () => getState().UpgradePricePlanReducer.pricePlans;
const current = () => plans().find(({ isCurrent }) => isCurrent)?.name;

async function take(name: string) {
  const plan = plans().find((one) => one.name === name) as PricePlan;
  await dispatch(updatePricePlan(plan, getState().db.user));
  await jest.advanceTimersByTimeAsync(UNTIL_POPUP);
}

const popups = () => {
  const { showSuccessPricePlanUpgradePopup, showFailPricePlanUpgradePopup } = getState().UpgradePricePlanReducer;
  return [showSuccessPricePlanUpgradePopup, showFailPricePlanUpgradePopup];
};

beforeEach(async () => {
  await app.enter(noa());
  await dispatch(getUpgradePricePlans());
  expect(app.told).toEqual(['upgradePricePlan']);
  app.told.length = 0;
  stopClocks();
});

it('keeps the old plan when the server refuses the new one', async () => {
  app.operator.fail({ call: 'Update', kind: 'refuse', status: 406, code: 4100 });
  await take('Tavro Smart');
  expect([current(), popups(), app.told]).toEqual(['Tavro Basic', [false, true], []]);
});

it('tells a change without an answer as a lost connection, and counts it once it is found', async () => {
  app.operator.fail({ call: 'Update', kind: 'cutAfter' });
  await take('Tavro Smart');
  expect([current(), popups(), app.told]).toEqual(['Tavro Basic', [false, false], [LOST]]);
  await take('Tavro Smart');
  expect([current(), popups(), app.count('/GetUser/Update')]).toEqual(['Tavro Smart', [true, false], 1]);
  expect(noa().data.personal).toMatchObject({ pricePlanId: 2, limitedRate: false });
});
