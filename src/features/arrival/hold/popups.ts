import type { Popup } from '../../../components/popups/popupTable';
import { heldVehicle, pictures } from '../../../icons/popupPictures';
import { reset } from '../../../navigation/service';
import type { AppThunk, FlowState } from '../../../store';
import { cancelReservation } from '../../trip/cancelReservation';
import { closeExtendPopup, extendReservation, showExpiredPopup, toggleCancellationPopup } from './holdActions';
import { reportPopup, reportTap } from './reports';

const leave = (): AppThunk => (dispatch) => {
  dispatch(showExpiredPopup(true));
  reset();
};

/** The popups of the arrival screen while a vehicle is held. */
export const holdPopups: Record<'timeIsUp' | 'moreTime' | 'cancel', Popup<FlowState>> = {
  timeIsUp: {
    isOpen: ({ reservedCar }) => reservedCar.isExpiredReservationPopupShown,
    title: 'time_expired_popup_title',
    description: 'a2b_time_expired_popup_description',
    approveText: 'time_expired_popup_approve',
    picture: pictures.timeIsUp,
    onApprove: leave,
    onDecline: leave,
  },
  moreTime: {
    isOpen: ({ reservedCar }) => reservedCar.isExtendReservationPopupVisible,
    title: 'extend_popup_title',
    description: 'a2b_extend_popup_description',
    approveText: 'a2b_extend_popup_approve',
    picture: (_, { vType }) => heldVehicle(vType),
    onApprove:
      ({ reservationId, projectId, carId }) =>
      (dispatch) => {
        dispatch(closeExtendPopup(false));
        dispatch(extendReservation(reservationId, projectId, carId));
      },
    onDecline: () => closeExtendPopup(false),
  },
  cancel: {
    isOpen: ({ IamHereReducer }) => IamHereReducer.cancellationPopup,
    title: 'cancel_reservation_popup_title',
    description: 'are_you_sure_description',
    approveText: 'are_you_sure_approve',
    declineText: 'are_you_sure_decline',
    onApprove:
      ({ reservationId, projectId }) =>
      (dispatch) => {
        dispatch(toggleCancellationPopup(false));
        dispatch(cancelReservation(reservationId, projectId));
      },
    onDecline: () => toggleCancellationPopup(false),
  },
};

/** What analytics are told: a description, and the path of the server call that follows. */
type Report = [description: string, clientPath?: string];

const reported = (popup: Popup<FlowState>, appeared: string, approved: Report, declined: Report): Popup<FlowState> => ({
  ...popup,
  onOpen: () => reportPopup(appeared),
  onApprove: (trip) => (dispatch) => {
    dispatch(reportTap(...approved));
    dispatch(popup.onApprove(trip));
  },
  onDecline: (trip) => (dispatch) => {
    dispatch(reportTap(...declined));
    if (popup.onDecline) dispatch(popup.onDecline(trip));
  },
});

/** The same popups for cars, where analytics are told of each step. */
export const reportedHoldPopups = {
  timeIsUp: reported(
    holdPopups.timeIsUp,
    'Popup -> auto cancel after 15 min',
    ['Popup -> auto cancel after 15 min -> OK'],
    ['Popup -> auto cancel after 15 min -> X'],
  ),
  moreTime: reported(
    holdPopups.moreTime,
    'add more time',
    ['Popup -> tap on Add time', '/5/Update?carId='],
    ['Popup -> tap on X'],
  ),
  cancel: reported(
    holdPopups.cancel,
    'cancel reservation?',
    ['Popup -> cancel reservation? -> tap on Yes', '/5/Cancel?CancelReason='],
    ['Popup -> cancel reservation? -> tap on No'],
  ),
};
