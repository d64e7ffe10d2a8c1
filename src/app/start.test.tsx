import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { configurationMode, type ConfigurationMode } from '../../sandbox/configuration';
import { startOperator, type Operator } from '../../sandbox/server';
import { PASSWORD } from '../../sandbox/world/customers';
import { reserve } from '../../sandbox/world/reservations';
import { expireTokens } from '../../sandbox/world/tokens';
import { fleet, ONE_WAY } from '../../sandbox/world/vehicles';
import { getCurrent } from '../core/clock';
import { trueTime } from '../core/trueTime';
import { http, startLogNetwork, UserRepository } from '../data';
import { Actions } from '../navigation/service';
import { scripted } from '../platform/scripted';
import { GlobalActionTypes, TripFlowActionTypes } from '../store';
import { App } from './App';
import { store } from './store';

const DAY = 24 * 60 * 60 * 1000;
const MINUTE = 60 * 1000;
const HOUR = 60 * MINUTE;
let operator: Operator;
let clockError: number;

beforeAll(async () => {
  operator = await startOperator({ now: () => Date.now() - clockError });
  startLogNetwork();
});
afterAll(async () => {
  await operator.close();
  // What was under way fails now. On real clocks it would be tried again for ever.
  for (let turn = 0; turn < 200; turn += 1) await new Promise((done) => setImmediate(done));
});

beforeEach(() => {
  clockError = 0;
  // All but what real answers need to arrive.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask'] });
  // The whole app runs by itself here, so most of what it draws comes unasked.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  operator.reset();
  scripted.reset();
  scripted.operator = operator.url;
  // Not the first start on this phone.
  scripted.stored.set('isFirstInstall', 'false');
  scripted.stored.set('Admin', '{}');
});
afterEach(() => jest.clearAllTimers());

const configurationIs = (mode: ConfigurationMode) => Object.assign(configurationMode(operator.world), { mode });

/** A closed app takes its plans along. Time doesn't go back by that. */
function endPlans() {
  const now = Date.now();
  jest.clearAllTimers();
  jest.setSystemTime(now);
}

/** Opens the app as after a tap on its icon: what the phone stores stays, the rest begins anew. */
function open() {
  endPlans();
  store.dispatch({ type: GlobalActionTypes.USER_LOGOUT });
  return render(<App />);
}

const STEP = 50;

/** Lets time fly until something holds, with a real moment for each answer. Tells the seconds that it took. */
async function until(holds: () => unknown, patience = 20) {
  for (let time = 0; time < patience * 1000; time += STEP) {
    if (holds()) return time / 1000;
    await jest.advanceTimersByTimeAsync(STEP);
    for (let turn = 0; turn < 10; turn += 1) await new Promise((done) => setImmediate(done));
  }
  throw new Error(`Waited in vain for ${holds}, at ${Actions.currentScene()}`);
}

const arrivesAt = (scene: string, patience?: number) => until(() => Actions.currentScene() === scene, patience);
const press = async (text: string) => {
  await until(() => screen.queryByText(text));
  fireEvent.press(screen.getByText(text));
};
const user = () => store.getState().db.user?.personal?.firstName;

async function signInAndClose() {
  const app = open();
  await arrivesAt('main');
  const [maya] = operator.world.customers;
  await act(() => UserRepository.login(maya.data.personal.email, PASSWORD, false));
  app.unmount();
  return maya;
}

async function reserveAndOpen() {
  const customer = await signInAndClose();
  const vehicle = fleet(operator.world).vehicles.find((one) => one.vType === 1 && one.project === ONE_WAY)!;
  reserve(operator.world, { customer, vehicle });
  expireTokens(operator.world, {});
  const app = open();
  await arrivesAt('iamHereA2B');
  return app;
}

it('shows the tutorial at the very first start, and later the map', async () => {
  scripted.stored.clear();
  const app = open();
  await arrivesAt('introTutorial');
  app.unmount();
  scripted.stored.set('isFirstInstall', 'false');
  operator.world.settings.forceOverrideUrl = `${operator.url}/`;
  open();
  await arrivesAt('main');
  expect(store.getState()).toMatchObject({ db: { user: null }, mainReducer: { selectedRegion: 101 } });
  expect(http.defaults.baseURL).toBe(`${operator.url}/`);
  expect(http.defaults.headers.common).toMatchObject({ 'g-region': 101, env: expect.stringMatching(/./) });
  const operatorsTime = operator.world.time(dayjs(getCurrent()).format('YYYY-MM-DDTHH:mm:ss'));
  expect(Math.abs(operatorsTime - Date.now())).toBeLessThan(MINUTE);
});

