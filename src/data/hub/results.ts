import { RadarActionTypes as Radar, type AppThunk } from '../../store';
import { RadarApi } from '../api/radarApi';

/** The server has found a car, though somebody else may have taken it since. */
export const radarCarIsFound =
  (text: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { RadarSearchResultId, VehicleId } = JSON.parse(JSON.parse(text).Payload);
    try {
      const isFree = (await RadarApi.checkIfStillAvailable(RadarSearchResultId)) === true;
      if (isFree) dispatch({ type: Radar.SET_RADAR_FOUND_CAR, carId: VehicleId });
      else dispatch({ type: Radar.SET_CAR_IS_NO_LONGER_VAILD });
    } catch (error) {
      console.warn('Whether the found car is still free is not known', error);
    }
  };

/** The search has run out of time without a car. */
export const radarIsEnded =
  (_text: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: Radar.CANCEL_RADAR });
    dispatch({ type: Radar.SET_RADAR_IS_ENDED });
  };
