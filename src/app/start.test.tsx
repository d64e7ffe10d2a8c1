import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { startOperator, type Operator } from '../../sandbox/server';
import { configurationMode, type ConfigurationMode } from '../../sandbox/configuration';
import { PASSWORD } from '../../sandbox/world/customers';
import { reserve } from '../../sandbox/world/reservations';
import { fleet, ONE_WAY } from '../../sandbox/world/vehicles';
import { expireTokens } from '../../sandbox/world/tokens';
import { startLogNetwork, UserRepository } from '../data';
import { Actions } from '../navigation/service';
import { scripted } from '../platform/scripted';
import { GlobalActionTypes, TripFlowActionTypes } from '../store';
import { App } from './App';
import { store } from './store';

/** A closed app takes its plans along: whatever it still meant to do in a second or later. */
const SOON = 1000;
let running: ReturnType<typeof setTimeout>[] = [];
const startTimer = globalThis.setTimeout;
globalThis.setTimeout = ((run: () => void, delay?: number, ...values: []) => {
  const timer = startTimer(run, delay, ...values);
  if (delay && delay >= SOON) running.push(timer);
  return timer;
}) as typeof setTimeout;

const DAY = 24 * 60 * 60 * 1000;
let operator: Operator;

beforeAll(async () => {
  operator = await startOperator();
  startLogNetwork();
});
afterAll(() => operator.close());
beforeEach(() => {
  // The whole app runs by itself here, so most of what it draws comes unasked.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  jest.spyOn(console, 'warn').mockImplementation();
  operator.reset();
  scripted.reset();
  scripted.operator = operator.url;
  // Not the first start on this phone.
  scripted.stored.set('isFirstInstall', 'false');
  scripted.stored.set('Admin', '{}');
});

const configurationIs = (mode: ConfigurationMode) => Object.assign(configurationMode(operator.world), { mode });

function endTimers() {
  running.forEach(clearTimeout);
  running = [];
}
afterEach(endTimers);

/** Opens the app as after a tap on its icon: what the phone stores stays, the rest begins anew. */
function open() {
  endTimers();
  store.dispatch({ type: GlobalActionTypes.USER_LOGOUT });
  return render(<App />);
}

const arrivesAt = (scene: string) => waitFor(() => expect(Actions.currentScene()).toBe(scene), { timeout: 12_000 });

async function signInAndClose() {
  const app = open();
  await arrivesAt('main');
  const [maya] = operator.world.customers;
  await act(() => UserRepository.login(maya.data.personal.email, PASSWORD, false));
  app.unmount();
  return maya;
}

it('shows the tutorial at the very first start, and later the map', async () => {
  scripted.stored.clear();
  const app = open();
  await arrivesAt('introTutorial');
  app.unmount();
  scripted.stored.set('isFirstInstall', 'false');
  open();
  await arrivesAt('main');
  expect(store.getState()).toMatchObject({ db: { user: null }, mainReducer: { selectedRegion: 101 } });
});

it('opens the running ride of the stored customer, also with refused tokens', async () => {
  const customer = await signInAndClose();
  const vehicle = fleet(operator.world).vehicles.find((one) => one.vType === 1 && one.project === ONE_WAY)!;
  reserve(operator.world, { customer, vehicle });
  expireTokens(operator.world, {});
  open();
  await arrivesAt('iamHereA2B');
  expect(store.getState().db.user?.personal?.firstName).toBe('Maya');
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  await arrivesAt('main');
});

it('opens the map when the trip has no screen yet', async () => {
  open();
  const trip = { projectId: 1, routToScreen: () => undefined };
  act(() => void store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [trip] }));
  await arrivesAt('main');
});

it('starts by itself when the network comes back', async () => {
  scripted.connected = false;
  open();
  await waitFor(() => expect(scripted.alerts).toHaveLength(1));
  scripted.connect(true);
  await arrivesAt('main');
});

it('signs the stored customer in later when the login got lost', async () => {
  await signInAndClose();
  operator.fail({ call: 'GetState', kind: 'cutBefore' });
  operator.fail({ call: 'LoginRefresh', kind: 'cutBefore' });
  open();
  await arrivesAt('main');
  expect(store.getState().db.user).toBeNull();
  await waitFor(() => expect(store.getState().db.user?.personal?.firstName).toBe('Maya'), { timeout: 12_000 });
}, 30_000);

it('signs out whom the server no longer knows', async () => {
  await signInAndClose();
  expireTokens(operator.world, { refresh: true });
  open();
  await waitFor(() => expect(scripted.restarts).toBe(1), { timeout: 5000 });
  expect(scripted.secrets.has('User1')).toBe(false);
});

it.each<[string, ConfigurationMode]>([
  ['refuses', 'refused'],
  ['answers nonsense', 'garbage'],
  ['is away', 'absent'],
])('starts with the stored configuration when the service %s, and says so when there is none', async (_, mode) => {
  const app = open();
  await arrivesAt('main');
  app.unmount();
  configurationIs(mode);
  const again = open();
  await arrivesAt('main');
  again.unmount();

  scripted.stored.delete('Admin');
  scripted.stored.delete('adminDataBackup');
  open();
  await screen.findByText('Connection error');
  configurationIs('good');
  fireEvent.press(screen.getByText('Try again'));
  await arrivesAt('introTutorial');
});

it.each([
  [89, 'main'],
  [90, 'Splash'],
])('a backup %i days old leads to %s', async (age, scene) => {
  const app = open();
  await arrivesAt('main');
  app.unmount();
  scripted.stored.delete('Admin');
  const backup = JSON.parse(scripted.stored.get('adminDataBackup')!);
  scripted.stored.set('adminDataBackup', JSON.stringify({ ...backup, timestamp: Date.now() - age * DAY }));
  configurationIs('refused');
  open();
  await arrivesAt(scene);
  if (scene === 'Splash') await screen.findByText('Connection error');
});

it('holds an app that is too old at the store page', async () => {
  operator.world.settings.minimalAndroidAppVersion = '1.0.0.1';
  open();
  fireEvent.press(await screen.findByText('Download', {}, { timeout: 5000 }));
  expect([scripted.opened, Actions.currentScene()]).toEqual([[expect.stringContaining('store')], 'Splash']);
});

it.each([
  ['an empty list of users', () => scripted.secrets.set('User1', '[]')],
  ['users that are no JSON', () => scripted.secrets.set('User1', '{"a')],
  ['a language that is no JSON', () => scripted.stored.set('SettingsLanguage', 'he')],
  ['a login link with half its parameters', () => (scripted.launchLink = 'tavro://login?r=1')],
  ['no position', () => (scripted.position = null)],
])('leaves the splash in spite of %s', async (_, spoil) => {
  spoil();
  open();
  await arrivesAt('main');
});
