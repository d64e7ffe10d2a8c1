import type { Fault } from '../../../../sandbox/faults';
import { expireTokens } from '../../../../sandbox/world/tokens';
import { errorToast, LOST, scriptedApp } from '../../../data/scripted/app';
import { dispatch, getState } from '../../../store';
import { deleteAccount } from './deleteAccount';

const app = scriptedApp();

beforeEach(() => app.configure());

/** Presses the button. Tells whether the sheet closed and the popup came, and what else the customer noticed. */
async function press() {
  app.told.length = 0;
  const close = jest.fn();
  await dispatch(deleteAccount(getState().db.user, close));
  const { isLoading, showDisclaimerPopup } = getState().deleteAccountReducer;
  return [close.mock.calls.length > 0, showDisclaimerPopup, isLoading, ...app.told];
}

const DONE = [true, true, false];
const FAILED = [false, false, false];

it.each<[Fault['kind'], number]>([
  ['cutBefore', 1],
  ['cutAfter', 0],
  ['gateway', 0],
])('finds out at the next press what became of a deletion that was lost: %s', async (kind, left) => {
  await app.enter(app.maya);
  const { maya } = app;
  app.operator.fail({ call: 'Delete', kind });
  expect(await press()).toEqual([...FAILED, LOST]);
  expect(app.operator.world.customers.filter((one) => one === maya)).toHaveLength(left);
  expect(await press()).toEqual(DONE);
  expect(app.operator.world.customers).not.toContain(maya);
});

it('knows a deletion that the phone has sent twice, so that the second answer refuses the customer', async () => {
  await app.enter(app.maya);
  app.operator.fail({ call: 'Delete', kind: 'twice' });
  expect(await press()).toEqual(DONE);
});

it('keeps an account whose customer drives, or has to sign in again', async () => {
  const ride = app.ride({ customer: app.maya, stage: 'driving' });
  await app.enter(app.maya);
  expect(await press()).toEqual([...FAILED, errorToast('error_customMessage_4101')]);
  ride.stage = 'ended';
  expireTokens(app.operator.world, { refresh: true });
  expect(await press()).toEqual([...FAILED, 'newLogin', errorToast('error_customMessage_401')]);
  expect(app.operator.world.customers).toContain(app.maya);
});

it('takes no ended session for a deletion that was lost long before', async () => {
  await app.enter(app.maya);
  app.operator.fail({ call: 'Delete', kind: 'cutBefore' });
  await press();
  expireTokens(app.operator.world, { refresh: true });
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  expect(await press()).toEqual([...FAILED, 'newLogin', errorToast('error_customMessage_401')]);
  now.mockRestore();
  expect(app.operator.world.customers).toContain(app.maya);
});
