import type { Popup } from '../../components/popups/popupTable';
import { displayVehicleNotAvailablePopup, showHideSubmitQrCodePopup } from './scanFlags';

/** Why a code that was read leads nowhere. The scanner goes on once the popup is answered. */
export const scanPopups: Record<string, Popup> = {
  notAvailable: {
    isOpen: ({ unlockVehicle }) => unlockVehicle.displayAvailablePopup,
    title: 'not_available_popup_title',
    description: 'not_available_popup_description',
    approveText: 'not_available_popup_approve',
    onApprove: () => displayVehicleNotAvailablePopup(false),
    onDecline: () => displayVehicleNotAvailablePopup(false),
  },
  notOurs: {
    isOpen: ({ unlockVehicle }) => unlockVehicle.displaySubmitQrPopup,
    title: 'title_qr_code_popup',
    description: 'description_qr_code_popup',
    approveText: 'approve_qr_code_popup',
    onApprove: () => showHideSubmitQrCodePopup(false),
    onDecline: () => showHideSubmitQrCodePopup(false),
  },
};
