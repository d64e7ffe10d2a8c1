import { RideActionTypes as Ride, type AppThunk, type StoreAction } from '../../store';

const SOON = 1000;

/**
 * Shows or hides a popup. It comes up when the loader before it has closed, unless the customer has left the page. It
 * hides at once.
 */
const popup =
  (flag: (show: boolean) => StoreAction) =>
  (show: boolean, isWanted = () => true): AppThunk =>
  (dispatch) => {
    if (!show) dispatch(flag(false));
    else setTimeout(() => isWanted() && dispatch(flag(true)), SOON);
  };

export const openBlutoothFailurePopup = popup((showBleFailPopUp) => ({
  type: Ride.TURN_ON_OFF_BLE_FAIL_POPUP,
  showBleFailPopUp,
}));

export const takeAnotherEbikePopup = popup((showChangeEbikePopUp) => ({
  type: Ride.TURN_ON_OFF_CHANGE_EBIKE_POPUP,
  showChangeEbikePopUp,
}));
