import { lockReasons } from '../../../sandbox/calls/ebikes';
import { doorCalls, openVehicles } from '../../../sandbox/world/doors';
import { lockScene, tellLock } from '../../../sandbox/world/locks';
import type { Stage } from '../../../sandbox/world/reservation';
import { fleet, ONE_WAY } from '../../../sandbox/world/vehicles';
import { deviceStorage } from '../../data';
import { scriptedApp, stopClocks, until } from '../../data/scripted/app';
import { lockKit } from '../../platform/lockKit';
import { scripted } from '../../platform/scripted';
import { dispatch } from '../../store';
import { submitVehicleCode } from './submitVehicleCode';

const app = scriptedApp({ polls: true });

/** The customer of an e-bike stands beside it; his phone has the kit of its lock. */
async function reach(stage: Stage) {
  const { world } = app.operator;
  const vehicle = fleet(world).vehicles.find((one) => one.vType === 5 && one.project === ONE_WAY)!;
  const ride = app.ride({ customer: app.maya, vehicle, stage });
  scripted.lockManager = lockKit((command, access) => tellLock(world, { command, ...access }));
  app.walkTo(vehicle);
  app.configure();
  await app.enter(app.maya);
  const trips = () => app.store.getState().tavroStateManager.tavroState;
  await until(() => trips().length);
  app.told.length = 0;
  return {
    ride,
    scan: (isWanted?: () => boolean) => dispatch(submitVehicleCode(String(vehicle.id), trips()[0], { isWanted })),
  };
}

const shown = () => app.store.getState().unlockVehicle;
const isUnlocked = () => openVehicles(app.operator.world).size > 0;

it('opens an e-bike by its lock, and keeps what will lock it', async () => {
  const { ride, scan } = await reach('arrived');
  expect(await scan()).toBe(true);
  await until(() => ride.stage === 'driving');
  expect([isUnlocked(), app.count('UnLockDoor')]).toEqual([true, 0]);
  expect(app.told).toEqual([['drivingEbike', expect.anything()]]);
  expect(JSON.parse((await deviceStorage.get<string>('bluetoothJson'))!)).toHaveProperty('MACAddress');
  expect([...scripted.stored.keys()]).not.toContain('bluetoothJson');
});

const passes = (milliseconds: number, holds: () => unknown) =>
  until(() => {
    jest.advanceTimersByTime(milliseconds);
    return holds();
  });

async function openWhileClocksStand(scan: () => Promise<boolean>) {
  stopClocks();
  let isOpen: boolean | undefined;
  void scan().then((opened) => (isOpen = opened));
  await passes(10, () => isOpen);
}

it('tells the server of an open lock until it hears it, and the customer nothing of that', async () => {
  const { ride, scan } = await reach('arrived');
  app.operator.fail({ call: 'UpdateStatus', kind: 'cutBefore' });
  await openWhileClocksStand(scan);
  expect([isUnlocked(), ride.stage, app.told]).toEqual([true, 'arrived', [['drivingEbike', expect.anything()]]]);
  await passes(100, () => ride.stage === 'driving');
});

it('doesn’t tell of one ride’s open lock that the next one has begun', async () => {
  const { ride, scan } = await reach('arrived');
  app.operator.fail({ call: 'UpdateStatus', kind: 'cutBefore' });
  await openWhileClocksStand(scan);
  ride.stage = 'ended';
  const next = app.ride({ customer: app.maya, stage: 'arrived' });
  await passes(100, () => app.store.getState().tavroStateManager.tavroState[0]?.reservationId === next.id);
  const polls = app.count('GetState');
  await passes(10_000, () => app.count('GetState') > polls + 6);
  expect([next.stage, app.count('UpdateStatus')]).toEqual(['arrived', 1]);
});

it.each<[string, Stage, () => unknown, { reason?: string; stage?: Stage }]>([
  ['is out of reach', 'arrived', () => (lockScene(app.operator.world).reach = 'out'), { reason: 'pair' }],
  [
    'may not be looked for',
    'arrived',
    () => (scripted.permissions['android.permission.BLUETOOTH_SCAN'] = 'denied'),
    { reason: 'no Permission' },
  ],
  ['refuses a ride that has begun', 'arrived', () => (lockScene(app.operator.world).reply = 'lowEnergy'), {}],
  ['refuses', 'held', () => (lockScene(app.operator.world).reply = 'lowEnergy'), { stage: 'cancelled' }],
])('leaves nobody in doubt when the lock %s', async (_name, stage, change, { reason, stage: after = stage }) => {
  const { ride, scan } = await reach(stage);
  change();
  expect(await scan()).toBe(false);
  await until(() => shown().showBleFailPopUp || shown().showChangeEbikePopUp);
  expect([shown().showChangeEbikePopUp, ride.stage]).toEqual([after === 'cancelled', after]);
  expect(lockReasons(app.operator.world).map((one) => one.reason)).toEqual(reason ? [reason] : []);
  expect([isUnlocked(), shown().isLoading, app.told]).toEqual([false, false, []]);
});

it('has the server open an e-bike whose lock data the phone can’t read', async () => {
  const { ride, scan } = await reach('arrived');
  await deviceStorage.set('bluetoothJson', '{"MACAddress":"that of another e-bike"}');
  app.configure({ ebikePayload: { key: 'harbour-bicycles', iv: 'a wrong vector !' } });
  expect(await scan()).toBe(true);
  expect([ride.stage, doorCalls(app.operator.world)[0].isBleFirst]).toEqual(['driving', false]);
  expect(await deviceStorage.get('bluetoothJson')).toBeNull();
});

it('opens nothing for a customer who has left', async () => {
  const { ride, scan } = await reach('arrived');
  let isHere = true;
  const { findDeviceById } = scripted.lockManager!;
  scripted.lockManager!.findDeviceById = async (address) => {
    isHere = false;
    return findDeviceById(address);
  };
  expect(await scan(() => isHere)).toBe(false);
  expect([isUnlocked(), ride.stage, app.told]).toEqual([false, 'arrived', []]);
});
