import { fireEvent, render, screen } from '@testing-library/react-native';

import { people } from '../../sandbox/world/customers';
import { reserve } from '../../sandbox/world/reservations';
import { expireTokens } from '../../sandbox/world/tokens';
import { fleet, ONE_WAY } from '../../sandbox/world/vehicles';
import { scripted } from '../platform/scripted';
import { App } from './App';
import { arrivesAt, endPlans, open, operator, signInAndClose, until, user, wholeApp } from './scripted/wholeApp';

wholeApp();

async function reserveAndOpen() {
  const customer = await signInAndClose();
  const vehicle = fleet(operator.world).vehicles.find((one) => one.vType === 1 && one.project === ONE_WAY)!;
  reserve(operator.world, { customer, vehicle });
  expireTokens(operator.world, {});
  const app = open();
  await arrivesAt('iamHereA2B');
  return app;
}

it('opens the running ride of the stored customer, also with refused tokens, and when Android has made the window anew', async () => {
  const app = await reserveAndOpen();
  expect(user()).toBe('Maya');
  // The server pushes to this phone from now on.
  await until(() => people(operator.world).maya.data.personal.deviceToken === scripted.pushToken);
  app.unmount();
  endPlans();
  // Android has closed the window, but the script and its store live on.
  render(<App />);
  await arrivesAt('iamHereA2B');
  await until(() => screen.queryByRole('button', { name: 'Back' }));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await arrivesAt('main');
});

it('signs the stored customer in later when the login got lost', async () => {
  await signInAndClose();
  operator.fail({ call: 'GetState', kind: 'cutBefore' });
  operator.fail({ call: 'LoginRefresh', kind: 'cutBefore' });
  open();
  await arrivesAt('main');
  expect(user()).toBeUndefined();
  await until(() => user() === 'Maya');
});

it('signs out whom the server no longer knows, or whose account is closed', async () => {
  await signInAndClose();
  expireTokens(operator.world, { refresh: true });
  open();
  await until(() => scripted.restarts === 1);
  expect(scripted.secrets.has('User1')).toBe(false);
  const maya = await signInAndClose();
  maya.data.personal.customerStatusId = 5;
  open();
  await until(() => scripted.restarts === 2);
  expect(scripted.secrets.has('User1')).toBe(false);
});

it('says whose account a link has opened', async () => {
  await signInAndClose();
  const [{ refreshToken, token }] = JSON.parse(scripted.secrets.get('User1')!);
  scripted.secrets.clear();
  scripted.launchLink = `tavro://login?r=${refreshToken}&t=${token}`;
  open();
  await arrivesAt('main');
  await until(() => screen.queryByText('Signed in as'));
  expect(screen.getByText(/^Maya Oren/)).toBeVisible();
});
