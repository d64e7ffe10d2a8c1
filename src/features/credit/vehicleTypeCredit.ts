import { CreditRepository } from '../../data';
import { CreditActionTypes, type AppThunk } from '../../store';

/** Loads how much credit the customer has. Without a customer it does nothing; a failure leaves the last figure. */
export const getCreditVehicleTypesForInterval =
  (user: unknown): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!user) return;
    try {
      const creditPerTypes = await CreditRepository.getCreditVehicleTypes();
      dispatch({ type: CreditActionTypes.GET_CREDIT_TYPES, creditPerTypes });
    } catch (error) {
      console.warn('getCreditVehicleTypes ERROR', error);
    }
  };
