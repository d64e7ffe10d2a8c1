import type { Refusals } from '../../data';
import { RideActionTypes as Ride } from '../../store';

export const showHideSubmitQrCodePopup = (show: boolean) => ({ type: Ride.SHOW_HIDE_SUBMIT_ERROR_POPUP_V2, show });
export const displayVehicleNotAvailablePopup = (show: boolean) => ({ type: Ride.SHOW_HIDE_NOT_AVAILABLE_POPUP, show });
export const showHideLoader = (show: boolean) => ({ type: Ride.SHOW_HIDE_LOADER_MM, show });

/** What the server has against a code that the camera read. */
export const scanRefusals: Refusals = {
  4344: { show: showHideSubmitQrCodePopup(true) },
  4354: { show: displayVehicleNotAvailablePopup(true) },
};
