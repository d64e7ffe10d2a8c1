import { RideActionTypes as Ride, type AppThunk, type FreeParkingSpot } from '../../../../store';

/** The parking spot that the customer tapped on a map. */
export const setSelectedMarker =
  (selectedMarker: FreeParkingSpot | null): AppThunk =>
  (dispatch) => {
    dispatch({ type: Ride.SET_SELECTED_MARKER, selectedMarker });
  };

/** What the tapped zone is called. */
export const setSelectedPolygon =
  (selectedPolygon: string | null): AppThunk =>
  (dispatch) => {
    dispatch({ type: Ride.SET_SELECTED_POLYGON, selectedPolygon });
  };
