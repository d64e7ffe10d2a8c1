import { startOperator } from '../../sandbox/server';
import { texts } from '../../sandbox/texts';
import { people } from '../../sandbox/world/customers';
import { openVehicles } from '../../sandbox/world/doors';
import { drive, reserve } from '../../sandbox/world/reservations';
import { vehicleById } from '../../sandbox/world/vehicles';
import type { System } from './below';
import { Phone } from './phone';

const CAR = 1156;
const words = texts.en;

/** Plays a customer with a running ride, who opens the app, locks the car and ends the ride. */
export async function ride(system: System, code: string) {
  const operator = await startOperator();
  const { world } = operator;
  const { maya: customer } = people(world);
  const trip = reserve(world, { customer, vehicle: vehicleById(world, CAR)! });
  drive(world, trip);
  const phone = new Phone(system, code, operator, customer);
  await phone.arriveAt('drivingA2B');
  if (system === 'android') await goBack(phone);

  await phone.press(words.driving_bottom_btn_actions_v2);
  await phone.press(words.driving_lock_car);
  await phone.until(() => phone.texts.includes(words.ble_bottom_sheet_success_doors_lock));
  if (openVehicles(world).has(CAR)) throw new Error('The car is still open');
  await phone.press('Close');
  await phone.press(words.driving_bottom_btn_stop);
  await phone.press(words.driving_end_ride);
  await phone.arriveAt('endRideA2BCars');
  await phone.press(words.a2b_end_ride_main_btn);
  await phone.arriveAt('rateTheTrip');
  if (trip.stage !== 'ended') throw new Error(`The ride is rated, and ${trip.stage}`);
}

/**
 * Android's back button leads from the ride to the map, and back from a page. On the map it asks before it closes the
 * app.
 */
async function goBack(phone: Phone) {
  phone.goBack();
  await phone.arriveAt('main');
  phone.open({ name: 'settings' });
  await phone.arriveAt('settings');
  phone.goBack();
  await phone.arriveAt('main');
  phone.goBack();
  await phone.press(words.exit_popup_decline);
  phone.open({ name: 'drivingA2B' });
  await phone.arriveAt('drivingA2B');
}
