import dayjs from 'dayjs';

import { getCurrent } from '../../core/clock';
import { MyRidesActionTypes as Rides } from '../actionTypes';
import type { ReservationDetails, ReservationSummary } from '../records';
import { copy, type FieldChanges, flip, from, payload, reset, slice } from '../slice';

const timesSettled = { reservationTimeLoading: false, isReservationEdited: false };

export const bookedRideInfo = slice(
  {
    favorite: false,
    loading: false,
    cancellationPopup: false,
    reservationInfo: {} as Partial<ReservationDetails>,
    isEditReturnTime: false,
    datePickerVisible: false,
    reservationTimeLoading: false,
    isCancelled: false,
    isReservationEdited: false,
    /** The times as they were last loaded or saved. When a change is refused, the page shows these again. */
    origStartDate: null as string | null,
    origEndDate: null as string | null,
    isActive: null as boolean | null,
    isParkingDescriptionPopupVisble: false,
  },
  {
    [Rides.OPEN_DATE_FILTER]: { isEditReturnTime: payload, datePickerVisible: true },
    [Rides.CLOSE_DATE_FILTER]: { datePickerVisible: false },
    [Rides.UPDATE_RESERVATION]: { reservationTimeLoading: true, datePickerVisible: false },
    [Rides.UPDATE_RESERVATION_SUCCESS]: {
      ...timesSettled,
      reservationInfo: ({ payload, isEditReturnTime }, { reservationInfo }) => ({
        ...reservationInfo,
        [isEditReturnTime ? 'endDate' : 'startDate']: payload,
      }),
    },
    [Rides.UPDATE_RESERVATION_DATES_SUCCESS]: {
      ...timesSettled,
      reservationInfo: (_, { reservationInfo }) => ({ ...reservationInfo }),
      origStartDate: (_, { reservationInfo }) => reservationInfo.startDate ?? null,
      origEndDate: (_, { reservationInfo }) => reservationInfo.endDate ?? null,
    },
    [Rides.UPDATE_RESERVATION_DATES_FAILED]: {
      ...timesSettled,
      reservationInfo: (_, { reservationInfo, origStartDate, origEndDate }) =>
        ({ ...reservationInfo, startDate: origStartDate, endDate: origEndDate }) as Partial<ReservationDetails>,
    },
    [Rides.UPDATE_RESERVATION_FAIL]: { ...timesSettled, datePickerVisible: false },
    [Rides.UPDATE_RESERVATION_DATE_TIME]: {
      reservationInfo: ({ propToUpdate, payload }, { reservationInfo }) => ({
        ...reservationInfo,
        [propToUpdate]: payload,
      }),
    },
    [Rides.UPDATE_RESERVATION_IN_EDIT_MODE]: { isReservationEdited: payload, datePickerVisible: false },
    [Rides.UPDATE_RESERVATION_IS_ACTIVE]: { isActive: payload },
    [Rides.FETCH_BOOKED_RIDE_BY_ID]: { loading: true },
    [Rides.FETCH_BOOKED_RIDE_BY_ID_SUCCESS]: {
      loading: false,
      reservationInfo: payload,
      origStartDate: ({ payload }) => payload?.startDate,
      origEndDate: ({ payload }) => payload?.endDate,
    },
    [Rides.FETCH_BOOKED_RIDE_BY_ID_FAIL]: { loading: false },
    [Rides.ADD_BOOKED_ADDRESS_TO_FAVORITE]: { loading: true },
    [Rides.ADD_BOOKED_ADDRESS_TO_FAVORITE_SUCCESS]: { loading: false, favorite: true },
    [Rides.ADD_BOOKED_ADDRESS_TO_FAVORITE_FAIL]: { loading: false },
    [Rides.REMOVE_BOOKED_ADDRESS_TO_FAVORITE]: { loading: true },
    [Rides.REMOVE_BOOKED_ADDRESS_TO_FAVORITE_SUCCESS]: { loading: false, favorite: false },
    [Rides.REMOVE_BOOKED_ADDRESS_TO_FAVORITE_FAIL]: { loading: false },
    [Rides.TOGGLE_CANCELLATION_POPUP]: { cancellationPopup: payload },
    [Rides.CANCEL_RESERVATION]: { cancellationPopup: false, loading: true },
    [Rides.CANCEL_RESERVATION_SUCCESS]: { loading: false },
    [Rides.CANCEL_RESERVATION_FAIL]: { loading: false },
    [Rides.SET_PARKING_INFO_POPUP]: flip('isParkingDescriptionPopupVisble'),
  },
);

