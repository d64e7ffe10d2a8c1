import type { Page } from 'playwright-core';

import { reviews } from '../sandbox/calls/afterRide';
import { texts } from '../sandbox/texts';
import { conditions } from '../sandbox/world/conditions';
import { drive, reserve } from '../sandbox/world/reservations';
import { vehicleById } from '../sandbox/world/vehicles';
import { arriveAt, openTown } from './phone';
import { closeDoorsSheet, press } from './steps';

const CAR = 1156;
const words = texts.en;

const town = openTown();

/** Opens the app of a customer whose ride is running. */
async function startRide() {
  const { world } = town.operator;
  const customer = town.people.maya;
  const ride = reserve(world, { customer, vehicle: vehicleById(world, CAR)! });
  drive(world, ride);
  conditions(world).scratchCard = 'prize';
  const page = await town.phone({ customer });
  await arriveAt(page, 'drivingA2B');
  return { page, ride };
}

async function goToEnd(page: Page) {
  await press(page, words.driving_bottom_btn_stop);
  await press(page, words.driving_end_ride);
  await arriveAt(page, 'endRideA2BCars');
}

it('leads from a running ride over a stop to its end, a prize, the rating and the map', async () => {
  const { page, ride } = await startRide();
  const { world } = town.operator;
  await press(page, words.driving_bottom_btn_actions_v2);
  await press(page, words.driving_lock_car);
  await closeDoorsSheet(page, words.ble_bottom_sheet_success_doors_lock);
  await press(page, words.driving_bottom_btn_stop);
  await press(page, words.driving_stop_over);
  await arriveAt(page, 'stopOver');
  await page.reload();
  await arriveAt(page, 'stopOver');
  expect(ride.stage).toBe('stopOver');

  await press(page, words.stop_over_v2_important_note_resume_button);
  await arriveAt(page, 'unlockVehiclePinCode');
  await page.getByLabel(words.unlock_vehicle_scree_title).fill(ride.customer.pin);
  await arriveAt(page, 'drivingA2B');
  await closeDoorsSheet(page, words.ble_bottom_sheet_success_doors_unlock);
  expect(ride.stage).toBe('driving');

  await goToEnd(page);
  conditions(world).engineOn = true;
  await press(page, words.a2b_end_ride_main_btn);
  await press(page, words.turn_off_car_to_end_trip_approve);
  expect(ride.stage).toBe('driving');
  conditions(world).engineOn = false;
  await press(page, words.a2b_end_ride_main_btn);
  await arriveAt(page, 'scratchCard');
  expect(ride.stage).toBe('ended');

  await press(page, words.scratch_card_button);
  await page.getByText(words.scratch_card_result_title).waitFor();
  await page.getByText(words.scratch_card_result_not_now).click();
  await arriveAt(page, 'rateTheTrip');
  await page.getByRole('radio', { name: words.rate_ride_good, exact: true }).click();
  await page.getByRole('textbox').fill('Lovely');
  await press(page, words.rate_ride_experience_done);
  await arriveAt(page, 'main');
  expect(reviews(world)).toEqual([expect.objectContaining({ rate: 4, description: 'Lovely' })]);
});

it('says no more of an end than it knows, and goes on once the ride turns out to be over', async () => {
  const { page, ride } = await startRide();
  await goToEnd(page);
  await page.route('**/EndReservation', async (route) => {
    await route.fetch();
    await route.abort();
  });
  await press(page, words.a2b_end_ride_main_btn);
  await page.getByText('Please connect and try again.').first().waitFor();
  expect([ride.stage, await page.evaluate(() => location.hash)]).toEqual(['ended', '#/endRideA2BCars']);
  await arriveAt(page, 'scratchCard');
});
