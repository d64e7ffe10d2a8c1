import { act, fireEvent, screen } from '@testing-library/react-native';

import { texts } from '../../../sandbox/texts';
import { draw, onRoute } from '../../components/testing';
import { http } from '../../data/client';
import { scriptedApp, stopClocks } from '../../data/scripted/app';
import { scripted } from '../../platform/scripted';
import OfflineScreen from './screens/OfflineScreen';

const { en } = texts;

const names = [
  'bleUnLock',
  'lockDoorON',
  'lockDoorOFF',
  'enableImmbolizer',
  'bleLock',
  'unlockDoorON',
  'unlockDoorOFF',
  'disableImmoblizer',
];
const commandsMobile = Object.fromEntries(names.map((name, index) => [name, `A${index}`]));
const ride = { id: 7, projectType: 5, carDetails: { id: 9, nickname: 'Tulip' }, messages: { callCenterNumber: '*55' } };

const app = scriptedApp();
let reported: { key: string; r_id: number; c_id: number }[];
beforeAll(async () => {
  http.interceptors.request.use((request) => {
    if (request.url === '/Kopa') reported.push(...request.data);
    return request;
  });
});

beforeEach(async () => {
  reported = [];
  scripted.connected = false;
  scripted.secrets.set('reservationInfo', JSON.stringify(ride));
  scripted.secrets.set('carBLEObject', JSON.stringify({ unitname: 'CAR-1', isBLE: true, commandsMobile }));
  stopClocks();
  draw(onRoute('OfflineScreen', OfflineScreen), { translations: en });
  await pass(1000);
});

const pass = (milliseconds: number) =>
  act(async () => {
    for (let time = 0; time < milliseconds; time += 50) {
      await jest.advanceTimersByTimeAsync(50);
      for (let turn = 0; turn < 4; turn += 1) await new Promise((done) => setImmediate(done));
    }
  });

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

it('locks and opens the car again and again, and tells the operator back in the street', async () => {
  screen.getByText('Tulip');
  for (const [door, then] of [
    [en.oflline_lock_doors, en.ble_bottom_sheet_success_doors_lock],
    [en.oflline_unlock_doors, en.ble_bottom_sheet_success_doors_unlock],
    [en.oflline_lock_doors, en.ble_bottom_sheet_success_doors_lock],
  ]) {
    press(door);
    await pass(3000);
    screen.getByText(then);
    press('Close');
  }
  expect([app.sent, scripted.restarts]).toEqual([[], 0]);

  scripted.connect(true);
  await pass(1000);
  const done = reported.filter(({ key }) => /lockDoorON_receive_success/.test(key));
  expect(done.map(({ key, r_id, c_id }) => [key.split('_')[0], r_id, c_id])).toEqual([
    ['lockDoorON', 7, 9],
    ['unlockDoorON', 7, 9],
    ['lockDoorON', 7, 9],
  ]);
  expect([scripted.restarts, scripted.stored.get('offlineBLEEvents')]).toEqual([1, undefined]);
});

it('stays while the network leads nowhere, and until the car is locked', async () => {
  app.operator.fail({ call: 'getPlatformParams', kind: 'cutBefore' });
  scripted.connect(true);
  await pass(5000);
  expect(scripted.restarts).toBe(0);

  scripted.car.delay = 1500;
  await pass(4000);
  press(en.oflline_lock_doors);
  await pass(5000);
  expect([app.count('/getPlatformParams'), scripted.restarts]).toEqual([2, 0]);
  await pass(5000);
  screen.getByText(en.ble_bottom_sheet_success_doors_lock);
  expect(scripted.restarts).toBe(1);
});
