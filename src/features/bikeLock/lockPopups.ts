import type { Popup } from '../../components/popups/popupTable';
import { pictures } from '../../icons/popupPictures';
import { Actions } from '../../navigation/service';
import { setCantEndWhileRidingPopup, setLockIssuePopup } from './ebikeLock';

/** The popups that tell why the lock keeps an e-bike's ride from ending. */
export const lockPopups: Record<string, Popup> = {
  lockIssue: {
    isOpen: ({ drivingReducerV2 }) => drivingReducerV2.showLockIssuePopup,
    title: 'end_ride_ble_error_title',
    description: 'end_ride_ble_error_description',
    approveText: 'end_ride_ble_error_approve_bt',
    ignoresBackground: true,
    // The photo shows how the e-bike was left.
    onApprove: () => (dispatch) => {
      dispatch(setLockIssuePopup(false));
      Actions.takePhotoMM();
    },
    onDecline: () => setLockIssuePopup(false),
  },
  moving: {
    isOpen: ({ drivingReducerV2 }) => drivingReducerV2.showCantEndWhileRidingPopup,
    title: 'motion_detected_title',
    description: 'motion_detected_description',
    approveText: 'motion_detected_approve_bt',
    picture: pictures.wrongPlace,
    onApprove: () => setCantEndWhileRidingPopup(false),
    onDecline: () => setCantEndWhileRidingPopup(false),
  },
};
