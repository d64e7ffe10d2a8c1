import { reset } from '../../../navigation/service';
import type { AppThunk, FlowState, RootState } from '../../../store';
import { pictures } from '../../map/popups/pictures';
import { cancelReservation } from '../cancelReservation';
import { closeExtendPopup, extendReservation, showExpiredPopup, toggleCancellationPopup } from './holdActions';

/** What analytics hear: a description, and the path of the call that follows. */
type Report = [description: string, clientPath?: string];

export interface HoldPopup {
  isOpen(state: RootState): boolean;
  title: string;
  description: string;
  approveText: string;
  declineText?: string;
  picture?: (typeof pictures)['extend'];
  onApprove(trip: FlowState): AppThunk;
  onDecline(): AppThunk;
  appeared: string;
  approved: Report;
  declined: Report;
}

const leave = (): AppThunk => (dispatch) => {
  dispatch(showExpiredPopup(true));
  reset();
};

export const holdPopups: HoldPopup[] = [
  {
    isOpen: ({ reservedCar }) => reservedCar.isExpiredReservationPopupShown,
    title: 'time_expired_popup_title',
    description: 'a2b_time_expired_popup_description',
    approveText: 'time_expired_popup_approve',
    picture: pictures.timeIsUp,
    onApprove: leave,
    onDecline: leave,
    appeared: 'Popup -> auto cancel after 15 min',
    approved: ['Popup -> auto cancel after 15 min -> OK'],
    declined: ['Popup -> auto cancel after 15 min -> X'],
  },
  {
    isOpen: ({ reservedCar }) => reservedCar.isExtendReservationPopupVisible,
    title: 'extend_popup_title',
    description: 'a2b_extend_popup_description',
    approveText: 'a2b_extend_popup_approve',
    picture: pictures.extend,
    onApprove:
      ({ reservationId, projectId, carId }) =>
      (dispatch) => {
        dispatch(closeExtendPopup(false));
        dispatch(extendReservation(reservationId, projectId, carId));
      },
    onDecline: () => (dispatch) => void dispatch(closeExtendPopup(false)),
    appeared: 'add more time',
    approved: ['Popup -> tap on Add time', '/5/Update?carId='],
    declined: ['Popup -> tap on X'],
  },
  {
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
    onDecline: () => (dispatch) => void dispatch(toggleCancellationPopup(false)),
    appeared: 'cancel reservation?',
    approved: ['Popup -> cancel reservation? -> tap on Yes', '/5/Cancel?CancelReason='],
    declined: ['Popup -> cancel reservation? -> tap on No'],
  },
];
