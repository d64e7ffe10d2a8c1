import type { Customer } from './customers';
import type { Reservation } from './reservation';
import { MINUTE } from './reservations';
import { stateOf, type World } from './world';

/** A command for a vehicle's doors, with the flags that were sent. */
export interface DoorCall {
  vehicle: number;
  reservation: number;
  customer: string;
  action: 'lock' | 'unlock' | 'check PIN';
  /** Whether the phone has moved the doors itself, and only reports this. */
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
  // A report moves nothing, since the car has had the command already.
  if (isBleFirst) return;
  if (action === 'unlock') openVehicles(world).add(vehicle.id);
  if (action === 'lock') openVehicles(world).delete(vehicle.id);
}

const TRIES = 3;
const BLOCKED_FOR = 10 * MINUTE;

const wrongPins = stateOf(() => new Map<Customer, { count: number; last: number }>());

/** Compares a PIN. After several wrong ones, the right one is refused too for a while. */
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
