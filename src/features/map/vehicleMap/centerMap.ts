import { MapActionTypes as Map } from '../../../store';

/** Asks the map to move to the customer. The map then takes the request back. */
export const centerMapToCurrentLocation = (isCenter: boolean) => ({
  type: Map.CENTER_MAP_TO_CURRENT_LOCATION,
  isCenter,
});
