import { MapActionTypes as Map } from '../../store';

/** Asks the map to go to the customer; it clears the request again. */
export const centerMapToCurrentLocation = (isCenter: boolean) => ({ type: Map.CENTER_MAP_TO_CURRENT_LOCATION, isCenter });

/** Forgets whether the car on the card is free at the planned times. */
export const resetsearchA2ASingle = () => ({
  type: Map.NULLFY_RESULT_SEARCH_A2A_SINGLE,
  resultSearchA2ASingle: undefined,
});
