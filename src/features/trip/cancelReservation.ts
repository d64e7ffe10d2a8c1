import { messageOf } from '../../core/utils';
import { callServer, ReservationRepository } from '../../data';
import { hideBottomNavigation } from '../../navigation/service/hideBottomNavigation';
import { RideActionTypes as Ride, type AppThunk } from '../../store';

/** Cancels a reservation. Its screen closes by itself when the trip state no longer holds the reservation. */
export const cancelReservation =
  (reservationId?: number, projectId?: number, cancelReason = ''): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const cancelled = await dispatch(
      callServer(() => ReservationRepository.cancelReservation(reservationId!, projectId!, cancelReason), {
        began: { type: Ride.CANCEL_RESERVATION },
        succeeded: { type: Ride.CANCEL_RESERVATION_SUCCESS, analytics: { reservationId } },
        failed: (error) => ({ type: Ride.CANCEL_RESERVATION_FAIL_, message: messageOf(error) }),
      }),
    );
    if (cancelled) dispatch(hideBottomNavigation(false));
  };