export const pastRideInfo = slice(
  {
    favorite: false,
    loading: false,
    reservationInfo: {} as Partial<ReservationDetails>,
    hasReceipt: false,
  },
  {
    [Rides.FETCH_PAST_RIDE_BY_ID]: { loading: true },
    [Rides.FETCH_PAST_RIDE_BY_ID_SUCCESS]: { loading: false, reservationInfo: payload },
    [Rides.FETCH_PAST_RIDE_BY_ID_FAIL]: { loading: false },
    [Rides.ADD_PAST_ADDRESS_TO_FAVORITE]: { loading: true },
    [Rides.ADD_PAST_ADDRESS_TO_FAVORITE_SUCCESS]: { loading: false, favorite: true },
    [Rides.ADD_PAST_ADDRESS_TO_FAVORITE_FAIL]: { loading: false },
    [Rides.REMOVE_PAST_ADDRESS_TO_FAVORITE]: { loading: true },
    [Rides.REMOVE_PAST_ADDRESS_TO_FAVORITE_SUCCESS]: { loading: false, favorite: false },
    [Rides.REMOVE_PAST_ADDRESS_TO_FAVORITE_FAIL]: { loading: false },
    [Rides.GET_RESERVATION_INVOICE]: { loading: true },
    [Rides.GET_RESERVATION_INVOICE_SUCCESS]: { loading: false },
    [Rides.GET_RESERVATION_INVOICE_FAIL]: { loading: false },
    [Rides.IS_CUSTOMER_HAS_RECEIPT]: copy('hasReceipt'),
  },
);

/** How far the list of past rides reaches into the future, so that it holds a ride that ends just now. */
const MINUTES_AHEAD = 5;

const today = getCurrent();

const firstWindow = {
  today,
  currentYear: dayjs(today).add(1, 'year').toDate(),
  startDate: dayjs(today).subtract(1, 'year').toDate(),
  endDate: today as Date | null,
  /** Whether the customer has chosen the dates. Otherwise the list of past rides reaches to the present. */
  isFiltered: false,
  selectedTab: 0,
};

export const myRides = slice(firstWindow, {
  [Rides.DATE_CHANGE]: {
    startDate: ({ start }) => dayjs(start).toDate(),
    endDate: ({ end }) => dayjs(end).toDate(),
    isFiltered: true,
  },
  [Rides.MY_RIDES_UPDATED_SELECTED_TAB]: { selectedTab: payload },
  [Rides.INIT_MY_RIDES_SCREEN]: reset,
  [Rides.CLEAR_FILTERS]: { startDate: firstWindow.startDate, endDate: null, isFiltered: false },
  [Rides.UPDATE_END_DATE_TIME]: { endDate: () => dayjs(getCurrent()).add(MINUTES_AHEAD, 'minute').toDate() },
});

/** Marks the place of the loading footer in a list of rides. */
export const Loader = ['loader'];

const firstList = {
  seed: 1,
  page: 1,
  batchSize: 15,
  rides: [] as ReservationSummary[],
  isLoading: false,
  isRefreshing: false,
  fetchedSize: 0,
};

type RideList = typeof firstList;

const keyOf = ({ id, projectType }: ReservationSummary) => `${projectType} ${id}`;

/** Joins two pages of a list. A ride may be in both, since the lists move with the clock. */
function joined(rides: RideList['rides'], more: RideList['rides']) {
  const known = new Set(rides.map(keyOf));
  return [...rides, ...more.filter((ride) => !known.has(keyOf(ride)))];
}

const pages: Record<'fetch' | 'success' | 'fail', FieldChanges<RideList>> = {
  fetch: { isLoading: true, rides: ({ toClear }, { rides }) => (toClear ? [] : rides) },
  success: {
    isLoading: false,
    isRefreshing: false,
    page: from('page'),
    fetchedSize: ({ payload }) => payload.length,
    rides: ({ page, payload }, { rides }) => (page === 1 ? payload : joined(rides, payload)),
  },
  fail: { isRefreshing: false, isLoading: false },
};

export const myPastRides = slice(firstList, {
  [Rides.FETCH_PAST_RIDES]: pages.fetch,
  [Rides.FETCH_PAST_RIDES_SUCCESS]: pages.success,
  [Rides.FETCH_PAST_RIDES_FAIL]: pages.fail,
  [Rides.REFRESH_PAST_RIDES]: { isRefreshing: true, seed: (_, { seed }) => seed + 1, rides: [] },
});

export const myBookedRides = slice(
  { ...firstList, isCancelled: false },
  {
    [Rides.FETCH_BOOKED_RIDES]: pages.fetch,
    [Rides.FETCH_BOOKED_RIDES_SUCCESS]: { ...pages.success, isCancelled: false },
    [Rides.FETCH_BOOKED_RIDES_FAIL]: pages.fail,
    [Rides.REFRESH_BOOKED_RIDES]: { isRefreshing: true },
    [Rides.RESERVATION_CANCELLED]: { isCancelled: payload },
  },
);
