import type { Page } from 'playwright-core';

import { texts } from '../sandbox/texts';
import { doorCalls, openVehicles } from '../sandbox/world/doors';
import { move, reserve } from '../sandbox/world/reservations';
import { bluetooth, hasUnit } from '../sandbox/world/units';
import { fleet, ONE_WAY } from '../sandbox/world/vehicles';
import { arriveAt, openRoute, openTown } from './phone';
import { closeDoorsSheet, press } from './steps';

const words = texts.en;
type Key = keyof typeof words;

const town = openTown();

/** Puts the customer beside a reserved car with a Bluetooth unit, whose doors are locked. */
async function beside() {
  const { world } = town.operator;
  const customer = town.people.maya;
  const vehicle = fleet(world).vehicles.find((one) => hasUnit(one) && one.project === ONE_WAY)!;
  const ride = Object.assign(reserve(world, { customer, vehicle }), { stage: 'checked' });
  move(world, { latitude: vehicle.latitude, longitude: vehicle.longitude });
  const page = await town.phone({ customer });
  await arriveAt(page, 'drivingA2B');
  return { world, customer, ride, page, isOpen: () => openVehicles(world).has(vehicle.id) };
}

const read = (page: Page, outcome: Key) => closeDoorsSheet(page, words[outcome]);

async function enterPin(page: Page, pin: string) {
  await page.getByLabel(words.unlock_vehicle_scree_title).fill(pin);
  await read(page, 'ble_bottom_sheet_success_doors_unlock');
}

it('opens and locks a car by its own unit, and through the server when it is too far away', async () => {
  const { world, customer, ride, page, isOpen } = await beside();
  const lock = async () => {
    await press(page, words.driving_bottom_btn_actions_v2);
    await press(page, words.driving_lock_car);
    await read(page, 'ble_bottom_sheet_success_doors_lock');
  };
  await openRoute(page, 'unlockVehiclePinCode');
  await enterPin(page, customer.pin);
  expect([isOpen(), ride.stage]).toEqual([true, 'driving']);
  await lock();
  expect(isOpen()).toBe(false);

  await press(page, words.driving_bottom_btn_stop);
  await press(page, words.driving_stop_over);
  await arriveAt(page, 'stopOver');
  await press(page, words.stop_over_v2_important_note_resume_button);
  await enterPin(page, customer.pin);
  await arriveAt(page, 'drivingA2B');
  bluetooth(world).reach = 'out';
  await lock();
  expect(doorCalls(world).map(({ action, isBleFirst }) => [action, isBleFirst])).toEqual([
    ['lock', false],
    ['unlock', true],
    ['lock', true],
    ['unlock', true],
  ]);
});

it('goes on in a garage without a network, even when the app is closed there', async () => {
  const { customer, page, isOpen } = await beside();
  await openRoute(page, 'unlockVehiclePinCode');
  await enterPin(page, customer.pin);
  await town.cutNetwork(true);
  await press(page, words.offline_popup_main_button);
  await arriveAt(page, 'OfflineScreen');
  await press(page, words.oflline_lock_doors);
  await read(page, 'ble_bottom_sheet_success_doors_lock');
  expect(isOpen()).toBe(false);

  await page.reload();
  await arriveAt(page, 'OfflineScreen');
  await press(page, words.oflline_unlock_doors);
  await read(page, 'ble_bottom_sheet_success_doors_unlock');
  expect(isOpen()).toBe(true);

  const reported = page.waitForRequest('**/Kopa');
  await town.cutNetwork(false);
  expect((await reported).postData()).toMatch(/lockDoorON_receive_success.*unlockDoorON_receive_success/);
  await arriveAt(page, 'drivingA2B');
});
