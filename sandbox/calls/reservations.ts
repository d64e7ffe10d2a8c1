import { flag, number, refuse, text, type Ask, type Calls } from '../call';
import { REFUSED } from '../refusals';
import type { Reservation } from '../world/reservation';
import { allReservations, isLive, isOpen, priceOf, reservationsOf } from '../world/reservations';
import { metresBetween } from '../world/town';
import { ROUND_TRIP, vehicleById } from '../world/vehicles';
import { own, ownOpen } from './records/own';
import { fullRecord, liveState, summary } from './records/reservation';
import { extend, hold } from './reserving/oneWay';
import { book, change } from './reserving/planned';

/** Refuses customers who may not reserve, or not this kind of trip. */
function checkCustomer({ customer }: Ask, project: number) {
  const { accountDetails, personal } = customer.data;
  if (customer.hasOldLicence) refuse(REFUSED.licenceOver);
  // Invited drivers need no card, since another customer pays for them.
  if (accountDetails && !accountDetails.creditCardList.some((card) => card.isActive)) refuse(REFUSED.noCard);
  if (project === ROUND_TRIP && personal.limitedRate) refuse(REFUSED.otherPlan);
}

function wishedVehicle(ask: Ask, id: unknown) {
  const vehicle = vehicleById(ask.world, id) ?? refuse(REFUSED.vehicleTaken);
  checkCustomer(ask, vehicle.project);
  return vehicle;
}

const IN_RANGE = 700;

export const calls: Calls = {
  'GET /Reservations/GetState': (ask) =>
    reservationsOf(ask.world, ask.customer)
      .filter((one) => isLive(ask.world, one))
      .map((one) => liveState(ask, one)),

  'GET /Reservations/:id/:project/Get': (ask) => fullRecord(ask, own(ask)),

  'GET /Reservations/GetAllReservations': (ask) => {
    const { world, customer, query } = ask;
    const [from, to] = [world.time(query.startdate), world.time(query.enddate)];
    const size = number(query.count) || 15;
    const first = ((number(query.page) || 1) - 1) * size;
    const isPast = flag(query.isPast);
    return reservationsOf(world, customer)
      .filter((one) => isOpen(one) !== isPast)
      .filter((one) => (isOpen(one) || !(one.start < from)) && !(one.start > to))
      .sort((a, b) => (isPast ? b.start - a.start : a.start - b.start))
      .slice(first, first + size)
      .map((one) => summary(ask, one));
  },

  'GET /Reservations/NextReservation': ({ world, query }) => {
    const after = query.RequestDate ? world.time(query.RequestDate) : world.now();
    const next = allReservations(world)
      .filter((one) => one.vehicle.id === number(query.CarID) && isOpen(one) && one.start > after)
      .sort((a, b) => a.start - b.start)[0];
    return next ? { startDate: world.date(next.start) } : undefined;
  },

  /** Before a search for round trips no vehicle is chosen yet. */
  'POST /Reservations/CheckCreateReservation': (ask) => {
    if (text(ask.body.vehicleId)) wishedVehicle(ask, ask.body.vehicleId);
    else checkCustomer(ask, ROUND_TRIP);
    return true;
  },

  'PUT /Reservations/Create': (ask) => {
    const vehicle = wishedVehicle(ask, ask.body.carID);
    const reservation = vehicle.project === ROUND_TRIP ? book(ask, vehicle) : hold(ask, vehicle);
    return { reservationID: reservation.id, totalCalculated: priceOf(ask.world, reservation) };
  },

  'POST /Reservations/Calculate': ({ world, body }) => {
    const vehicle = vehicleById(world, body.carID) ?? refuse(REFUSED.vehicleTaken);
    const [start, until] = [world.time(body.start), world.time(body.end)];
    return priceOf(world, {
      vehicle,
      project: vehicle.project,
      start,
      end: until,
      extensions: 0,
      kilometres: 0,
    } as Reservation);
  },

  /** Changes the times of a booking. Without times it gives more time to reach a held vehicle. */
  'POST /Reservations/:id/:project/Update': (ask) => {
    const { body, query } = ask;
    const reservation = ownOpen(ask, { id: query.carId });
    if (text(body.start) || text(body.end)) change(ask, reservation);
    else extend(reservation);
    return true;
  },

  'DELETE /Reservations/:id/:project/Cancelv2': (ask) => {
    const reservation = own(ask);
    if (reservation.stage === 'driving' || reservation.stage === 'stopOver') refuse(REFUSED.alreadyDriving);
    if (reservation.stage === 'ended') refuse(REFUSED.over);
    if (isOpen(reservation)) Object.assign(reservation, { stage: 'cancelled', end: ask.world.now() });
    return true;
  },

  'GET /Reservations/:id/:project/IsInRange': (ask) => {
    const distance = Math.round(metresBetween(ask.world.position, own(ask).vehicle));
    return { clientInCarRange: distance <= IN_RANGE, distance };
  },
};
