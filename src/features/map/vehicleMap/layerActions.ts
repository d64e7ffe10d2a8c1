import { GeneralActionTypes as General, type FreeParkingSpot } from '../../../store';

/** Shows or hides parkings and zones. */
export const setIsParkingAndPolygonsShowen = () => ({ type: General.IS_POLYGON_SHOWN });

/** Opens or closes the legend. Takes whether it is open now, and turns that to the opposite. */
export const togglLegndPopUp = (isShown: boolean) => ({ type: General.TURN_LEGEND_ON, isShown });

export const selectedParkingMarker = (selectedParking: FreeParkingSpot | null) => ({
  type: General.PARKING_MARKER_SELECTED_V2,
  selectedParking,
});
