import type { Customer } from './customers';
import { history } from './history';
import { cents, EXTENSION_PRICE, oneWayPrice, roundTripPrice } from './prices';
import type { Reservation, Stage } from './reservation';
import { metresBetween } from './town';
import { fleet, mayEndAt, ONE_WAY, ROUND_TRIP, type Vehicle } from './vehicles';
import { stateOf, type Position, type World } from './world';

export const MINUTE = 60_000;
export const HOLD = 15 * MINUTE;
const DAY = 24 * 60 * MINUTE;
/** A booked car is ready for its customer this long before the booking begins. */
const READY_BEFORE = 30 * MINUTE;
const OVER: Stage[] = ['ended', 'cancelled'];
const UNDER_WAY: Stage[] = ['arrived', 'checked', 'driving', 'stopOver'];

export const reservations = stateOf((world) => ({ list: history(world) }));

export const isOpen = ({ stage }: Reservation) => !OVER.includes(stage);
export const isUnderWay = ({ stage }: Reservation) => UNDER_WAY.includes(stage);

/** Whether the ride is running or about to begin, so that the app opens its screens. */
export const isLive = ({ now }: World, reservation: Reservation) =>
  isOpen(reservation) && (reservation.stage !== 'booked' || reservation.start - READY_BEFORE <= now());

/** The time at which a reservation ends when its customer hasn't come. */
const givenUpAt = ({ stage, heldUntil, end }: Reservation) => ({ held: heldUntil, booked: end })[stage as string];

/** All reservations, without those whose customer never came. */
export function allReservations(world: World) {
  const { list } = reservations(world);
  for (const one of list) {
    const time = givenUpAt(one);
    if (time && time <= world.now()) Object.assign(one, { stage: 'cancelled', end: time });
  }
  return list;
}

export const reservationsOf = (world: World, customer: Customer) =>
  allReservations(world).filter((one) => one.customer === customer);

export const reservationById = (world: World, customer: Customer, id: unknown) =>
  reservationsOf(world, customer).find((one) => one.id === Number(id));

/** Whether a reservation is in the way of a wished time. A customer who is late still has the car. */
const overlaps = (one: Reservation, start: number, end: number) =>
  one.start < end && (isUnderWay(one) || (one.end ?? Infinity) > start);

/** Whether the vehicle is free now, or during the given time. */
export const isFree = (world: World, vehicle: Vehicle, start = world.now(), end = start + 1, except?: Reservation) =>
  !allReservations(world).some(
    (one) => one.vehicle === vehicle && one !== except && isOpen(one) && overlaps(one, start, end),
  );

export interface Wish {
  customer: Customer;
  vehicle: Vehicle;
  start?: number;
  end?: number;
}

export function reserve(world: World, { customer, vehicle, start = world.now(), end }: Wish): Reservation {
  const { latitude, longitude, project } = vehicle;
  const reservation: Reservation = {
    id: world.nextId(),
    customer,
    vehicle,
    project,
    stage: project === ONE_WAY ? 'held' : 'booked',
    start,
    end,
    heldUntil: world.now() + HOLD,
    extensions: 0,
    from: { latitude, longitude },
    parked: 0,
    kilometres: 0,
    price: 0,
  };
  reservations(world).list.unshift(reservation);
  return reservation;
}

function endStop(world: World, reservation: Reservation) {
  if (reservation.parkedSince) reservation.parked += world.now() - reservation.parkedSince;
  reservation.parkedSince = undefined;
}

export function drive(world: World, reservation: Reservation) {
  endStop(world, reservation);
  reservation.stage = 'driving';
  reservation.paidSince ??= world.now();
}

export function stopOver(world: World, reservation: Reservation) {
  reservation.stage = 'stopOver';
  reservation.parkedSince ??= world.now();
}

/** The price of a booked car for its time. */
export const plannedPrice = ({ model }: Vehicle, start: number, end: number, dayPrice?: number, kilometres = 0) =>
  dayPrice ? dayPrice * Math.ceil((end - start) / DAY) : roundTripPrice(model, end - start, kilometres);

export function priceOf(world: World, { project, vehicle, start, end, ...ride }: Reservation) {
  const extensions = ride.extensions * EXTENSION_PRICE + (ride.waiver ?? 0);
  if (project === ROUND_TRIP) {
    return plannedPrice(vehicle, start, end ?? world.now(), ride.rental, ride.kilometres) + extensions;
  }
  const parked = ride.parked + (ride.parkedSince ? world.now() - ride.parkedSince : 0);
  const time = world.now() - (ride.paidSince ?? world.now());
  return oneWayPrice(vehicle.model, time - parked, parked) + extensions;
}

const AT_STATION = 150;

/**
 * Whether a ride may end where its vehicle stands: a round trip where it began, a one-way ride anywhere in the
 * vehicle's zone.
 */
export const mayEndHere = ({ project, vehicle, from }: Reservation) =>
  project === ROUND_TRIP ? metresBetween(vehicle, from) < AT_STATION : mayEndAt(vehicle.vType, vehicle);

export function end(world: World, reservation: Reservation) {
  const { latitude, longitude } = reservation.vehicle;
  endStop(world, reservation);
  reservation.price = priceOf(world, reservation);
  reservation.fromCredit = Math.min(reservation.customer.credit, reservation.price);
  reservation.customer.credit = cents(reservation.customer.credit - reservation.fromCredit);
  Object.assign(reservation, { stage: 'ended', end: world.now(), to: { latitude, longitude } });
}

/** Moves the customer, and the vehicles that are being driven. */
export function move(world: World, position: Position) {
  for (const one of allReservations(world)) {
    if (one.stage !== 'driving') continue;
    const way = metresBetween(one.vehicle, position) / 1000;
    one.kilometres += way;
    one.vehicle.fuel = Math.max(1, one.vehicle.fuel - (way / one.vehicle.model.range) * 100);
    Object.assign(one.vehicle, position, { parking: undefined });
  }
  world.position = position;
}

export const freeVehicles = (world: World) => fleet(world).vehicles.filter((one) => isFree(world, one));
