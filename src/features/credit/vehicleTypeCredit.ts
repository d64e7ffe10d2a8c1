import { callServer, CreditRepository } from '../../data';
import { CreditActionTypes, type AppThunk } from '../../store';

/** Loads how much credit the customer has. A failure leaves the last figure. */
export const getCreditVehicleTypes = (): AppThunk<Promise<unknown>> =>
  callServer(CreditRepository.getCreditVehicleTypes, {
    succeeded: (creditPerTypes) => ({ type: CreditActionTypes.GET_CREDIT_TYPES, creditPerTypes }),
    refusals: 'untold',
  });

/** Loads the credit again while a customer is signed in. */
export const getCreditVehicleTypesForInterval =
  (user: unknown): AppThunk<Promise<unknown>> =>
  async (dispatch) =>
    user && dispatch(getCreditVehicleTypes());
