import {
  BleBottomSheetActionTypes as Sheet,
  GeneralActionTypes as General,
  MapActionTypes as Map,
  TripFlowActionTypes as Trip,
  type AppThunk,
} from '../../store';
import { setObstacle } from '../endRide/endRefusals';
import { togglLegndPopUp } from '../map/vehicleMap/layerActions';
import { tells } from './tells';

const asPayload = (payload: unknown) => ({ payload });

/** Actions that once set a single flag each, for popups, sheets and rides. */

export const changeFlowType = tells(Trip.CHANGE_FLOW_TYPE, asPayload);
export const toggleIsInAFlow = tells(Trip.TOGGLE_IS_IN_A_FLOW, asPayload);
export const setDebugState = tells(Trip.SET_DEBUG_STATE, asPayload);
export const updateBleBottomSheet = tells(Sheet.UPDATE_BOTTOM_SHEET, asPayload);
export const setShowA2APopup = tells(Map.SET_SHOW_A2A_POPUP, (showA2ASuccessPopup: boolean) => ({
  showA2ASuccessPopup,
}));

export const closeStopIgnitionPopUp = () => setObstacle('engineOn', false);
export const closeCantEndTripHerePopUp = () => setObstacle('wrongPlace', false);
export const closeOpenTailboxPopUp = () => setObstacle('openTailbox', false);

/** Shows or hides the legend of the ride. When it opens, the map's legend closes. */
export const togglLegndPopUpDriving =
  (isShown: boolean): AppThunk =>
  (dispatch) => {
    if (isShown) dispatch(togglLegndPopUp(true));
    dispatch({ type: General.TURN_LEGEND_ON_DRIVING, isShown });
  };
