/**
 * Kinds of vehicles, by the number that the operator's server gives them (`vType`). 7 to 9 are taken, too: by mopeds that
 * open by their code.
 */
export const VehicleType = {
  car: 1,
  moped: 2,
  kickScooter: 3,
  bicycle: 4,
  ebike: 5,
  /** Kick scooters of another maker, known by their number plate. */
  wind: 6,
} as const;

/** A table by `vType`. One that lacks a kind doesn't compile. */
export type ByVehicleType<Value> = Record<(typeof VehicleType)[keyof typeof VehicleType], Value> &
  Record<number, Value>;

/** Projects: the round trip, which is booked ahead, and the one-way trip. */
export const A2A_FLOW_ID = 1;
export const A2B_FLOW_ID = 5;

export const RegionId = {
  ostrel: 3,
  quenza: 4,
  varnholt: 6,
  kelvrau: 7,
  lunde: 8,
  dorvia: 101,
  quarvel: 200,
} as const;

/** The status of a customer whose account is closed. */
export const CLOSED_ACCOUNT = 5;
