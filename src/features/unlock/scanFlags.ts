import { translation } from '../../core/texts';
import type { Refusals } from '../../data';
import { RideActionTypes as Ride } from '../../store';

export const showHideSubmitQrCodePopup = (show: boolean) => ({ type: Ride.SHOW_HIDE_SUBMIT_ERROR_POPUP_V2, show });
export const displayVehicleNotAvailablePopup = (show: boolean) => ({ type: Ride.SHOW_HIDE_NOT_AVAILABLE_POPUP, show });
export const showHideLoader = (show: boolean) => ({ type: Ride.SHOW_HIDE_LOADER_MM, show });
export const showErrorMessage = (error: string | null) => ({ type: Ride.SHOW_QR_ERROR_MESSAGE, error });

/** The popup about a vehicle that somebody else has taken lies over any screen: it comes up on the map too. */
export const displayVehicleTakenPopup = (show: boolean) => ({ type: Ride.SHOW_HIDE_NOT_AVAILABLE_POPUP_QR_FLOW, show });

const NOT_OURS = 4344;
export const TAKEN = 4354;

/** What the server may have against a code: one that was read to open a vehicle, to find one, or that was typed. */
export const codeRefusals = {
  unlocking: {
    [NOT_OURS]: { show: showHideSubmitQrCodePopup(true) },
    [TAKEN]: { show: displayVehicleNotAvailablePopup(true) },
  },
  reserving: {
    [NOT_OURS]: { show: showHideSubmitQrCodePopup(true) },
    [TAKEN]: { show: displayVehicleTakenPopup(true) },
  },
  typed: { [NOT_OURS]: ({ dispatch }) => dispatch(showErrorMessage(translation('qr_scan_mm_error'))) },
} satisfies Record<string, Refusals>;
