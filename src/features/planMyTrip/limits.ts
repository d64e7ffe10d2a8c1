import type { BookingWindow } from '../../core/clock';
import { MapActionTypes, type AppThunk } from '../../store';

/** How long and how far ahead a round trip may be booked; a limit that is missing keeps its default. */
export interface RoundTripLimits {
  maxDuration?: number;
  minDuration?: number;
  upToDateInAdvance?: BookingWindow;
}

export const saveA2AConsts =
  (constsA2A: RoundTripLimits | ''): AppThunk =>
  (dispatch) => {
    dispatch({ type: MapActionTypes.A2A_CONSTS, constsA2A });
  };
