import { createCipheriv } from 'node:crypto';
import { flag, number, refuse, text, type Calls } from '../call';
import { REFUSED } from '../refusals';
import { rememberDoors } from '../world/doors';
import { lockOf } from '../world/locks';
import { allReservations, drive, isOpen } from '../world/reservations';
import { vehicleById, type Vehicle } from '../world/vehicles';
import { stateOf, type World } from '../world/world';
import { ownUnderWay } from './records/own';

const EBIKE = 5;

/** The reasons why phones couldn't move a lock. */
export const lockReasons = stateOf(() => [] as { vehicle: number; reservation?: number; reason: string }[]);

/** The keys for the lock of an e-bike, enciphered. */
function lockPayload({ settings }: World, vehicle: Vehicle) {
  const { key, iv } = settings.ebikePayload;
  const cipher = createCipheriv('aes-128-cbc', key, iv);
  return cipher.update(JSON.stringify(lockOf(vehicle)), 'utf8', 'base64') + cipher.final('base64');
}

export const calls: Calls = {
  /**
   * For an e-bike, the keys of its lock, which only the customer with the reservation gets. For other vehicles, a word.
   */
  'GET /Reservations/GetReservationStatus': ({ world, customer, query }) => {
    const vehicle = vehicleById(world, query.VehicleID) ?? refuse(REFUSED.notOurCode);
    const reservation = allReservations(world).find((one) => one.vehicle === vehicle && isOpen(one));
    if (vehicle.vType !== EBIKE) return reservation ? 'Reserved' : 'Free';
    return reservation?.customer === customer ? lockPayload(world, vehicle) : refuse(REFUSED.notYours);
  },

  /** The phone has moved the lock itself. When it is open, the ride begins or goes on. */
  'POST /Reservations/:id/:project/UpdateStatus': (ask) => {
    const { world, query } = ask;
    const ride = ownUnderWay(ask);
    const isLocked = flag(query.isLocked);
    rememberDoors(world, ride, isLocked ? 'lock' : 'unlock', true);
    if (!isLocked) drive(world, ride);
    return true;
  },

  'POST /Reservations/UpdateReservationStatus': ({ world, customer, query }) => {
    const reservation = number(query.reservationID) || undefined;
    lockReasons(world).unshift({ vehicle: number(query.vehicleID), reservation, reason: text(query.reason) });
    return !!customer;
  },
};
