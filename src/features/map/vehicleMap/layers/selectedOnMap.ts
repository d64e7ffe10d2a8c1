import { RideActionTypes as Ride, type AppThunk, type FreeParkingSpot } from '../../../../store';

/** Stores the parking spot that the customer tapped on a map. */
export const setSelectedMarker =
  (selectedMarker: FreeParkingSpot | null): AppThunk =>
  (dispatch) => {
    dispatch({ type: Ride.SET_SELECTED_MARKER, selectedMarker });
  };

/** Stores the name of the tapped zone. */
export const setSelectedPolygon =
  (selectedPolygon: string | null): AppThunk =>
  (dispatch) => {
    dispatch({ type: Ride.SET_SELECTED_POLYGON, selectedPolygon });
  };
