import type { Popup } from '../../components/popups/popupTable';
import { pictures } from '../../icons/popupPictures';
import { Actions } from '../../navigation/service';
import { resetMenu } from '../../navigation/service/resetMenu';
import { openBlutoothFailurePopup, takeAnotherEbikePopup } from '../bikeLock/ebikePopups';
import { displayVehicleNotAvailablePopup, displayVehicleTakenPopup, showHideSubmitQrCodePopup } from './scanFlags';

type Popups = Record<string, Popup>;

const takeAnother: Popup['onApprove'] = () => (dispatch) => {
  dispatch(takeAnotherEbikePopup(false));
  dispatch(resetMenu());
};

const takenWords = {
  title: 'not_available_popup_title',
  description: 'not_available_popup_description',
  approveText: 'not_available_popup_approve',
} as const;

/** Why a reserved vehicle can't be opened. The scanner goes on once the popup is answered. */
export const unlockPopups: Popups = {
  notAvailable: {
    isOpen: ({ unlockVehicle }) => unlockVehicle.displayAvailablePopup,
    ...takenWords,
    onApprove: () => displayVehicleNotAvailablePopup(false),
    onDecline: () => displayVehicleNotAvailablePopup(false),
  },
  notOurs: {
    isOpen: ({ unlockVehicle }) => unlockVehicle.displaySubmitQrPopup,
    title: 'title_qr_code_popup',
    description: 'description_qr_code_popup',
    approveText: 'approve_qr_code_popup',
    picture: pictures.unknownCode,
    onApprove: () => showHideSubmitQrCodePopup(false),
    onDecline: () => showHideSubmitQrCodePopup(false),
  },
  noBluetooth: {
    isOpen: ({ unlockVehicle }) => unlockVehicle.showBleFailPopUp,
    title: 'ble_connection_err_title',
    description: 'ble_connection_err_description',
    approveText: 'ble_connection_err_button',
    onApprove: () => openBlutoothFailurePopup(false),
    onDecline: () => openBlutoothFailurePopup(false),
  },
  anotherEbike: {
    isOpen: ({ unlockVehicle }) => unlockVehicle.showChangeEbikePopUp,
    title: 'get_another_ebike_title',
    description: 'get_another_ebike_description',
    approveText: 'reservation_canceled_btl_action_button',
    ignoresBackground: true,
    onApprove: takeAnother,
    onDecline: takeAnother,
  },
};

/** Why a scanned code leads to no vehicle that could be reserved. */
export const reservePopups: Popups = {
  notOurs: {
    isOpen: ({ ReserveVehicleWithQrReducer }) => ReserveVehicleWithQrReducer.displaySubmitQrPopup,
    title: 'not_tavro_vehicle_title',
    description: 'not_tavro_vehicle_description',
    approveText: 'not_tavro_vehicle_approve',
    declineText: 'not_tavro_vehicle_decline',
    isApprovedByBackground: true,
    onApprove: () => showHideSubmitQrCodePopup(false),
    onDecline: () => (dispatch) => {
      dispatch(showHideSubmitQrCodePopup(false));
      dispatch(resetMenu());
    },
  },
};

/** A vehicle that was scanned, and is taken by now. Lies over any screen. */
export const vehicleTaken: Popup<unknown> = {
  isOpen: ({ ReserveVehicleWithQrReducer }) => ReserveVehicleWithQrReducer.displayAvailablePopup,
  ...takenWords,
  declineText: (_, text) => (Actions.currentScene() === 'main' ? '' : text('not_available_popup_decline')),
  isApprovedByBackground: true,
  onApprove: () => displayVehicleTakenPopup(false),
  onDecline: () => (dispatch) => {
    dispatch(displayVehicleTakenPopup(false));
    dispatch(resetMenu());
  },
};
