import { callServer, ReservationRepository } from '../../data';
import type { AppThunk, VehicleDetails } from '../../store';
import { checkRefusals } from './refusals';

interface Search {
  vehicleId?: number;
  [field: string]: unknown;
}

/** Asks the server whether this customer may reserve. When not, it tells the customer why. */
export const checkCreate =
  (wish: VehicleDetails | Search, isWanted?: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (!getState().db.user?.personal?.customerToken) return true;
    const wished = callServer(() => ReservationRepository.checkBeforeCreate(wish), {
      refusals: checkRefusals,
      isWanted,
    });
    return !!(await dispatch(wished));
  };
