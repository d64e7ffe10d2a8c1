import type { Customer } from './customers';
import type { Reservation } from './reservation';
import { MINUTE } from './reservations';
import { stateOf, type World } from './world';

/** What somebody asked of a vehicle's doors, with the flags that were sent. */
export interface DoorCall {
  vehicle: number;
  reservation: number;
  customer: string;
  action: 'lock' | 'unlock' | 'check PIN';
  /** True: the phone has moved the doors itself and only reports it. */
  isBleFirst: boolean;
  time: number;
}

/** The newest first. */
export const doorCalls = stateOf(() => [] as DoorCall[]);

/** Vehicles whose doors are open at this moment. */
export const openVehicles = stateOf(() => new Set<number>());

export function rememberDoors(world: World, ride: Reservation, action: DoorCall['action'], isBleFirst: boolean) {
  const { id, vehicle } = ride;
  const customer = ride.customer.data.personal.firstName;
  doorCalls(world).unshift({ vehicle: vehicle.id, reservation: id, customer, action, isBleFirst, time: world.now() });
  // A phone's report moves nothing: the car has heard it before.
  if (isBleFirst) return;
  if (action === 'unlock') openVehicles(world).add(vehicle.id);
  if (action === 'lock') openVehicles(world).delete(vehicle.id);
}

const TRIES = 3;
const BLOCKED_FOR = 10 * MINUTE;

const wrongPins = stateOf(() => new Map<Customer, { count: number; last: number }>());

/** After some wrong PINs the right one counts for nothing either, for a while. */
export function judgePin(world: World, customer: Customer, pin: unknown): 'right' | 'wrong' | 'often' | 'blocked' {
  const wrong = wrongPins(world).get(customer);
  const count = wrong && world.now() - wrong.last < BLOCKED_FOR ? wrong.count : 0;
  if (count > TRIES) return 'blocked';
  if (pin === customer.pin) {
    wrongPins(world).delete(customer);
    return 'right';
  }
  wrongPins(world).set(customer, { count: count + 1, last: world.now() });
  return count < TRIES ? 'wrong' : 'often';
}
