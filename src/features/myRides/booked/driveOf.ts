import type { ReservationDetails } from '../../../data';

/** Fuel and gearbox of a vehicle. Small vehicles have no gearbox to name. */
export const driveOf = (vehicle: ReservationDetails['carDetails'] | undefined) =>
  [vehicle?.fuelTypeDescription, vehicle?.transmissionTypeDescription].filter(Boolean).join(' · ');
