import type { FastifyInstance } from 'fastify';
import { flag, record } from './call';
import { reviews } from './calls/afterRide';
import { lockReasons } from './calls/ebikes';
import { conditions, type Conditions } from './world/conditions';
import { doorCalls, openVehicles } from './world/doors';
import { moreRides } from './world/history';
import { photos } from './world/photos';
import { allReservations, isLive, MINUTE, reservations, reservationsOf } from './world/reservations';
import { lastSignedIn } from './world/tokens';
import type { World } from './world/world';

type Change = Partial<Record<keyof Conditions, unknown>> & {
  /** For how many seconds held vehicles are still held. */
  holdSeconds?: number;
  /** The fuel of the vehicles under way, from 0 to 100. */
  fuel?: number;
};

const SECOND = 1000;

function changeRides(world: World, { holdSeconds, fuel, scratchCard, ...flags }: Change) {
  const state = conditions(world);
  for (const [name, value] of Object.entries(flags)) if (name in state) Object.assign(state, { [name]: flag(value) });
  if (scratchCard) state.scratchCard = scratchCard as Conditions['scratchCard'];
  for (const one of allReservations(world).filter((ride) => isLive(world, ride))) {
    if (holdSeconds !== undefined && one.stage === 'held') one.heldUntil = world.now() + Number(holdSeconds) * SECOND;
    if (fuel !== undefined) one.vehicle.fuel = Number(fuel);
  }
}

/** What the switches show: the running rides, and what phones have sent about them. */
const report = (world: World) => ({
  ...conditions(world),
  rides: allReservations(world)
    .filter((one) => isLive(world, one))
    .map(({ id, project, stage, vehicle, customer }) => ({
      id,
      project,
      stage,
      vehicle: vehicle.id,
      isOpen: openVehicles(world).has(vehicle.id),
      customer: customer.data.personal.firstName,
    })),
  doors: doorCalls(world),
  photos: photos(world).map(({ bytes, ...photo }) => ({ ...photo, size: bytes.length })),
  reviews: reviews(world),
  lockReasons: lockReasons(world),
});

/** Moves the customer's next booking so that it begins soon. Its length stays. */
function startBooking(world: World, minutes: number) {
  const { customer } = lastSignedIn(world);
  const [next] = reservationsOf(world, customer)
    .filter((one) => one.stage === 'booked' && !isLive(world, one))
    .sort((a, b) => a.start - b.start);
  if (!next) return {};
  const start = world.now() + minutes * MINUTE;
  Object.assign(next, { start, end: start + (next.end ?? start) - next.start });
  return { id: next.id, start: world.date(next.start), end: world.date(next.end) };
}

export function addRideSwitches(app: FastifyInstance, current: () => World) {
  app.get('/sandbox/ride', () => report(current()));
  app.post('/sandbox/bookings', ({ body }) => startBooking(current(), Number(record(body).minutes ?? 0)));
  app.post('/sandbox/history', ({ body }) => {
    const world = current();
    const { customer } = lastSignedIn(world);
    reservations(world).list.push(...moreRides(world, customer, Number(record(body).rides ?? 2000)));
    return { rides: reservationsOf(world, customer).length };
  });
  app.post('/sandbox/ride', ({ body }) => {
    changeRides(current(), record(body));
    return report(current());
  });
}
