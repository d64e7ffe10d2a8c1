import { applyMiddleware, legacy_createStore as createStore, type Middleware } from 'redux';
import { thunk } from 'redux-thunk';

import { expireTokens } from '../../../../sandbox/world/tokens';
import { COMMANDS } from '../../../../sandbox/world/units';
import { http } from '../../../data/client';
import { errorToast, ScriptedApp } from '../../../data/scripted/app';
import { TavroStateRepository } from '../../../data/tripState/tavroStateRepository';
import { Actions } from '../../../navigation/service';
import type { Answer } from '../../../platform/carUnit';
import { radio, scripted } from '../../../platform/scripted';
import {
  attachStore,
  dispatch,
  getState,
  OfflineActionTypes as Offline,
  rootReducer,
  TripFlowActionTypes as Trip,
  type FlowState,
} from '../../../store';
import { isProgress } from '../../bluetooth/sheet/bleBottomSheetStates';
import { closeDoorsSheet } from '../../bluetooth/sheet/tellDoors';
import { leaveDoors, operate } from './operation';
import type { Wish } from './wish';

const commands = (set: string) => Object.fromEntries(COMMANDS.map((name, index) => [name, `${set}${index}`]));
const ble = {
  unitname: 'CAR-1',
  isBLE: true,
  blepincode: '2580',
  commandsMobile: commands('A'),
  commandsCould: commands('C'),
};
const UNLOCK = ['A0', 'A1', 'A2', 'A5', 'A7'];
const LOCK = ['A0', 'A3', 'A4', 'A6', 'A7'];

let app: ScriptedApp;
let entry: FlowState;
/** What the customer sees and the server hears, in order. */
let story: string[];
/** What the car hears. */
let heard: string[];
let logged: string[];

const tellCall = (url = '', data?: { key: string; value: string }[]) => {
  if (url.includes('/Kopa')) logged.push(...(data ?? []).map(({ key, value }) => `${key} ${value}`.trim()));
  const [, door, first] = /\/(LockDoor|UnLockDoor).*isBleFirst=(\w+)/.exec(url) ?? [];
  if (door) story.push(first === 'true' ? `told ${door}` : door);
};

beforeAll(async () => {
  app = await ScriptedApp.start();
  http.interceptors.request.use((request) => {
    tellCall(request.url, request.data);
    return request;
  });
});
afterAll(() => app.close());

const press = () => getState().bleBottomSheet.callbackAction?.();
const row = () => getState().bleBottomSheet.bleBottomSheetState;

