import { ReservationRepository } from '../../../data';
import type { AppThunk, VehicleDetails } from '../../../store';
import { answerRefusal, checkRefusals } from './refusals';

interface Search {
  vehicleId: number;
  [field: string]: unknown;
}

/** Asks the server whether this customer may reserve; when not, the reason has been told. */
export const checkCreate =
  (wish: VehicleDetails | Search): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!getState().db.user?.personal?.customerToken) return true;
    try {
      await ReservationRepository.checkBeforeCreate(wish);
      return true;
    } catch (error) {
      await dispatch(answerRefusal(checkRefusals, error));
      return false;
    }
  };
