import { showToasterWithMessage } from '../../../core/messages';
import { newestOnly } from '../../../core/newest';
import { NoAnswerError } from '../../../core/noAnswer';
import { translation } from '../../../core/texts';
import { messageOf } from '../../../core/utils';
import { callServer, ReservationRepository, type ReservationDetails } from '../../../data';
import { Actions, reset } from '../../../navigation/service';
import { MyRidesActionTypes as Rides, type AppThunk } from '../../../store';
import { preAuthorizationFailPopupExtend } from '../../reserving/popupFlags';
import { rideLists } from '../rideLists';

export const openDateFilter = (isReturn: boolean) => ({ type: Rides.OPEN_DATE_FILTER, payload: isReturn });
export const closeDateFilter = () => ({ type: Rides.CLOSE_DATE_FILTER });
export const isEditReservationDateTime = (isEdited: boolean) => ({
  type: Rides.UPDATE_RESERVATION_IN_EDIT_MODE,
  payload: isEdited,
});
export const updateReservationDateTime = (payload: Date, propToUpdate: 'startDate' | 'endDate') => ({
  type: Rides.UPDATE_RESERVATION_DATE_TIME,
  payload,
  propToUpdate,
});

const newQuestion = newestOnly();

/** The booking whose page is open. Its customer may have left the page and come back to it. */
let open: number | undefined;

/** Loads a booking. When that fails its screen closes. The answer is dropped when the customer has left. */
export const fetchReservationById =
  (reservationId: number, projectId = 1): AppThunk<Promise<void>> =>
  async (dispatch) => {
    open = reservationId;
    const isWanted = newQuestion();
    const found = await dispatch(
      callServer(() => ReservationRepository.viewReservation(reservationId, projectId), {
        began: { type: Rides.FETCH_BOOKED_RIDE_BY_ID },
        failed: (error) => ({ type: Rides.FETCH_BOOKED_RIDE_BY_ID_FAIL, message: messageOf(error) }),
        isWanted,
      }),
    );
    if (!isWanted()) return;
    if (!found) {
      Actions.pop();
      return;
    }
    dispatch(isEditReservationDateTime(false));
    dispatch({ type: Rides.FETCH_BOOKED_RIDE_BY_ID_SUCCESS, payload: found.answer });
  };

/** The customer has left the booking, so answers about it don't count any more. */
export const leaveBooking =
  (reservationId: number): AppThunk =>
  (dispatch) => {
    // While its page still slides out, that of the next booking may be there already.
    if (open !== reservationId) return;
    open = undefined;
    newQuestion();
    dispatch({ type: Rides.FETCH_BOOKED_RIDE_BY_ID_FAIL, message: 'Left' });
  };

export interface NewTimes {
  start?: Date;
  end?: Date;
}

type Booking = Partial<ReservationDetails>;

const isSaved = (record: ReservationDetails, { start, end }: NewTimes) =>
  [
    [record.startDate, start],
    [record.endDate, end],
  ].every(([held, wished]) => !wished || Math.abs(Number(new Date(held as string)) - Number(wished)) < 60_000);

/** Shows the price of the new times, unless the customer has changed them again or left. */
const showAsSaved =
  (id: number, projectType: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = newQuestion();
    const payload = await ReservationRepository.viewReservation(id, projectType).catch(() => undefined);
    if (!payload || !isWanted() || getState().bookedRideInfo.isReservationEdited) return;
    dispatch({ type: Rides.FETCH_BOOKED_RIDE_BY_ID_SUCCESS, payload });
  };

/** Loads the list of bookings again, which may lie below the page of one that has changed. */
const refreshList = (): AppThunk => (dispatch, getState) => {
  const { myRides, myBookedRides } = getState();
  void dispatch(rideLists.booked.refreshRides(myRides.startDate, myRides.currentYear, myBookedRides.batchSize));
};

const tellSaved = (): AppThunk => (dispatch) => {
  dispatch(refreshList());
  showToasterWithMessage({
    message: translation('booked_ride_change_update_reservation_succeed_title'),
    description: translation('booked_ride_change_update_reservation_succeed_description'),
    type: 'success',
  });
};

/**
 * Saves new times. When they are refused, the page shows the old ones again. When no answer comes, the booking is read
 * again to see whether it has changed. If not, the new times stay and can be sent again.
 */
export const updateReservation =
  (changes: NewTimes, _isReturnOnly: boolean, booking: Booking): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { id = 0, projectType = 1, carDetails } = booking;
    const isShown = newQuestion();
    let isLost = false;
    const saved = await dispatch(
      callServer(() => ReservationRepository.updateReservation({ ...changes }, id, projectType, carDetails?.id ?? 0), {
        began: { type: Rides.UPDATE_RESERVATION },
        succeeded: { type: Rides.UPDATE_RESERVATION_DATES_SUCCESS },
        failed: (error) => {
          isLost = error instanceof NoAnswerError;
          return { type: isLost ? Rides.UPDATE_RESERVATION_FAIL : Rides.UPDATE_RESERVATION_DATES_FAILED };
        },
        refusals: { 4449: { show: preAuthorizationFailPopupExtend(true) } },
      }),
    );
    if (saved) {
      dispatch(tellSaved());
      if (open === id) await dispatch(showAsSaved(id, projectType));
      return;
    }
    if (!isLost) return;
    if (isShown()) dispatch(isEditReservationDateTime(true));
    const held = await ReservationRepository.viewReservation(id, projectType).catch(() => undefined);
    if (!held || !isSaved(held, changes)) return;
    dispatch(tellSaved());
    // The customer may look at another booking by now.
    if (!isShown()) return;
    dispatch(isEditReservationDateTime(false));
    dispatch({ type: Rides.FETCH_BOOKED_RIDE_BY_ID_SUCCESS, payload: held });
  };

/**
 * Cancels a booking, and leads to the list without it. Whoever has gone elsewhere meanwhile, or to another booking, stays
 * there.
 */
export const cancelReservation =
  (id: number, projectType: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    const cancelled = await dispatch(
      callServer(() => ReservationRepository.cancelReservation(id, projectType), {
        began: { type: Rides.CANCEL_RESERVATION },
        succeeded: { type: Rides.CANCEL_RESERVATION_SUCCESS },
        failed: (error) => ({ type: Rides.CANCEL_RESERVATION_FAIL, message: messageOf(error) }),
      }),
    );
    if (!cancelled) return;
    dispatch({ type: Rides.RESERVATION_CANCELLED, payload: true });
    if (open === id && Actions.currentScene() === askedFrom) reset('myRidesTabs');
    else dispatch(refreshList());
    showToasterWithMessage({
      message: translation('a2a_cancel_reserv_success_toast_title'),
      description: translation('a2a_cancel_reserv_success_toast_description'),
      type: 'success',
    });
  };
