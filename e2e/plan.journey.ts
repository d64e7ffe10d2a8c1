import { texts } from '../sandbox/texts';
import { isOpen, reservationsOf, reserve } from '../sandbox/world/reservations';
import { fleet } from '../sandbox/world/vehicles';
import { arriveAt, openRoute, openTown } from './phone';
import { addAnHour, press } from './steps';

const HOUR = 3_600_000;
/** The number of a station with round-trip cars near the customer. */
const STATION = 433;
const words = texts.en;

const town = openTown();

/** The customer's new bookings in the operator's records. */
const booked = (before: number[] = []) => {
  const { world } = town.operator;
  return reservationsOf(world, town.people.maya).filter((one) => isOpen(one) && !before.includes(one.id));
};

it('leads from a search to a booked car, whose times can change until it is cancelled', async () => {
  const page = await town.phone({ customer: town.people.maya });
  await arriveAt(page, 'main');
  const before = booked().map(({ id }) => id);
  await page.getByRole('tab', { name: words.bottom_navigation_hourly_rent }).click();
  await page.getByRole('button', { name: `${words.plan_my_trip_hours}, More` }).click();
  await press(page, words.plan_my_trip_a2a_main_button);
  await page
    .getByTestId(/^offer/)
    .first()
    .click();
  await press(page, words.reserve_button);
  await press(page, words.pre_booking_lets_go);
  await arriveAt(page, 'iamHereA2A');
  const [trip] = booked(before);
  expect((trip.end! - trip.start) / HOUR).toBe(2.5);

  // The map beneath takes taps, and no card of the search is left on it.
  // A booking that starts within minutes may still be moving to its own page.
  await page.waitForTimeout(2000);
  await openRoute(page, 'main');
  await arriveAt(page, 'main');
  await page.getByTestId('a2B 1156').click();
  await page.getByRole('button', { name: words.reserve_button }).waitFor();

  await openRoute(page, 'bookedRideInfo', { reservationId: trip.id });
  await addAnHour(page);
  expect((trip.end! - trip.start) / HOUR).toBe(3.5);

  await press(page, words.a2a_booked_ride_edit_reserv_btn);
  // The link opens the sheet. Its own button has the same text.
  await page.getByRole('button', { name: words.a2a_booked_ride_cancel_reserv_btn }).first().click();
  await page.getByText(words.a2a_edit_reserv_bottomsheet_cancel_description).waitFor();
  await press(page, words.a2a_edit_reserv_bottomsheet_cancel_btn_confirm);
  await arriveAt(page, 'myRidesTabs');
  expect(booked(before)).toEqual([]);
});

it('offers other times for a car that comes back late, and books just those', async () => {
  const { world } = town.operator;
  const page = await town.phone({ customer: town.people.maya, isStill: true });
  await arriveAt(page, 'main');
  const before = booked().map(({ id }) => id);
  const station = page.getByTestId(`a2A ${STATION}`);
  await station.click();
  const check = page.getByRole('button', { name: words.check_availability });
  await check.waitFor();
  // A card opens again after it was closed.
  await page.mouse.click(60, 160);
  await check.waitFor({ state: 'detached' });
  await station.click();
  const vehicle = fleet(world).vehicles.find((one) => one.station === STATION)!;
  reserve(world, { customer: town.people.dan, vehicle, start: world.now() - HOUR, end: world.now() + 0.75 * HOUR });

  await press(page, words.check_availability);
  await press(page, words.reserve_button);
  await press(page, words.pre_booking_lets_go);
  await arriveAt(page, 'main');
  const [trip] = booked(before);
  expect(trip.vehicle).toBe(vehicle);
  expect(trip.start).toBeGreaterThan(world.now() + 0.7 * HOUR);
  // The card closes, which offered the car.
  await page.getByRole('button', { name: words.reserve_button }).waitFor({ state: 'detached' });
});
