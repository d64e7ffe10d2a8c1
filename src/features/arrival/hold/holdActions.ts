import { messageOf } from '../../../core/utils';
import { callServer, ReservationRepository } from '../../../data';
import { ReservedCarActionTypes as Reserved, RideActionTypes as Ride, type AppThunk } from '../../../store';

export const toggleCancellationPopup = (payload: boolean) => ({ type: Ride.TOGGLE_CANCELLATION_POPUP_A2B_V2, payload });

export const toggleLoader = (payload: boolean) => ({ type: Ride.TOGGLE_LOADER, payload });

/** Shows or hides the popup "time is up". Takes whether the popup is shown now, and turns that to the opposite. */
export const showExpiredPopup = (isExpiredReservationPopupShown: boolean) => ({
  type: Reserved.IS_EXPIERED_RESEVATION_POPUP_SHOWN_A2B,
  isExpiredReservationPopupShown,
});

/** With true it opens the question whether to add time, with false it closes the question. */
export const closeExtendPopup = (isExtendReservationPopupVisible: boolean) => ({
  type: Reserved.IS_EXTEND_RESEVATION_POPUP_SHOWN_A2B,
  isExtendReservationPopupVisible,
});

/**
 * Takes back what was asked or told, for a page that closes: a link may have led away from it, or the time was up while
 * another page lay above.
 */
export const closeQuestions = (): AppThunk => (dispatch) => {
  dispatch(showExpiredPopup(true));
  dispatch(closeExtendPopup(false));
  dispatch(toggleCancellationPopup(false));
};

/** Adds time to reach a held vehicle. The countdown changes with the new trip state. */
export const extendReservation = (reservationId: number, projectId: number, carId: number) =>
  callServer(() => ReservationRepository.extendReservation(reservationId, projectId, carId), {
    began: { type: Reserved.EXTEND_RESERVATION_A2B },
    succeeded: {
      type: Reserved.EXTEND_RESERVATION_SUCCESS_A2B,
      analytics: { reservationId },
      reservationExtended: false,
    },
    failed: (error) => ({ type: Reserved.EXTEND_RESERVATION_FAIL_A2B, message: messageOf(error) }),
  });
