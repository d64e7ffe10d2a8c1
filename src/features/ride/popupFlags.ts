import { DrivingActionTypes as Driving, type AppThunk } from '../../store';

/** Shows or hides the question how to find a parking. */
export const toggleNavigateToParking = (payload: boolean) => ({ type: Driving.TOGGLE_NAVIGATE_TO_PARKING, payload });

/** Shows the notice that no parking was found, with the server's reason, or hides it. */
export const setParkingPopUpShow =
  (message?: string | number): AppThunk =>
  (dispatch) => {
    dispatch({ type: Driving.OPEN_PARKING_MESSAE_POP_UP, message });
  };

/** Asks for fuel before a round trip ends. */
export const setLowFuelPopupVisible =
  (payload: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: Driving.SHOW_LOW_FUEL_END_RIDE_POPUP, payload });
  };
