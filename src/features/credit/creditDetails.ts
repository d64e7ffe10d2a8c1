import type { AppThunk } from '../../store';
import { getCreditVehicleTypesForInterval } from './vehicleTypeCredit';

/** Loads what the customer has to drive on. Vouchers and the punch card come with the credit screens. */
export const getAllCreditDetails = (): AppThunk => (dispatch, getState) => {
  dispatch(getCreditVehicleTypesForInterval(getState().db.user));
};
