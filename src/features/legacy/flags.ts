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

/** What popups, sheets and rides were once told one flag at a time. */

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

/** Shows or hides the legend of the ride; a shown one takes the place of the map's. */
export const togglLegndPopUpDriving =
  (isShown: boolean): AppThunk =>
  (dispatch) => {
    if (isShown) dispatch(togglLegndPopUp(true));
    dispatch({ type: General.TURN_LEGEND_ON_DRIVING, isShown });
  };
