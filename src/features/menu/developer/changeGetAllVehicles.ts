import { DbActionTypes, GeneralActionTypes, type AppThunk, type RootState } from '../../../store';

/** Switches, until the next start, between the two ways in which the map loads its vehicles. */
export const changeGetAllVehicles =
  (settings: RootState['admin']['settings'], getAllVehicles: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.GET_CARS_FROM_SERVER_SUCCESS_v2, vehicles: [], points: [] });
    dispatch({ type: DbActionTypes.CHANGE_GET_ALL_VEHICLES, payload: { ...settings, getAllVehicles } });
  };