beforeEach(async () => {
  app.reset();
  [story, heard, logged] = [[], [], []];
  jest.spyOn(console, 'warn').mockImplementation();
  const tellSheet: Middleware = () => (next) => (action) => {
    const row = (action as { payload?: { bleBottomSheetState?: string } }).payload?.bleBottomSheetState;
    if (row) story.push(row);
    return next(action);
  };
  attachStore(createStore(rootReducer, applyMiddleware(thunk, tellSheet)) as never);
  await app.signIn(app.dan);
  app.ride({ customer: app.dan, vehicle: app.cars()[1], stage: 'checked' });
  const list = await TavroStateRepository.get(1);
  dispatch({ type: Trip.TAVRO_STATE_CHANGE, payload: list });
  [entry] = list;
  answer();
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});
afterEach(async () => {
  await pass(100_000);
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** The car's answers in order; all others are "yes". */
function answer(...answers: Answer[]) {
  scripted.car.judge = (command) => {
    heard.push(command);
    return answers.shift() ?? 'yes';
  };
}

/** Lets time pass in small steps, so that real answers arrive in between. */
async function pass(milliseconds: number) {
  const step = milliseconds > 20_000 ? 1000 : 50;
  for (let time = 0; time < milliseconds; time += step) {
    await jest.advanceTimersByTimeAsync(step);
    for (let turn = 0; turn < 4; turn += 1) await new Promise((done) => setImmediate(done));
  }
}

const wish = (direction: Wish['direction'], changes: Partial<Wish> = {}): Wish => ({
  direction,
  ride: entry,
  screen: 'drivingA2B',
  ble,
  ...changes,
});

it('opens a car by its unit, and tells the server', async () => {
  void operate(wish('unlock'));
  await pass(4000);
  expect(heard).toEqual(UNLOCK);
  expect(story).toEqual([
    'unlocking_doors_with_BLE',
    'success_doors_unlock',
    'told UnLockDoor',
    'success_doors_unlock',
  ]);
  expect(scripted.beeps).toBe(1);
});

interface Case {
  direction: Wish['direction'];
  answers?: Answer[];
  retries?: number;
  isFar?: boolean;
  checks?: number;
  /** The rest of the story, after the first row of the sheet. */
  then: string[];
  heard: string[];
}

const done = (direction: Wish['direction']) => `success_doors_${direction}`;
const byServer = (direction: Wish['direction']) => [direction === 'lock' ? 'LockDoor' : 'UnLockDoor', done(direction)];
const told = (direction: Wish['direction']) => [
  done(direction),
  ...byServer(direction).with(0, `told ${byServer(direction)[0]}`),
];
const no = (count: number): Answer[] => Array(count).fill('no');

it.each<[string, Case]>([
  ['is out of reach', { direction: 'unlock', isFar: true, retries: 3, then: byServer('unlock'), heard: [] }],
  [
    'refuses both lists',
    { direction: 'lock', answers: ['yes', ...no(4)], then: byServer('lock'), heard: ['A0', 'A3', 'A3', 'C0', 'C0'] },
  ],
  ['refuses once', { direction: 'lock', answers: ['no'], then: told('lock'), heard: ['A0', ...LOCK] }],
  [
    'is slow',
    { direction: 'lock', answers: LOCK.map(() => ({ verdict: 'yes', delay: 2500 })), then: told('lock'), heard: LOCK },
  ],
  [
    'answers a repeated command twice, and not the next one',
    {
      direction: 'lock',
      answers: [{ verdict: 'yes', delay: 3250 }, { verdict: 'yes', delay: 300 }, ...Array(9).fill('silence')],
      then: byServer('lock'),
      heard: ['A0', 'A0', 'A3', 'A3', 'C0', 'C0'],
    },
  ],
  [
    'says nothing that counts',
    {
      direction: 'lock',
      answers: ['odd', 'empty', 'stranger', 'silence'],
      then: byServer('lock'),
      heard: ['A0', 'A0', 'C0', 'C0'],
    },
  ],
  [
    'takes a command for ever',
    {
      direction: 'unlock',
      answers: ['stuck', 'stuck', 'stuck', 'stuck'],
      then: byServer('unlock'),
      heard: ['A0', 'A0', 'C0', 'C0'],
    },
  ],
  ...LOCK.map((_, step): [string, Case] => [
    `is gone at command ${step + 1}`,
    {
      direction: 'lock',
      answers: [...Array(step).fill('yes'), 'gone'],
      then: byServer('lock'),
      heard: LOCK.slice(0, step + 1),
    },
  ]),
  ['may not be asked at all', { direction: 'lock', checks: 0, then: byServer('lock'), heard: [] }],
])(
  'leaves the doors to the server, or not, when the car %s',
  async (_, { direction, answers = [], retries, isFar, checks, ...expected }) => {
    answer(...answers);
    scripted.car.inReach = !isFar;
    void operate(wish(direction, { ble: { ...ble, numberOfConnectionReTries: retries, numberOfChecksBLE: checks } }));
    await pass(20_000);
    expect({ heard, then: story.slice(1) }).toEqual({ heard: expected.heard, then: expected.then });
    expect(scripted.beeps).toBe(1);
  },
);

it('logs each step of three tries in vain', async () => {
  scripted.car.inReach = false;
  void operate(wish('unlock', { ble: { ...ble, numberOfConnectionReTries: 3 } }));
  await pass(20_000);
  const tryOf = (number: number) => [
    'start_scan',
    'scanning',
    `scan_conect_failed Scan/Conect try number ${number} Failed`,
  ];
  expect(logged).toEqual([
    'ask_permission android >= 31',
    'permission_granted android >= 31',
    ...[1, 2, 3].flatMap(tryOf),
    'try_ota',
  ]);
});

describe('a wish that no longer stands', () => {
  beforeEach(() => {
    scripted.car.inReach = false;
  });

  it('ends when the customer leaves, unless the car is to be locked', async () => {
    void operate(wish('unlock'));
    await pass(2000);
    leaveDoors();
    expect(getState().bleBottomSheet.isVisable).toBe(false);
    void operate(wish('lock'));
    await pass(2000);
    leaveDoors();
    await pass(10_000);
    expect(story).toEqual(['unlocking_doors_with_BLE', 'locking_doors_with_BLE', ...byServer('lock')]);
  });

  it('opens no car when the phone has slept in a pocket', async () => {
    void operate(wish('unlock'));
    await pass(2000);
    jest.setSystemTime(Date.now() + 600_000);
    await pass(10_000);
    expect(story).toEqual(['unlocking_doors_with_BLE', 'general_issue']);
  });

  it('ends with its ride, and leaves no sheet that nobody can close', async () => {
    void operate(wish('unlock'));
    await pass(2000);
    dispatch({ type: Trip.TAVRO_STATE_CHANGE, payload: [] });
    await pass(10_000);
    expect(story).toEqual(['unlocking_doors_with_BLE']);
    expect(getState().bleBottomSheet.isVisable).toBe(false);
  });
});

it('tells who has to sign in before the car is locked both why, and to check the doors', async () => {
  app.configure();
  expireTokens(app.operator.world, { refresh: true });
  void operate(wish('lock', { ble: null }));
  await pass(3000);
  const reason = errorToast('error_customMessage_401');
  expect(app.told).toEqual(['newLogin', reason, `${reason}: ${errorToast('ble_bottom_sheet_subtitle_general_issue')}`]);
});

it('ends a lock before it opens the car again, and tells only of the newer wish', async () => {
  void operate(wish('lock'));
  void operate(wish('lock'));
  await pass(1000);
  void operate(wish('unlock'));
  await pass(8000);
  expect(heard).toEqual([...LOCK, ...UNLOCK]);
  expect(story).toEqual(['locking_doors_with_BLE', 'unlocking_doors_with_BLE', 'told LockDoor', ...told('unlock')]);
});

it.each([
  ['the adapter goes off', () => radio.tellState('off')],
  ['the car is gone', () => radio.drop()],
])('leaves a lock to the server when %s in mid-command', async (_, happen) => {
  answer('yes', { verdict: 'yes', delay: 1000 });
  void operate(wish('lock'));
  await pass(1500);
  expect(heard).toEqual(LOCK.slice(0, 2));
  happen();
  await pass(5000);
  expect(story.slice(1)).toEqual(byServer('lock'));
});

it('gives up a connection that never comes', async () => {
  scripted.car.neverConnects = true;
  const disconnect = jest.spyOn(radio.phone, 'disconnect');
  void operate(wish('unlock'));
  await pass(8000);
  expect(story.slice(1)).toEqual(byServer('unlock'));
  expect(disconnect).toHaveBeenCalledTimes(1);
});

it.each<[Wish['direction'], Partial<Wish>, string[]]>([
  ['unlock', {}, ['forgetYourDeviceScreen']],
  ['unlock', { screen: 'OfflineScreen' }, ['forgetYourDeviceScreen']],
  ['lock', {}, byServer('lock')],
])('asks to forget a lost pairing, but first locks the car (%s, %o)', async (direction, changes, then) => {
  scripted.car.forgotPhone = true;
  jest.spyOn(Actions, 'navigateTo').mockImplementation((name) => void story.push(name));
  void operate(wish(direction, changes));
  await pass(5000);
  expect(story.slice(1)).toEqual(then);
  expect(getState().bleBottomSheet.isVisable && isProgress(row())).toBe(false);
});

describe('Bluetooth that can’t be used', () => {
  it.each<[string, () => void, string, string]>([
    ['is off', () => (scripted.car.adapter = 'off'), 'bluetooth_is_off', 'bluetooth_is_off_after'],
    ['says nothing', () => (scripted.car.adapter = 'unknown'), 'bluetooth_is_off', 'bluetooth_is_off_after'],
    [
      'is not allowed',
      () => (scripted.permissions = { 'android.permission.BLUETOOTH_CONNECT': 'denied' }),
      'bluetooth_permission_iOS',
      'bluetooth_permission_iOS_after',
    ],
  ])('is asked for twice when it %s; then the server does it', async (_, make, first, second) => {
    make();
    void operate(wish('lock'));
    await pass(7000);
    press();
    await pass(7000);
    press();
    await pass(7000);
    const start = 'locking_doors_with_BLE';
    expect(story).toEqual([start, first, start, second, start, ...byServer('lock')]);
  });

  it('is used once it is there', async () => {
    scripted.car.adapter = 'off';
    void operate(wish('unlock'));
    await pass(500);
    scripted.car.adapter = 'on';
    radio.tellState('on');
    await pass(5000);
    expect(heard).toEqual([]);
    press();
    await pass(5000);
    expect(heard).toEqual(UNLOCK);
  });
});

describe('the report of what the car has done', () => {
  it.each([
    ['refused', { kind: 'refuse' as const, code: 4102 }, ['told LockDoor', 'general_issue']],
    ['lost', { kind: 'cutBefore' as const }, ['told LockDoor', 'told LockDoor', done('lock')]],
  ])('is %s', async (_, fault, then) => {
    app.operator.fail({ call: 'LockDoor', ...fault });
    void operate(wish('lock'));
    await pass(15_000);
    expect(story).toEqual(['locking_doors_with_BLE', done('lock'), ...then]);
  });

  it('comes too late to open a sheet that was closed', async () => {
    app.operator.fail({ call: 'LockDoor', kind: 'delay', milliseconds: 3000 });
    void operate(wish('lock'));
    await pass(2500);
    closeDoorsSheet();
    await pass(5000);
    expect(story).toEqual(['locking_doors_with_BLE', done('lock'), 'told LockDoor']);
  });
});

it('asks nothing of the server without network, and keeps the log', async () => {
  dispatch({ type: Offline.SET_OFFLINE_STATE, payload: true });
  scripted.car.inReach = false;
  void operate(wish('unlock', { screen: 'OfflineScreen' }));
  await pass(7000);
  expect(row()).toBe('distance_issue');
  scripted.car.inReach = true;
  press();
  await pass(4000);
  const start = 'unlocking_doors_with_BLE';
  expect(story).toEqual([start, 'distance_issue', start, done('unlock')]);
  expect(logged).toEqual([]);
  const kept: { key: string; location: string }[] = JSON.parse(scripted.stored.get('offlineBLEEvents') ?? '[]');
  expect(kept.at(-1)).toMatchObject({ key: 'car_opened_successfully', location: 'offline', r_id: entry.reservationId });
});
