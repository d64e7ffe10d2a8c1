import { refuse, text, type Ask } from '../../call';
import { REFUSED } from '../../refusals';
import { isFree, reserve, type Reservation } from '../../world/reservations';
import type { Vehicle } from '../../world/vehicles';

/** Books a round-trip car for the wished time. */
export function book({ world, customer, body }: Ask, vehicle: Vehicle) {
  const [start, end] = [world.time(body.start), world.time(body.end)];
  if (!(end > start)) refuse(REFUSED.badDates);
  if (!isFree(world, vehicle, start, end)) refuse(REFUSED.vehicleTaken);
  return reserve(world, { customer, vehicle, start, end });
}

/** New times for a booking; those that aren't sent stay. */
export function change({ world, body }: Ask, reservation: Reservation) {
  const start = text(body.start) ? world.time(body.start) : reservation.start;
  const end = text(body.end) ? world.time(body.end) : (reservation.end ?? NaN);
  if (!(end > start)) refuse(REFUSED.badDates);
  if (!isFree(world, reservation.vehicle, start, end, reservation)) refuse(REFUSED.datesTaken);
  Object.assign(reservation, { start, end });
}
