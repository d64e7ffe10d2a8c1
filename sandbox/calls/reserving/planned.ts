import { number, refuse, text, type Ask } from '../../call';
import { REFUSED } from '../../refusals';
import { isOtherwiseOffered, rentalFor } from '../../world/offers';
import type { Reservation } from '../../world/reservation';
import { isFree, isUnderWay, plannedPrice, reserve } from '../../world/reservations';
import type { Vehicle } from '../../world/vehicles';
import { checkRental, checkTrip } from './times';

/** Books a car for the wished time, as a rental if it was offered as one. */
export function book({ world, customer, body }: Ask, vehicle: Vehicle) {
  const wish = { car: vehicle.id, start: world.time(body.start), end: world.time(body.end) };
  const rental = rentalFor(world, wish)?.dayPrice;
  (rental ? checkRental : checkTrip)(world, wish);
  // Phones send the last round-trip search along with a rental too.
  if (!rental && isOtherwiseOffered(world, number(body.searchID), wish)) refuse(REFUSED.datesTaken);
  if (!isFree(world, vehicle, wish.start, wish.end)) refuse(REFUSED.vehicleTaken);
  if (plannedPrice(vehicle, wish.start, wish.end, rental) > customer.cardBears) refuse(REFUSED.noDeposit);
  return Object.assign(reserve(world, { customer, vehicle, start: wish.start, end: wish.end }), { rental });
}

/** Changes the times of a booking. Those that aren't sent stay. */
export function change({ world, body, customer }: Ask, reservation: Reservation) {
  const { vehicle, rental } = reservation;
  const start = text(body.start) ? world.time(body.start) : reservation.start;
  const end = text(body.end) ? world.time(body.end) : (reservation.end ?? NaN);
  (rental ? checkRental : checkTrip)(world, { start, end }, isUnderWay(reservation));
  if (!isFree(world, vehicle, start, end, reservation)) refuse(REFUSED.datesTaken);
  if (plannedPrice(vehicle, start, end, rental) > customer.cardBears) refuse(REFUSED.noDepositForMore);
  Object.assign(reservation, { start, end });
}
