import type { Fault } from '../../../sandbox/faults';
import { DAY } from '../../../sandbox/world/books';
import { expireTokens } from '../../../sandbox/world/tokens';
import { UserRepository } from '../../data';
import { errorToast, scriptedApp, stopClocks, until } from '../../data/scripted/app';
import { Actions } from '../../navigation/service';
import { dispatch, getState, PackagesActionTypes } from '../../store';
import { onApply } from '../credit/coupon/actions';
import { amountIn, priceText } from './priceText';
import { purchaseBrazePackage, purchasePackage } from './purchase';

const app = scriptedApp();

const asked = () => app.count('/Billing/UpdatePackage');
const isRefused = () => getState().packagesReducer.showPackagesPopup;

/** Presses "Buy", and lets time run on while the customer waits. */
async function press(purchase = purchasePackage(11)) {
  let isDone = false;
  dispatch(purchase).finally(() => {
    isDone = true;
  });
  await until(() => {
    jest.advanceTimersByTime(100);
    return isDone;
  });
}

it.each<[string, Fault['kind'] | undefined, number, number]>([
  ['answered', undefined, 1, 1],
  ['lost on the way back', 'cutAfter', 1, 1],
  ['told by a gateway that gave up', 'gateway', 1, 1],
  ['lost on the way there', 'cutBefore', 1, 2],
])('takes the money for a purchase %s once', async (_, kind, first, second) => {
  await app.enter(app.maya);
  stopClocks();
  if (kind) app.operator.fail({ call: 'UpdatePackage', kind });
  await press();
  expect(asked()).toBe(first);
  if (isRefused()) await press();
  expect([asked(), app.maya.credit, isRefused()]).toEqual([second, 70, false]);
});

it.each<[string, number, () => unknown]>([
  ['its credit came late', 1, () => (app.maya.credit += 30)],
  ['its credit came late, and a ride took some of it', 1, () => (app.maya.credit += 22)],
  [
    'its credit came late, and a week went by',
    2,
    () => {
      app.maya.credit += 30;
      jest.setSystemTime(Date.now() + 7 * DAY);
    },
  ],
  ['a gift brought a little', 2, () => (app.maya.credit += 5)],
  ['a coupon brought as much', 2, () => dispatch(onApply('welcome'))],
  ['another member, who has more, buys the same', 2, () => app.enter(app.dan)],
])('after a lost purchase, then %s, asks %i times in all', async (_, times, meanwhile) => {
  await app.enter(app.maya);
  dispatch({ type: PackagesActionTypes.GET_PACKAGES_SUCCESS, payload: await UserRepository.getPackages() });
  app.dan.credit = 100;
  stopClocks();
  app.operator.fail({ call: 'UpdatePackage', kind: 'cutBefore' });
  await press();
  await meanwhile();
  await press();
  expect([asked(), isRefused()]).toEqual([times, false]);
});

it('asks for no purchase a second time when the app was closed before the answer', async () => {
  await app.enter(app.maya);
  app.operator.fail({ call: 'UpdatePackage', kind: 'silence' });
  dispatch(purchasePackage(11));
  await until(asked);
  app.maya.credit += 30;
  dispatch({ type: PackagesActionTypes.PACKAGES_RESET });
  await dispatch(purchasePackage(11));
  expect([asked(), getState().packagesReducer.purchasePackage.purchaseSuccess]).toEqual([1, true]);
});

it('lets nobody pay for what another member has pressed', async () => {
  await app.enter(app.maya);
  app.operator.fail({ call: 'GetCustomerDC', kind: 'delay', milliseconds: 300 });
  const buying = dispatch(purchasePackage(11));
  await app.enter(app.dan);
  await buying;
  expect(asked()).toBe(0);
});

it.each([purchasePackage, purchaseBrazePackage])(
  'leaves the login free for a customer whose session has ended: %p',
  async (purchase) => {
    app.configure();
    await app.enter(app.maya);
    expireTokens(app.operator.world, { refresh: true });
    await dispatch(purchase(11));
    expect([app.told, isRefused()]).toEqual([['newLogin', errorToast('error_customMessage_401')], false]);
  },
);

it('keeps the next purchase under way when the last one is put away', async () => {
  await app.enter(app.maya);
  stopClocks();
  await press();
  app.operator.fail({ call: 'UpdatePackage', kind: 'cutBefore' });
  dispatch(purchasePackage(12));
  await until(() => asked() === 2);
  await jest.advanceTimersByTimeAsync(6000);
  await dispatch(purchasePackage(12));
  expect([asked(), getState().packagesReducer.purchasePackage.loading]).toEqual([2, true]);
});

it('leads the buyer of the special package to the map, once with its credit', async () => {
  await app.enter(app.maya);
  stopClocks();
  Actions.brazePackage();
  await press(purchaseBrazePackage(77));
  app.operator.fail({ call: 'UpdatePackage', kind: 'cutAfter' });
  await press(purchaseBrazePackage(2));
  expect([asked(), app.maya.credit, Actions.currentScene()]).toEqual([2, 60, 'main']);
});

it.each<[string | undefined, string, number]>([
  ['€25.50', '€25.50', 25.5],
  ['€25.00', '€25', 25],
  ['₪100', '₪100', 100],
  ['25,50 €', '25,50 €', 25.5],
  ['€1.250', '€1.250', 1250],
  ['₪1,000.00', '₪1,000', 1000],
  [undefined, '', 0],
])('shows %s as %s, which means %d', (amount, shown, number) => {
  expect([priceText(amount), amountIn(amount)]).toEqual([shown, number]);
});
