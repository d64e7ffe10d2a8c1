import { RideActionTypes as Ride } from '../actionTypes';
import type { Coordinates, ReservationDetails, ScannedVehicleInfo } from '../records';
import { copy, done, from, payload, slice } from '../slice';

/** The changes that follow a vehicle code, both when it unlocks a vehicle and when it reserves one. */
const codeChanges = {
  [Ride.SHOW_HIDE_SUBMIT_ERROR_POPUP_V2]: { ...done, displaySubmitQrPopup: from('show') },
  [Ride.SHOW_QR_ERROR_MESSAGE]: { ...done, qrErrorMessage: from('error') },
  [Ride.CONFIRM_MM_RESERVATION_SUCCESS_V2]: { reservation: payload },
  [Ride.SHOW_HIDE_LOADER_MM]: { isLoading: from('show') },
};

const codeState = {
  isLoading: false,
  displaySubmitQrPopup: false,
  getInfo: null as unknown,
  qrCodeScanTime: null as unknown,
  qrErrorMessage: null as string | null,
  reservation: null as ReservationDetails | null,
  displayAvailablePopup: false,
};

/** Serves the store keys `unlockVehicle` and `UnlockVehicleReducer`. */
export const unlockVehicle = slice(
  {
    ...codeState,
    pinCodeLoading: false,
    pinCodeError: false,
    pinCode: '',
    tryToUnLockEbike: false,
    isEbike: false,
    vehicleInfo: null as ScannedVehicleInfo | null,
    /** The e-bike's Bluetooth object, deciphered. */
    bluetoothJson: null as string | null,
    justScanned: false,
    justTyped: false,
    fromQrFlow: false,
    showBleFailPopUp: false,
    showChangeEbikePopUp: false,
  },
  {
    ...codeChanges,
    [Ride.SUBMIT_CODE_SUCCESS_V2]: { isEbike: from('isEbike'), vehicleInfo: from('response') },
    [Ride.PIN_CODE_VALIDATION]: { pinCodeLoading: true },
    [Ride.PIN_CODE_VALIDATION_SUCCESS]: { pinCodeError: false, pinCodeLoading: false, pinCode: '' },
    [Ride.PIN_CODE_VALIDATION_FAIL]: { pinCodeError: true, pinCode: '' },
    [Ride.PIN_CODE_VALIDATION_FAIL_LOADER]: { pinCodeLoading: false },
    [Ride.ON_CHANGE_PINCODE]: { pinCodeError: false, ...copy('pinCode') },
    [Ride.RESET_PINCODE_ERROR]: { pinCodeError: false },
    [Ride.SHOW_HIDE_NOT_AVAILABLE_POPUP]: { displayAvailablePopup: from('show') },
    [Ride.SET_TRY_TO_UNLOCK_EBIKE]: copy('tryToUnLockEbike'),
    [Ride.SAVE_BLUETOOTH_DATA]: { bluetoothJson: payload, ...copy('fromQrFlow') },
    [Ride.SEND_LOCK_STATUS]: { isLoading: true },
    [Ride.SEND_LOCK_STATUS_SUCCESS]: done,
    [Ride.SEND_LOCK_STATUS_ERROR]: done,
    [Ride.JUST_SCANNED]: copy('justScanned'),
    [Ride.JUST_TYPED]: copy('justTyped'),
    [Ride.TURN_ON_OFF_BLE_FAIL_POPUP]: copy('showBleFailPopUp'),
    [Ride.SET_FROM_QR_FLOW]: copy('fromQrFlow'),
    [Ride.TURN_ON_OFF_CHANGE_EBIKE_POPUP]: copy('showChangeEbikePopUp'),
  },
);

export const ReserveVehicleWithQrReducer = slice(
  {
    ...codeState,
    scannedVehicleCoords: null as Coordinates | null,
    isScannedVehicle: false,
    isVehicleAvalible: false,
    isLicenseFit: false,
    isRegistrationFit: false,
    /** The scanner is to start over. */
    nullifyScan: false,
  },
  {
    ...codeChanges,
    [Ride.SUBMIT_CODE_SUCCESS_V2]: { getInfo: payload, ...copy('qrCodeScanTime') },
    [Ride.SHOW_HIDE_LOADER_QR_FLOW]: { isLoading: from('show') },
    [Ride.SET_SCANNED_VEHICLE_COORDS]: copy('scannedVehicleCoords'),
    [Ride.SET_IS_SCANNED_VEHICLE]: copy('isScannedVehicle'),
    [Ride.SHOW_HIDE_NOT_AVAILABLE_POPUP_QR_FLOW]: { displayAvailablePopup: from('show') },
    [Ride.SHOW_QR_ERROR_MESSAGE_QR_FLOW]: { qrErrorMessage: from('error') },
    [Ride.SAVE_FIELDS_TO_CHECK_BEFORE_CREATE]: copy('isVehicleAvalible', 'isLicenseFit', 'isRegistrationFit'),
    [Ride.NULLIFY_SCAN_FLAG]: copy('nullifyScan'),
  },
);
