import { showCustomMessage } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { ReservationRepository } from '../../data';
import { RideActionTypes as Ride, type AppThunk } from '../../store';
import { hideBottomNavigation } from '../session/hideBottomNavigation';

/** Gives a reserved vehicle back. Its screen leaves by itself when the trip state no longer holds the reservation. */
export const cancelReservation =
  (reservationId?: number, projectId?: number, cancelReason = ''): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Ride.CANCEL_RESERVATION });
    try {
      await ReservationRepository.cancelReservation(reservationId!, projectId!, cancelReason);
      dispatch({ type: Ride.CANCEL_RESERVATION_SUCCESS, analytics: { reservationId } });
      dispatch(hideBottomNavigation(false));
    } catch (error) {
      dispatch({ type: Ride.CANCEL_RESERVATION_FAIL_, message: (error as Error | undefined)?.message });
      if (error instanceof NoAnswerError) showCustomMessage(error);
    }
  };
