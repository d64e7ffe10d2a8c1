import type { Customer } from './customers';
import { oneWayPrice, roundTripPrice } from './prices';
import { seeded } from './random';
import { registrations } from './registrations';
import type { Reservation, Stage } from './reservation';
import { houses } from './town';
import { fleet, ONE_WAY, ROUND_TRIP } from './vehicles';
import type { Position, World } from './world';

const HOUR = 3600_000;
const DAY = 24 * HOUR;
const RIDES = 24;

const at = ({ latitude, longitude }: Position) => ({ latitude, longitude });

const SEED = 11;

/** Makes up rides, which are the same at each start. */
function rideMaker(world: World, random: () => number) {
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)];
  const { vehicles } = fleet(world);
  const near = houses().slice(0, 4000);

  return (customer: Customer, start: number, stage: Stage): Reservation => {
    const vehicle = pick(vehicles.filter((one) => one.project === (stage === 'booked' || random() < 0.3 ? ROUND_TRIP : ONE_WAY)));
    const isBooked = vehicle.project === ROUND_TRIP;
    const length = isBooked ? (2 + Math.floor(random() * 30)) * HOUR : (6 + Math.floor(random() * 40)) * 60_000;
    const kilometres = Math.round(isBooked ? 20 + random() * 150 : 2 + random() * 12);
    const price = isBooked ? roundTripPrice(vehicle.model, length, kilometres) : oneWayPrice(vehicle.model, length, 0);
    return {
      id: world.nextId(),
      customer,
      vehicle,
      project: vehicle.project,
      stage,
      start,
      end: start + length,
      heldUntil: start,
      extensions: 0,
      from: isBooked ? at(vehicle) : at(pick(near)),
      to: isBooked ? at(vehicle) : at(pick(near)),
      parked: 0,
      kilometres: stage === 'ended' ? kilometres : 0,
      price: stage === 'ended' ? price : 0,
      reviewed: true,
    };
  };
}

const thisHour = ({ now }: World) => Math.floor(now() / HOUR) * HOUR;

/** The first customers' rides of the last year, and their bookings for the coming weeks. */
export function history(world: World): Reservation[] {
  const random = seeded(SEED);
  const ride = rideMaker(world, random);
  const now = thisHour(world);
  return world.customers
    .filter((customer) => !registrations(world).has(customer))
    .flatMap((customer) => [
      ...Array.from({ length: RIDES }, (_, index) =>
        ride(customer, now - Math.round((index + random()) * 14) * DAY - Math.floor(random() * 12) * HOUR - 3 * DAY, index % 9 === 4 ? 'cancelled' : 'ended'),
      ),
      ride(customer, now + 3 * DAY, 'booked'),
      ride(customer, now + 17 * DAY, 'booked'),
    ])
    .sort((a, b) => b.start - a.start);
}

const YEAR = 360 * DAY;

/** Adds this number of rides, spread evenly over the last year. */
export function moreRides(world: World, customer: Customer, count: number) {
  const ride = rideMaker(world, seeded(SEED));
  const newest = thisHour(world) - 3 * DAY;
  return Array.from({ length: count }, (_, index) => ride(customer, newest - (index * YEAR) / count, 'ended'));
}
