import type { ReservationDetails } from '../../../data';

/** What a vehicle is driven by. Small ones have no gears to tell of. */
export const driveOf = (vehicle: ReservationDetails['carDetails'] | undefined) =>
  [vehicle?.fuelTypeDescription, vehicle?.transmissionTypeDescription].filter(Boolean).join(' · ');
