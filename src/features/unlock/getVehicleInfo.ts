import type { AppThunk } from '../../store';

/** Starts the reservation of a vehicle whose code was scanned or linked. Comes with the scanner. */
export const getVehicleInfo =
  (_code: string, _isFromLink?: boolean): AppThunk =>
  () => {};