it('opens the running ride of the stored customer, also with refused tokens, and when Android has made the window anew', async () => {
  const app = await reserveAndOpen();
  expect(user()).toBe('Maya');
  // The server pushes to this phone from now on.
  await until(() => operator.world.customers[0].data.personal.deviceToken === scripted.pushToken);
  app.unmount();
  endPlans();
  // The script and its store live on.
  render(<App />);
  await arrivesAt('iamHereA2B');
  await until(() => screen.queryByRole('button', { name: 'Back' }));
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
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
  await until(() => scripted.alerts.length === 1);
  scripted.connect(true);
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

it.each<[string, ConfigurationMode]>([
  ['refuses', 'refused'],
  ['answers nonsense', 'garbage'],
  ['is away', 'absent'],
])('starts with the stored configuration when the service %s, and without one as soon as it can', async (_, mode) => {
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
  await until(() => screen.queryByText('Connection error'));
  configurationIs('good');
  if (mode === 'refused') await press('Try again');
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
  if (scene === 'Splash') await until(() => screen.queryByText('Connection error'));
});

it('holds an app that is too old at the store page', async () => {
  operator.world.settings.minimalAndroidAppVersion = '1.0.0.1';
  open();
  await press('Download');
  expect(scripted.opened).toEqual([expect.stringContaining('store')]);
  await expect(until(() => Actions.currentScene() !== 'Splash')).rejects.toThrow('in vain');
});

it.each([
  ['an empty list of users', () => scripted.secrets.set('User1', '[]')],
  ['users that are no JSON', () => scripted.secrets.set('User1', '{"a')],
  ['a language that is no JSON', () => scripted.stored.set('SettingsLanguage', 'he')],
  ['a login link with half its parameters', () => (scripted.launchLink = 'tavro://login?r=1')],
  ['a login link whose tokens ran out', () => (scripted.launchLink = 'tavro://login?r=1&t=2')],
  ['a link to nowhere', () => (scripted.launchLink = 'tavro://nowhere')],
  ['no position', () => (scripted.position = null)],
])('leaves the splash in spite of %s', async (_, spoil) => {
  spoil();
  open();
  await arrivesAt('main');
  await until(() => store.getState().mainReducer.selectedRegion === 101);
  expect(scripted.restarts).toBe(0);
});

it.each(['newLogin', 'settings', 'paymentSettings', 'faq', 'settings/?source=mail'])(
  'opens the page of the link "%s" over the map',
  async (link) => {
    scripted.launchLink = `tavro://${link}`;
    open();
    await arrivesAt(link.split('/')[0]);
  },
);

it.each(['getAll', 'getPlatformParams', 'GetEnums', 'GetState', 'Get', 'GetRegionsByLocation', 'AssetsFilter'])(
  'leaves the splash in time when %s is silent',
  async (call) => {
    await signInAndClose();
    operator.fail({ call, kind: 'silence' });
    open();
    expect(await arrivesAt('main')).toBeLessThanOrEqual(15);
    await until(() => user() === 'Maya', 40);
  },
);

it('says that the line is poor, and leaves the splash all the same once there is a configuration', async () => {
  await signInAndClose();
  for (const call of ['getAll', 'getAll']) operator.fail({ call, kind: 'silence' });
  open();
  await until(() => screen.queryByText('Poor Connection'), 10);
  operator.fail({ call: 'GetState', kind: 'silence', always: true });
  operator.fail({ call: 'LoginRefresh', kind: 'silence', always: true });
  await press('Try again');
  const told = await until(() => screen.queryByText('sorry there is no internet connection.'));
  expect(screen.queryByText('Poor Connection')).toBeNull();
  expect(told + (await arrivesAt('main'))).toBeLessThanOrEqual(15);
});

it.each([-3, 3])('speaks with the operator on a phone whose clock is %i hours off', async (hours) => {
  clockError = hours * HOUR;
  jest.setSystemTime(Date.now() + clockError);
  open();
  await arrivesAt('main');
  await until(() => Object.keys(store.getState().quickFiltersReducer.filters).length);
  expect(Math.abs(trueTime() - (Date.now() - clockError))).toBeLessThan(MINUTE);
  expect(scripted.alerts).toEqual([]);
});
