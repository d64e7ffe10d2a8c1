import type { ReservationDetails } from '../../../data';

/** The fuel and the gearbox of a vehicle, as a text. Small vehicles have no gearbox. */
export const driveOf = (vehicle: ReservationDetails['carDetails'] | undefined) =>
  [vehicle?.fuelTypeDescription, vehicle?.transmissionTypeDescription].filter(Boolean).join(' · ');
