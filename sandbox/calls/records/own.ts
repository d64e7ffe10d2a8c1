import { number, refuse, type Ask } from '../../call';
import { REFUSED } from '../../refusals';
import { isOpen, isUnderWay, reservationById } from '../../world/reservations';

/** The customer's own reservation. Without an id it is the one in the path. */
export const own = ({ world, customer, params }: Ask, id: unknown = params.id) =>
  reservationById(world, customer, id) ?? refuse(REFUSED.notYours);

/** Like `own`, for a reservation that isn't over. When a call names a vehicle, it must be the right one. */
export function ownOpen(ask: Ask, car?: { id: unknown }, reservation?: unknown) {
  const found = own(ask, reservation);
  if (!isOpen(found)) refuse(REFUSED.over);
  if (car && number(car.id) !== found.vehicle.id) refuse(REFUSED.otherVehicle);
  return found;
}

/** Like `ownOpen`, for a customer who has reached the vehicle. */
export function ownUnderWay(ask: Ask, car?: { id: unknown }) {
  const reservation = ownOpen(ask, car);
  return isUnderWay(reservation) ? reservation : refuse(REFUSED.notStarted);
}
