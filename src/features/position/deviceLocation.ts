import { GeneralActionTypes, UserLocationActionTypes, type AppThunk } from '../../store';
import { LocationManager } from './locationManager';
import { setPositionHeaders } from './positionHeaders';

/** Asks whether the app may know the position. If not, the map offers the system's settings. */
export const getDeviceLocation = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: GeneralActionTypes.GET_DEVICE_LOCATION });
  const isAllowed = await LocationManager.mayLocate().catch(() => false);
  const { GET_DEVICE_LOCATION_SUCCESS, GET_DEVICE_LOCATION_ERROR } = GeneralActionTypes;
  dispatch({ type: isAllowed ? GET_DEVICE_LOCATION_SUCCESS : GET_DEVICE_LOCATION_ERROR });
};

export const userChangeLocation =
  (latitude: number, longitude: number): AppThunk =>
  (dispatch) => {
    setPositionHeaders({ latitude, longitude });
    dispatch({ type: UserLocationActionTypes.USER_LOCATION_CHANGE, payload: { lat: latitude, lng: longitude } });
  };
