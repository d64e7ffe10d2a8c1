import type { Customer } from '../../../sandbox/world/customers';
import { expireTokens } from '../../../sandbox/world/tokens';
import { clearStateIterator, customerHeaders } from '../../data';
import { LOST, scriptedApp, until } from '../../data/scripted/app';
import { scripted } from '../../platform/scripted';
import { dispatch, getState } from '../../store';
import { getUser } from '../account/userData';
import { silentLogin } from '../signIn/silentLogin';
import { updateMenuSelectedUser } from './switchMember';

const app = scriptedApp({ polls: true });

const trips = () => getState().tavroStateManager.tavroState.map(({ reservationId }) => reservationId);
const hasUnit = () => scripted.secrets.has('carBLEObject');
const choose = ({ token }: Customer) =>
  dispatch(updateMenuSelectedUser(getState().db.users!.find(({ customerToken }) => customerToken === token)!));
const isActive = ({ token }: Customer) =>
  [getState().db.user?.personal?.customerToken, customerHeaders().customerToken].every((one) => one === token);

/** Lets Dan drive a car that his phone can open by Bluetooth. */
async function drive() {
  const ride = app.ride({
    customer: app.dan,
    stage: 'driving',
    vehicle: app.cars().find(({ model }) => model.id === 1),
  });
  await app.enter(app.dan);
  await until(() => trips().length && hasUnit());
  return ride.id;
}

it('leaves a ride to the other member, and finds it again', async () => {
  const ride = await drive();
  await choose(app.danAtWork);
  app.sent.length = 0;
  await until(() => app.count('/GetState') > 2);
  expect([isActive(app.danAtWork), trips(), hasUnit()]).toEqual([true, [], true]);
  await choose(app.dan);
  await until(() => trips().length);
  expect([isActive(app.dan), trips(), app.told]).toEqual([true, [ride], ['only main', 'only main']]);
});

it('stays with the ride when the line breaks', async () => {
  const ride = await drive();
  app.operator.fail({ call: '/GetUser/Get', kind: 'delay', milliseconds: 1000 });
  app.sent.length = 0;
  const switching = choose(app.danAtWork);
  await until(() => app.count('/GetUser/Get'));
  // Always, since a poll that is still on its way would use up a single fault.
  app.operator.fail({ call: 'GetState', kind: 'cutAfter', always: true });
  await switching;
  expect([isActive(app.dan), trips(), hasUnit(), app.told]).toEqual([true, [ride], true, [LOST]]);
  expect(getState().menu.isLoading).toBe(false);
});

it('renews tokens that ran out, and shows the new member’s trips alone', async () => {
  await drive();
  const own = app.ride({ customer: app.danAtWork, stage: 'driving', vehicle: app.cars()[1] });
  clearStateIterator();
  expireTokens(app.operator.world, {});
  await choose(app.danAtWork);
  await until(() => trips().length);
  expect([isActive(app.danAtWork), trips(), app.count('/LoginRefresh')]).toEqual([true, [own.id], 1]);
});

it('refuses an account that is closed', async () => {
  await app.enter(app.dan);
  app.danAtWork.data.personal.customerStatusId = 5;
  await choose(app.danAtWork);
  expect([isActive(app.dan), app.told]).toEqual([true, ['Error occurred']]);
});

it('keeps a late look at the former member from the new one', async () => {
  await app.enter(app.dan);
  app.operator.fail({ call: '/GetUser/Get', kind: 'delay', milliseconds: 600 });
  const looking = dispatch(getUser());
  await choose(app.danAtWork);
  await looking;
  expect(isActive(app.danAtWork)).toBe(true);
});

it('waits for a new login in the background', async () => {
  await app.enter(app.dan);
  app.operator.fail({ call: 'LoginRefresh', kind: 'delay', milliseconds: 600 });
  const login = dispatch(silentLogin());
  await until(() => app.count('/LoginRefresh'));
  await choose(app.danAtWork);
  await login;
  expect([isActive(app.danAtWork), app.told]).toEqual([true, ['only main']]);
});
