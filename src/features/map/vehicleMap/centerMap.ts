import { MapActionTypes as Map } from '../../../store';

/** Asks the map to go to the customer; it clears the request again. */
export const centerMapToCurrentLocation = (isCenter: boolean) => ({
  type: Map.CENTER_MAP_TO_CURRENT_LOCATION,
  isCenter,
});
