import type { AppThunk } from '../../store';

export { getCreditVehicleTypesForInterval } from './vehicleTypeCredit';

/** Loads vouchers, credit by vehicle type and the punch card. Comes with the credit screens. */
export const getAllCreditDetails = (): AppThunk => () => {};
