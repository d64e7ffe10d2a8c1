import { texts } from '../sandbox/texts';
import { move, reservationsOf } from '../sandbox/world/reservations';
import { vehicleById } from '../sandbox/world/vehicles';
import { showToCamera } from '../scripts/film';
import { arriveAt, openTown } from './phone';
import { press } from './steps';

/** The number of a scooter that stands alone. */
const SCOOTER = 1290;
const words = texts.en;

const town = openTown();

it('leads from the pin of a scooter to the open scooter', async () => {
  const { world } = town.operator;
  const customer = town.people.maya;
  const { latitude, longitude, plate } = vehicleById(world, SCOOTER)!;
  move(world, { latitude: latitude + 0.0004, longitude });
  const page = await town.phone({ customer });

  await arriveAt(page, 'main');
  await page.getByRole('button', { name: `Scooter, ${plate}` }).click();
  await press(page, words.reserve_button);
  await press(page, words.reservation_a2b_popup_notice_approve_v2);
  await arriveAt(page, 'iamHereScooter');
  await press(page, words.asset_card_left_button_micro);
  await arriveAt(page, 'unlockVehicle');
  showToCamera(`tavro://RESERVATION?v=${SCOOTER}`);
  await arriveAt(page, 'drivingScooter');
  expect(reservationsOf(world, customer).find(({ vehicle }) => vehicle.id === SCOOTER)?.stage).toBe('driving');
});
