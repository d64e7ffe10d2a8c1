import { newestOnly } from '../../../core/newest';
import { messageOf } from '../../../core/utils';
import { callServer, customerHeaders, getReceipt, ReservationRepository } from '../../../data';
import { openDocument } from '../../../platform/files';
import { MyRidesActionTypes as Rides, type AppThunk } from '../../../store';

const newQuestion = newestOnly();

/** The ride whose page is open. */
let open: number | undefined;

/**
 * Loads a past ride, and whether it has a receipt. Resolves with whether the ride has come. The answer is dropped when
 * the customer has left.
 */
export const fetchReservationById =
  (rideId: number, projectType?: number): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    open = rideId;
    const isWanted = newQuestion();
    dispatch({ type: Rides.IS_CUSTOMER_HAS_RECEIPT, hasReceipt: false });
    const found = await dispatch(
      callServer(() => ReservationRepository.viewReservation(rideId, projectType), {
        began: { type: Rides.FETCH_PAST_RIDE_BY_ID },
        succeeded: (payload) => ({ type: Rides.FETCH_PAST_RIDE_BY_ID_SUCCESS, payload }),
        failed: (error) => ({ type: Rides.FETCH_PAST_RIDE_BY_ID_FAIL, message: messageOf(error) }),
        isWanted,
      }),
    );
    if (!found) return false;
    ReservationRepository.isHasReceipt(rideId, projectType ?? 1)
      .then((hasReceipt) => isWanted() && dispatch({ type: Rides.IS_CUSTOMER_HAS_RECEIPT, hasReceipt }))
      .catch(console.warn);
    return true;
  };

/** The customer has left the ride, so answers about it don't count any more. */
export const leaveRide =
  (rideId: number): AppThunk =>
  (dispatch) => {
    // While its page still slides out, that of the next ride may be there already.
    if (open !== rideId) return;
    newQuestion();
    dispatch({ type: Rides.FETCH_PAST_RIDE_BY_ID_FAIL, message: 'Left' });
  };

/** Fetches the receipt and opens it, unless the customer has left the ride meanwhile. */
export const getReservationInvoice =
  (reservationId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { customerToken, token } = customerHeaders();
    if (!customerToken || !token) {
      dispatch({ type: Rides.GET_RESERVATION_INVOICE_FAIL });
      return;
    }
    const receipt = await dispatch(
      callServer(() => getReceipt(reservationId), {
        began: { type: Rides.GET_RESERVATION_INVOICE },
        succeeded: { type: Rides.GET_RESERVATION_INVOICE_SUCCESS },
        failed: { type: Rides.GET_RESERVATION_INVOICE_FAIL },
        isWanted: newQuestion(),
      }),
    );
    if (receipt)
      await openDocument(`${reservationId}-receipt.pdf`, receipt.answer, 'application/pdf').catch(console.warn);
  };
