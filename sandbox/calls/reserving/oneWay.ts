import { number, refuse, text, type Ask } from '../../call';
import { REFUSED } from '../../refusals';
import type { Reservation } from '../../world/reservation';
import { HOLD, isFree, isOpen, reservationsOf, reserve } from '../../world/reservations';
import { ONE_WAY, type Vehicle } from '../../world/vehicles';

const MOST_EXTENSIONS = 3;

/** Vehicles of this type belong to another operator, and are known by their plates alone. */
const FOREIGN = 6;

/** Holds a vehicle from now on, unless the customer has one already. */
export function hold({ world, customer, body }: Ask, vehicle: Vehicle) {
  const others = reservationsOf(world, customer).filter((one) => isOpen(one) && one.project === ONE_WAY);
  if (others.length) refuse(REFUSED.tooManyRides);
  if (!isFree(world, vehicle)) refuse(REFUSED.vehicleTaken);
  if (vehicle.vType === FOREIGN) {
    if (text(body.LicensePlate) !== vehicle.plate) refuse(REFUSED.notOurCode);
    if (!number(body.latitude) || !number(body.longitude)) refuse(REFUSED.noPosition);
  }
  return reserve(world, { customer, vehicle });
}

/** Gives more time to reach a held vehicle. */
export function extend(reservation: Reservation) {
  if (reservation.stage !== 'held') refuse(REFUSED.alreadyDriving);
  if (reservation.extensions >= MOST_EXTENSIONS) refuse(REFUSED.noMoreTime);
  reservation.heldUntil += HOLD;
  reservation.extensions += 1;
}
