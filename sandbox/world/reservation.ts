import type { Customer } from './customers';
import type { ROUND_TRIP, ONE_WAY, Vehicle } from './vehicles';
import type { Position } from './world';

/** The road of a reservation. A round trip begins as booked, a one-way ride as held. */
export type Stage = 'booked' | 'held' | 'arrived' | 'checked' | 'driving' | 'stopOver' | 'ended' | 'cancelled';

export interface Reservation {
  id: number;
  customer: Customer;
  vehicle: Vehicle;
  project: typeof ROUND_TRIP | typeof ONE_WAY;
  stage: Stage;
  /** A one-way ride has no end before it ended. */
  start: number;
  end?: number;
  /** Until when a one-way vehicle waits for its customer. */
  heldUntil: number;
  extensions: number;
  from: Position;
  to?: Position;
  /** Since when the customer pays, and since when the present stop lasts. */
  paidSince?: number;
  parkedSince?: number;
  parked: number;
  kilometres: number;
  price: number;
  /** That much of the price was paid with the customer's credit. */
  fromCredit?: number;
  waiver?: number;
  /** What a day costs, when the car is rented by the day. */
  rental?: number;
  reviewed?: boolean;
}
