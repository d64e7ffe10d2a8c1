import { ReviewRideActionTypes as Review, RideActionTypes as Ride } from '../actionTypes';
import type { FreeParkingSpot, RatingOption } from '../records';
import { busy, copy, done, flip, from, payload, slice } from '../slice';

/** The ride that is ending, for the screens that follow it. */
export interface LastReservationInfo {
  reservationId: number;
  projectId: number;
  carId: number;
  vType: number;
  notToDisplayEndTripTutorial?: boolean;
  /** The answer to the end of the ride got lost, so the server may have ended it. */
  isEndLost?: boolean;
}

const calling = { loading: true };
const called = { loading: false };

export const drivingReducerV2 = slice(
  {
    isShowGooToGoPopUp: true,
    parkings: null as FreeParkingSpot[] | null,
    selectedMarker: null as FreeParkingSpot | null,
    selectedPolygon: null as string | null,
    loading: false,
    goodToGoAllreadyShown: false,
    showStopIgnitionPopUp: false,
    showCantEndTipHerePopUp: false,
    lastReservationInfo: null as LastReservationInfo | null,
    showOpenTailboxPopUp: false,
    helemtPopUpStatus: false as unknown,
    isOkToLockBluetooth: false,
    showLockIssuePopup: false,
    showCantEndWhileRidingPopup: false,
    showBleFailPopUp: false,
    showUnlockHelmetPopup: false,
  },
  {
    [Ride.GET_PARKING_SPOTS]: copy('parkings'),
    [Ride.CLEAR_PARKINGS]: { parkings: null },
    [Ride.SET_SELECTED_MARKER]: copy('selectedMarker'),
    [Ride.SET_SELECTED_POLYGON]: copy('selectedPolygon'),
    [Ride.STOP_OVER_V2]: calling,
    [Ride.STOP_OVER_PARKING_SUCCESS_V2]: called,
    [Ride.UNABLE_TO_STOP_OVER_V2]: called,
    [Ride.END_RESERVATION]: calling,
    [Ride.END_RESERVATION_SUCCESS]: called,
    [Ride.END_RESERVATION_FAIL]: called,
    [Ride.END_RESERVATION_CONDITIONS]: calling,
    [Ride.END_RESERVATION_CONDITIONS_SUCCESS]: called,
    [Ride.END_RESERVATION_CONDITIONS_FAIL]: called,
    [Ride.SUBMIT_MM_PHOTO]: calling,
    [Ride.SUBMIT_MM_PHOTO_SUCCESS]: called,
    [Ride.SUBMIT_MM_PHOTO_ERROR]: called,
    [Ride.BUY_HELMET]: calling,
    [Ride.BUY_HELMET_SUCCESS]: called,
    [Ride.BUY_HELMET_FAIL]: called,
    [Ride.SHOW_HIDE_LOADER]: { loading: from('display') },
    [Ride.SHOW_POPUP_TURN_OF_IGNITION]: flip('showStopIgnitionPopUp'),
    [Ride.SHOW_POPUP_CANT_END_TRIP_HERE]: flip('showCantEndTipHerePopUp'),
    [Ride.SHOW_POPUP_OPPEN_TAILBOX]: flip('showOpenTailboxPopUp'),
    [Ride.SAVE_LAST_RESERVATION_INFO]: copy('lastReservationInfo'),
    [Ride.SHOW_HELEMENT_POPUP]: copy('helemtPopUpStatus'),
    [Ride.LOCK_BLUETOOTH_BEFORE_END_RIDE]: { isOkToLockBluetooth: from('value') },
    [Ride.SET_CANT_END_WHILE_RIDING_POPUP]: { showCantEndWhileRidingPopup: from('display') },
    [Ride.SET_LOCK_ISSUE_POPUP]: { showLockIssuePopup: from('display') },
    [Ride.TURN_ON_OFF_BLE_FAIL_POPUP_FROM_DRIVING]: copy('showBleFailPopUp'),
    [Ride.SET_SHOW_UNLOCK_HELMET_POPUP]: copy('showUnlockHelmetPopup'),
  },
);

export const EndRidePhotoReducer = slice(
  { isLoading: false, failImageSend: false },
  {
    [Ride.SUBMIT_VEHICLE_PHOTO]: { ...busy, failImageSend: false },
    [Ride.SUBMIT_VEHICLE_PHOTO_SUCCESS]: { ...done, failImageSend: false },
    [Ride.SUBMIT_VEHICLE_PHOTO_FAIL]: { ...done, failImageSend: true },
    [Ride.END_RESERVATION_FROM_END_RIDE_PHOTO]: busy,
    [Ride.END_RESERVATION_SUCCESS_FROM_END_RIDE_PHOTO]: done,
    [Ride.END_RESERVATION_FAIL_FROM_END_RIDE_PHOTO]: done,
  },
);

const NOT_RATED = -1;

export const reviewRide = slice(
  {
    isLoading: false,
    content: '',
    rate: NOT_RATED,
    ratingOptions: null as RatingOption[] | null,
    ratingOptionsSelected: [] as number[],
    isPrizeWon: null as boolean | null,
    priceResult: null as string | null,
  },
  {
    [Review.INIT_REVIEW_RIDE_STATE]: (_state, _action, initial) => ({ ...initial, ratingOptionsSelected: [] }),
    [Review.REVIEW_RIDE_RATE_CHANGED]: { rate: payload },
    [Review.REVIEW_RIDE_CONTENT_CHANGED]: { content: payload },
    [Review.UPDATE_MARKED_PROBLEMS]: { ratingOptionsSelected: payload },
    [Review.SUBMIT_REVIEW_FOR_RIDE]: busy,
    [Review.SUBMIT_REVIEW_FOR_RIDE_SUCCESS]: { ...done, content: '', rate: NOT_RATED, ratingOptionsSelected: [] },
    [Review.SUBMIT_REVIEW_FOR_RIDE_ERROR]: done,
    [Review.GET_RATING_OPTIONS]: busy,
    [Review.GET_RATING_OPTIONS_SUCCESS]: { ...done, content: '', ...copy('ratingOptions') },
    [Review.GET_RATING_OPTIONS_ERROR]: done,
    [Review.GET_PRICE_CARD_SUCCESS]: {
      isPrizeWon: ({ priceCard }) => priceCard?.isPrizeWon,
      priceResult: ({ priceCard }) => priceCard?.priceResultString,
    },
  },
);
