import { texts } from '../sandbox/texts';
import { conditions } from '../sandbox/world/conditions';
import { openVehicles } from '../sandbox/world/doors';
import { lockCalls } from '../sandbox/world/locks';
import { freeVehicles, move, reservationsOf } from '../sandbox/world/reservations';
import { nearest } from '../sandbox/world/town';
import { showToCamera } from '../scripts/film';
import { arriveAt, openTown } from './phone';
import { pressIn } from './steps';

const words = texts.en;
const EBIKE = 5;

const town = openTown();

it('leads from the code on an e-bike to its rating, and moves its lock by Bluetooth', async () => {
  const { world } = town.operator;
  const customer = town.people.maya;
  const bike = nearest(
    freeVehicles(world).filter(({ vType }) => vType === EBIKE),
    world.position,
  )!;
  move(world, bike);
  conditions(world).scratchCard = 'none';
  const page = await town.phone({ customer });
  const press = pressIn(page, words);
  const code = `tavro://RESERVATION?v=${bike.id}`;
  const ride = () => reservationsOf(world, customer).find(({ vehicle }) => vehicle === bike);

  await arriveAt(page, 'main');
  await page.getByRole('button', { name: 'Scan a vehicle' }).click();
  await arriveAt(page, 'reserveVehicleWithQr');
  showToCamera(code);
  await arriveAt(page, 'main');
  showToCamera();
  await press('reserve_button');
  await press('reservation_a2b_popup_notice_approve_v2');
  await arriveAt(page, 'iamHereEbike');
  await press('asset_card_left_button_micro');
  await arriveAt(page, 'unlockVehicle');
  expect(ride()?.stage).toBe('arrived');
  // The app drives on as soon as the lock is open, and tells the operator meanwhile.
  const report = page.waitForResponse(/isLocked=false/);
  showToCamera(code);
  await arriveAt(page, 'drivingEbike');
  await report;
  expect([ride()?.stage, openVehicles(world).has(bike.id)]).toEqual(['driving', true]);

  await press('driving_bottom_btn_stop');
  await press('driving_end_ride');
  await arriveAt(page, 'endRideEbike');
  await press('end_trip_slider_text');
  await arriveAt(page, 'takePhotoMM');
  expect(openVehicles(world).has(bike.id)).toBe(false);
  await page.getByRole('button', { name: 'Take the picture' }).click();
  await press('submit_to_end_trip_mm');
  await arriveAt(page, 'rateTheTrip');
  expect([ride()?.stage, lockCalls(world).map(({ command }) => command)]).toEqual(['ended', ['lockUp', 'unlock']]);
});
