import { DatesUtils } from '../../core/dates';
import { MapV1ActionTypes as Map } from '../actionTypes';
import type { AddressSuggestion, Coordinates, VehicleDetails } from '../records';
import { copy, from, payload, reset, slice } from '../slice';

export const locations = slice(
  {
    searchTerm: '',
    /** An empty record once cleared: only a positive length means results. */
    searchResult: [] as AddressSuggestion[] | Record<string, never>,
    address: null as Coordinates | null,
  },
  {
    [Map.FETCH_LOCATION_BY_ADDRESS_SUCCESS]: copy('address'),
    [Map.SEARCH_TERM_CHANGE]: { searchTerm: payload },
    [Map.FETCH_SEARCH_RESULTS]: { searchResult: payload },
    [Map.CLEAR_SEARCH_RESULTS]: { searchResult: {} },
    [Map.INIT_SET_LOCATION]: reset,
  },
);

/** The summary before a round trip is booked. */
export const reservationInfo = slice(
  {
    couponCode: '',
    couponMessage: '',
    couponValid: '' as boolean | '',
    loading: false,
    creditSliderOpen: false,
    shouldOpenDatePicker: false,
    isEditReturnTime: null as boolean | null,
    defaultCard: null as Record<string, any> | null,
    defaultCardValid: DatesUtils.VALID,
    reservationCompleted: false,
    reservedCar: '' as VehicleDetails | '',
    price: null as Record<string, any> | null,
    totalCost: null as number | null,
    returnTime: null as string | Date | null,
    departureTime: null as string | Date | null,
    nextReservation: null as Record<string, any> | null,
  },
  {
    [Map.DECLINE_RESERVATION_SUCCESS_POPUP]: { reservationCompleted: false },
    [Map.RESERVATION_SUMMARY_DATEPICKER_OPEN]: { shouldOpenDatePicker: true, isEditReturnTime: from('isReturn') },
    [Map.RESERVATION_SUMMARY_DATEPICKER_CLOSE]: {
      shouldOpenDatePicker: false,
      returnTime: (action, state) => action.returnTime || state.returnTime,
      departureTime: (action, state) => action.departureTime || state.departureTime,
    },
    [Map.RESERVATION_INFO_INIT_RETURN_DEPARTURE_TIME]: copy('returnTime', 'departureTime'),
    [Map.OPEN_CREDIT_CARD_SLIDER]: { creditSliderOpen: true },
    [Map.CLOSE_CREDIT_CARD_SLIDER]: {
      creditSliderOpen: false,
      defaultCard: payload,
      defaultCardValid: ({ payload: card }) =>
        DatesUtils.validateCreditDate(card?.expiredMonthDate, card?.expiredYearDate),
    },
    [Map.RESERVE_CAR_SUCCESS_A2A]: { reservedCar: payload, price: from('price') },
    [Map.RESERVE_CAR_A2A_UPDATE_PRICE_SUCCESS]: copy('price'),
    [Map.CREATE_RESERVATION]: { loading: true },
    [Map.CREATE_RESERVATION_SUCCESS]: { loading: false, reservationCompleted: true, ...copy('totalCost') },
    [Map.CREATE_RESERVATION_FAILURE]: { loading: false },
    [Map.APPLY_PROMOCOUPON_CODE]: { loading: true },
    [Map.APPLY_PROMOCOUPON_CODE_SUCCESS]: { loading: false, couponMessage: payload, couponValid: true },
    [Map.APPLY_PROMOCOUPON_CODE_ERROR]: { loading: false, couponMessage: payload, couponValid: false },
    [Map.COUPON_CHANGE]: { couponCode: payload },
    [Map.GET_NEXT_RESERVATION_SUCCESS]: { nextReservation: payload },
  },
);
