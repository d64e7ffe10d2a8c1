import { reviews } from '../sandbox/calls/afterRide';
import { texts } from '../sandbox/texts';
import { conditions } from '../sandbox/world/conditions';
import { move, reserve } from '../sandbox/world/reservations';
import { hasUnit } from '../sandbox/world/units';
import { fleet, ROUND_TRIP } from '../sandbox/world/vehicles';
import { arriveAt, openTown } from './phone';
import { addAnHour, closeDoorsSheet, press } from './steps';

const HOUR = 3_600_000;
const words = texts.en;

const town = openTown();

it('leads from a first booking that is due through a garage, more time and little fuel to the rating', async () => {
  const { world } = town.operator;
  const customer = town.people.maya;
  const vehicle = fleet(world).vehicles.find((one) => hasUnit(one) && one.project === ROUND_TRIP)!;
  vehicle.fuel = 12;
  conditions(world).firstTrip = true;
  const trip = reserve(world, { customer, vehicle, start: world.now(), end: world.now() + 2 * HOUR });
  const page = await town.phone({ customer });

  await arriveAt(page, 'fTRTutorial');
  for (const name of ['Next', 'Next', 'Next', words.ftr_last_slide_button]) {
    await press(page, name);
    // The button drops a press right after another.
    await page.waitForTimeout(400);
  }
  await arriveAt(page, 'main');
  await page.getByText(words.header_pending).click();
  await arriveAt(page, 'iamHereA2A');
  move(world, { latitude: vehicle.latitude, longitude: vehicle.longitude });
  await press(page, words.asset_card_left_button_a2a);
  await arriveAt(page, 'damageReport');
  await press(page, words.damage_repoert_report_btn);
  await arriveAt(page, 'unlockVehiclePinCode');
  await page.getByLabel(words.unlock_vehicle_scree_title).fill(customer.pin);
  await arriveAt(page, 'drivingA2A');
  await closeDoorsSheet(page, words.ble_bottom_sheet_success_doors_unlock);
  expect(trip.stage).toBe('driving');

  await town.cutNetwork(true);
  await press(page, words.offline_popup_main_button);
  await arriveAt(page, 'OfflineScreen');
  await press(page, words.oflline_lock_doors);
  await closeDoorsSheet(page, words.ble_bottom_sheet_success_doors_lock);
  await page.reload();
  await arriveAt(page, 'OfflineScreen');
  await town.cutNetwork(false);
  await arriveAt(page, 'drivingA2A');

  await press(page, words.header_edit);
  await arriveAt(page, 'bookedRideInfo');
  await addAnHour(page);
  // Times are chosen by the quarter of an hour.
  expect((trip.end! - trip.start) / HOUR).toBeGreaterThan(2.8);
  await press(page, 'Back');
  await arriveAt(page, 'drivingA2A');

  await press(page, words.driving_bottom_btn_stop);
  await press(page, words.low_fuel_end_ride_popup_main_button);
  await press(page, words.driving_bottom_btn_stop);
  await press(page, words.low_fuel_end_ride_popup_secondary_button);
  await arriveAt(page, 'endRideA2ACars');
  await page.getByText(words.low_fuel_end_ride_popup_title).waitFor({ state: 'detached' });
  await press(page, words.a2a_end_ride_main_btn);
  await arriveAt(page, 'rateTheTrip');
  expect(trip.stage).toBe('ended');
  await page.getByRole('radio', { name: words.rate_ride_good, exact: true }).click();
  await press(page, words.rate_ride_experience_done);
  await arriveAt(page, 'main');
  expect(reviews(world)).toHaveLength(1);
});
