import type { Customer } from './customers';
import type { ROUND_TRIP, ONE_WAY, Vehicle } from './vehicles';
import type { Position } from './world';

/** The stages of a reservation in their order. A round trip begins as booked, a one-way ride as held. */
export type Stage = 'booked' | 'held' | 'arrived' | 'checked' | 'driving' | 'stopOver' | 'ended' | 'cancelled';

export interface Reservation {
  id: number;
  customer: Customer;
  vehicle: Vehicle;
  project: typeof ROUND_TRIP | typeof ONE_WAY;
  stage: Stage;
  /** A one-way ride has no end before it is over. */
  start: number;
  end?: number;
  /** The time until which a one-way vehicle is held for its customer. */
  heldUntil: number;
  extensions: number;
  from: Position;
  to?: Position;
  /** The time since which the customer pays, and the beginning of the present break. */
  paidSince?: number;
  parkedSince?: number;
  parked: number;
  kilometres: number;
  price: number;
  /** The part of the price that was paid with the customer's credit. */
  fromCredit?: number;
  waiver?: number;
  /** The price for a day, when the car is rented by the day. */
  rental?: number;
  reviewed?: boolean;
}
