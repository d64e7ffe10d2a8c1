import { PROJECT_TYPE_A2B } from '../../data';
import {
  UpdateDriverLicenseActionTypes as License,
  UpgradePricePlanActionTypes as Upgrade,
  type AppThunk,
} from '../../store';

/** Shows or hides the popup that asks for a new driving licence. */
export const setShowUpdateDriverLicensePopup = (show: boolean) => ({ type: License.SET_SHOW_UDL_POPUP, show });

/** Keeps the selection of the map over an upgrade of the price plan. */
export const saveSelectedMarkerObject = (): AppThunk => (dispatch, getState) => {
  const { v2showResultMapReducer, mainReducer } = getState();
  dispatch({
    type: Upgrade.SAVE_SELECTED_MARKER_OBJECT,
    selectedMarkerObject: {
      selectedMarker: v2showResultMapReducer.selectedMarker ?? null,
      projectType: PROJECT_TYPE_A2B,
      selectedRegion: mainReducer.selectedRegion,
    },
  });
};
