import { AddressRepository } from '../../data';
import { ReservedCarActionTypes as Reserved, type AppThunk, type Coordinates } from '../../store';

interface Place {
  lat: number;
  lng: number;
}

/** Draws no way on the arrival map, such as that to an earlier vehicle. */
export const forgetDirections = () => ({ type: Reserved.GET_DIRECTIONS_SUCCESS, payload: null as Coordinates[] | null });

/** Finds the way on foot; until it is there, and without one, the map shows the last. */
export const getDirections =
  (from: Place, to: Place): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Reserved.GET_DIRECTIONS });
    try {
      dispatch({ type: Reserved.GET_DIRECTIONS_SUCCESS, payload: await AddressRepository.getDirections(from, to) });
    } catch (error) {
      dispatch({ type: Reserved.GET_DIRECTIONS_FAIL, message: (error as Error | undefined)?.message });
    }
  };
