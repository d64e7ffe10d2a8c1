import { act, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { configurationMode } from '../../sandbox/configuration';
import { texts } from '../../sandbox/texts';
import { getCurrent } from '../core/clock';
import { trueTime } from '../core/trueTime';
import { http } from '../data';
import { chooseEnvironment } from '../features/menu/developer/environment';
import { Actions } from '../navigation/service';
import { scripted } from '../platform/scripted';
import { TripFlowActionTypes } from '../store';
import { arrivesAt, clock, open, operator, press, until, wholeApp } from './scripted/wholeApp';
import { store } from './store';

const MINUTE = 60 * 1000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

wholeApp();

it('shows the tutorial at the very first start and in another environment, and later the map', async () => {
  scripted.stored.clear();
  const app = open();
  await arrivesAt('introTutorial');
  app.unmount();
  scripted.stored.set('isFirstInstall', 'false');
  await chooseEnvironment('prod');
  const other = open();
  await arrivesAt('introTutorial');
  other.unmount();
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

it('has the texts of another language at the next start, where they got lost when it was chosen', async () => {
  const app = open();
  await arrivesAt('main');
  app.unmount();
  scripted.stored.set('SettingsLanguage', '{"language":"he"}');
  open();
  await arrivesAt('main');
  expect(store.getState().admin.translations.menu_login).toBe(texts.he.menu_login);
});

it('opens the map when the trip has no screen yet', async () => {
  open();
  const trip = { projectId: 1, routToScreen: () => undefined };
  act(() => void store.dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: [trip] }));
  await arrivesAt('main');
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
  configurationMode(operator.world).mode = 'refused';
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

it.each([
  ['newLogin', 'newLogin'],
  ['settings', 'settings'],
  ['faq', 'faq'],
  ['settings/?source=mail', 'settings'],
  ['paymentSettings', 'newLogin'],
])('leads a guest from the link "%s" to %s, over the map', async (link, page) => {
  scripted.launchLink = `tavro://${link}`;
  open();
  await arrivesAt(page);
});

it.each([-3, 3])('speaks with the operator on a phone whose clock is %i hours off', async (hours) => {
  clock.error = hours * HOUR;
  jest.setSystemTime(Date.now() + clock.error);
  open();
  await arrivesAt('main');
  await until(() => Object.keys(store.getState().quickFiltersReducer.filters).length);
  expect(Math.abs(trueTime() - (Date.now() - clock.error))).toBeLessThan(MINUTE);
  expect(scripted.alerts).toEqual([]);
});
