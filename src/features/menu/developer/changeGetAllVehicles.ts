import { DbActionTypes, GeneralActionTypes, type AppThunk, type RootState } from '../../../store';

/** Until the next start the map loads its vehicles the other way. */
export const changeGetAllVehicles =
  (settings: RootState['admin']['settings'], getAllVehicles: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.GET_CARS_FROM_SERVER_SUCCESS_v2, vehicles: [], points: [] });
    dispatch({ type: DbActionTypes.CHANGE_GET_ALL_VEHICLES, payload: { ...settings, getAllVehicles } });
  };
