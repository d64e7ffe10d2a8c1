import { getCurrent } from '../../core/clock';
import { newestOnly } from '../../core/newest';
import { messageOf } from '../../core/utils';
import { ReservationRepository } from '../../data';
import { MyRidesActionTypes as Rides, type AppThunk, type StoreAction } from '../../store';

type Time = Date | null;

const names = {
  past: {
    fetch: Rides.FETCH_PAST_RIDES,
    success: Rides.FETCH_PAST_RIDES_SUCCESS,
    fail: Rides.FETCH_PAST_RIDES_FAIL,
    refresh: Rides.REFRESH_PAST_RIDES,
  },
  booked: {
    fetch: Rides.FETCH_BOOKED_RIDES,
    success: Rides.FETCH_BOOKED_RIDES_SUCCESS,
    fail: Rides.FETCH_BOOKED_RIDES_FAIL,
    refresh: Rides.REFRESH_BOOKED_RIDES,
  },
} as const;

export const updateCurrentEndDateTime = () => ({ type: Rides.UPDATE_END_DATE_TIME });

/** Makes the actions of a list, which are alike for both. Each resolves with whether the page came. */
function rideList(kind: keyof typeof names) {
  const { fetch, success, fail, refresh } = names[kind];
  const isPast = kind === 'past';
  const newQuestion = newestOnly();

  const load =
    (page: number, start: Time, end: Time, batchSize: number): AppThunk<Promise<boolean>> =>
    async (dispatch) => {
      const isNewest = newQuestion();
      try {
        // Booked rides are listed from now on, however long the page has been open.
        const from = isPast ? start : getCurrent();
        const payload = await ReservationRepository.getAllReservation(page, batchSize, from, end, isPast);
        if (isNewest()) dispatch({ type: success, payload, page } as StoreAction);
        return true;
      } catch (error) {
        if (!isNewest()) return true;
        dispatch({ type: fail, message: messageOf(error) });
        return false;
      }
    };

  return {
    loadMyRides:
      (page: number, start: Time, end: Time, batchSize: number): AppThunk<Promise<boolean>> =>
      (dispatch) => {
        dispatch({ type: fetch, toClear: page === 1 });
        return dispatch(load(page, start, end, batchSize));
      },

    refreshRides:
      (start: Time, end: Time, batchSize: number): AppThunk<Promise<boolean>> =>
      (dispatch, getState) => {
        dispatch({ type: refresh });
        dispatch({ type: fetch, toClear: false });
        const reachesToNow = isPast && !getState().myRides.isFiltered;
        if (reachesToNow) dispatch(updateCurrentEndDateTime());
        return dispatch(load(1, start, reachesToNow ? getState().myRides.endDate : end, batchSize));
      },
  };
}

export const rideLists = { past: rideList('past'), booked: rideList('booked') };

export const initMyRidesScreen = () => ({ type: Rides.INIT_MY_RIDES_SCREEN });
export const selectedScreenChanged = (index: number) => ({ type: Rides.MY_RIDES_UPDATED_SELECTED_TAB, payload: index });
export const dateChange = (start: Date, end: Date) => ({ type: Rides.DATE_CHANGE, start, end });
