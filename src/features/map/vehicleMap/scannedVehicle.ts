import {
  MapActionTypes,
  ReservedCarActionTypes,
  RideActionTypes as Ride,
  type AppThunk,
  type Coordinates,
  type VehicleDetails,
} from '../../../store';

const POPUP_DELAY = 1000;
const LICENSE_DOES_NOT_FIT = 4052;

/** Stores the place of a scanned or found vehicle. The map moves there, and then clears it. */
export const setScannedVehicleCoords = (scannedVehicleCoords: Coordinates | null = null) => ({
  type: Ride.SET_SCANNED_VEHICLE_COORDS,
  scannedVehicleCoords,
});

/** Whether the card shows a vehicle whose code was scanned. */
export const setIsScannedVehicle = (isScannedVehicle: boolean) => ({
  type: Ride.SET_IS_SCANNED_VEHICLE,
  isScannedVehicle,
});

/** Goes on from the card of a scanned vehicle: to the confirmation, or to what its code said is in the way. */
export const beforeYouReserveNavigation =
  (car: VehicleDetails): AppThunk =>
  (dispatch, getState) => {
    const { isVehicleAvalible, isLicenseFit } = getState().ReserveVehicleWithQrReducer;
    if (isVehicleAvalible && isLicenseFit) {
      dispatch({ type: MapActionTypes.OPEN_A2B_RESERVER_CAR_POPUP, car });
      return;
    }
    const popup = isVehicleAvalible
      ? {
          type: ReservedCarActionTypes.LICENSE_TYPE_POPUP_ERROR,
          licenseTypePopupErrorVisble: true,
          licenseErrorNumber: LICENSE_DOES_NOT_FIT,
        }
      : { type: Ride.SHOW_HIDE_NOT_AVAILABLE_POPUP_QR_FLOW, show: true };
    setTimeout(() => dispatch(popup), POPUP_DELAY);
  };
