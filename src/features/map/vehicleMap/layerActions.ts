import { GeneralActionTypes as General, type AppThunk, type FreeParkingSpot } from '../../../store';

/** Shows or hides parkings and zones. */
export const setIsParkingAndPolygonsShowen = () => ({ type: General.IS_POLYGON_SHOWN });

/** Takes whether the legend is open now, and turns that around. */
export const togglLegndPopUp = (isShown: boolean) => ({ type: General.TURN_LEGEND_ON, isShown });

/** Shows or hides the legend of the ride; a shown one takes the place of the map's. */
export const togglLegndPopUpDriving =
  (isShown: boolean): AppThunk =>
  (dispatch) => {
    if (isShown) dispatch(togglLegndPopUp(true));
    dispatch({ type: General.TURN_LEGEND_ON_DRIVING, isShown });
  };

export const selectedParkingMarker = (selectedParking: FreeParkingSpot | null) => ({
  type: General.PARKING_MARKER_SELECTED_V2,
  selectedParking,
});
