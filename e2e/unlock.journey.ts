import type { Route } from 'playwright-core';

import { texts } from '../sandbox/texts';
import { photos } from '../sandbox/world/photos';
import { move, reserve } from '../sandbox/world/reservations';
import { hasUnit } from '../sandbox/world/units';
import { fleet, ONE_WAY } from '../sandbox/world/vehicles';
import { arriveAt, openTown } from './phone';
import { pressIn } from './steps';

const words = texts.en;

const town = openTown();

it('leads from the reserved car to the open door, past a place, a PIN and a line that are wrong', async () => {
  const { world } = town.operator;
  const customer = town.people.maya;
  // Digits that appear nowhere else.
  customer.pin = '8046';
  // A car without a Bluetooth unit, whose record would hold the PIN.
  const vehicle = fleet(world).vehicles.find((one) => one.vType === 1 && one.project === ONE_WAY && !hasUnit(one))!;
  const ride = reserve(world, { customer, vehicle });
  const page = await town.phone({ customer });
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  const press = pressIn(page, words);

  await arriveAt(page, 'iamHereA2B');
  await press('asset_card_left_button_a2b');
  await page.getByText(words.error_customMessage_4106).waitFor();
  expect(ride.stage).toBe('held');

  move(world, { latitude: vehicle.latitude, longitude: vehicle.longitude });
  await press('asset_card_left_button_a2b');
  await arriveAt(page, 'damageReport');

  await press('damage_report_v2_add_new_damage');
  await page.getByRole('button', { name: 'Take the picture' }).click();
  await press('take_a_selfie_use_photo');
  await page.getByRole('textbox').fill('A dent');
  const cutAfter = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route('**/Damage/CreateV2', cutAfter, { times: 1 });
  await press('damage_description_save');
  await page.getByText('No internet connection', { exact: true }).waitFor();
  expect(await page.getByRole('textbox').inputValue()).toBe('A dent');
  // The button drops a press right after another.
  await page.waitForTimeout(300);
  await press('damage_description_save');
  await arriveAt(page, 'damageReport');
  await page.getByText(words.damage_report_v2_pending).waitFor();
  expect(photos(world)).toHaveLength(1);

  // The page opens again after the app was closed there.
  await page.reload();
  await arriveAt(page, 'damageReport');
  await press('damage_repoert_report_btn');
  await arriveAt(page, 'unlockVehiclePinCode');
  const pin = page.getByLabel(words.unlock_vehicle_scree_title);
  await pin.fill('0000');
  await page.getByText(words.unlock_vehicle_scree_error).waitFor();
  await pin.fill(customer.pin);
  await arriveAt(page, 'drivingA2B');
  await page.getByText(words.ble_bottom_sheet_success_doors_unlock).waitFor();
  expect(ride.stage).toBe('driving');

  const kept = await page.evaluate(() => JSON.stringify(localStorage) + location.href);
  expect([kept, ...said].some((text) => text.includes(customer.pin))).toBe(false);
});
