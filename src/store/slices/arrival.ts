import { ReservedCarActionTypes as Reserved, RideActionTypes as Ride } from '../actionTypes';
import type { Coordinates, DamageEntry, WaiverOffer } from '../records';
import { busy, copy, done, from, payload, slice } from '../slice';

/** How the purchase of the damage waiver went. */
export interface WaiverPurchase {
  data?: unknown;
  status?: number;
  isPurchaseSuccess: boolean;
  errorPurchase: boolean;
  errorCode?: unknown;
  message?: string;
  /** The offer whose purchase failed, so that the customer can accept it again. */
  offer?: WaiverOffer;
  /** No answer came, so the server may have sold it. */
  isLost?: boolean;
}

/** The waiver can't be bought for this ride any more. */
const WAIVER_CLOSED = 4426;

export const IamHereReducer = slice(
  {
    isLoading: false,
    cancellationPopup: false,
    displayWaverPopUp: false,
    errorWaver: null as string | null,
    waverData: {} as WaiverOffer,
    purchaseWaver: null as WaiverPurchase | null,
    waverPrice: null as string | null,
    dailyPrice: null as string | number | null,
    dayAmount: null as number | null,
  },
  {
    [Ride.CANCEL_RESERVATION]: busy,
    [Ride.CANCEL_RESERVATION_SUCCESS]: done,
    [Ride.CANCEL_RESERVATION_FAIL_]: done,
    [Ride.IM_HERE_PRESSED]: busy,
    [Ride.IM_HERE_SUCCESS]: done,
    [Ride.IM_HERE_FAIL]: done,
    [Ride.TOGGLE_CANCELLATION_POPUP_A2B_V2]: { cancellationPopup: payload },
    [Ride.TOGGLE_LOADER]: { isLoading: payload },
    [Ride.GET_WAIVER_REQUEST]: { displayWaverPopUp: false },
    [Ride.GET_WAIVER_SUCCESS]: {
      displayWaverPopUp: (action) => action.payload.displayWaverPopUp,
      waverData: (action) => action.payload.data,
      waverPrice: (action) => action.payload.data?.price,
      dailyPrice: (action) => action.payload.data?.dailyPrice,
      dayAmount: (action) => action.payload.data?.dayAmount,
    },
    [Ride.GET_WAIVER_FAIL]: { displayWaverPopUp: false, errorWaver: payload },
    [Ride.SHOW_WAIVER]: { displayWaverPopUp: true },
    [Ride.HIDE_WAIVER_POPUP]: { displayWaverPopUp: false },
    [Ride.PURCHASE_WAIVER_REQUEST]: busy,
    [Ride.PURCHASE_WAIVER_SUCCESS]: { ...done, displayWaverPopUp: false, purchaseWaver: payload, waverData: {} },
    [Ride.PURCHASE_WAIVER_FAIL]: {
      ...done,
      displayWaverPopUp: (action) => action.payload?.errorCode !== WAIVER_CLOSED,
      purchaseWaver: payload,
      waverData: {},
    },
    [Ride.PURCHASE_WAIVER_RESET]: { displayWaverPopUp: false, errorWaver: null, waverData: {}, purchaseWaver: null },
  },
);

export const reservedCar = slice(
  {
    /** The way on foot to the reserved vehicle. */
    coordinates: null as Coordinates[] | null,
    islicenseTypePopupErrorVisble: false,
    licenseErrorNumber: null as number | null,
    isExpiredReservationPopupShown: false,
    isExtendReservationPopupVisible: false,
    isDriectionToCarPopupShown: false,
    timeRestrictionPopupErrorVisble: false,
  },
  {
    [Reserved.GET_DIRECTIONS]: {},
    [Reserved.GET_DIRECTIONS_SUCCESS]: { coordinates: payload },
    [Reserved.GET_DIRECTIONS_FAIL]: {},
    [Reserved.LICENSE_TYPE_POPUP_ERROR]: {
      islicenseTypePopupErrorVisble: from('licenseTypePopupErrorVisble'),
      licenseErrorNumber: from('licenseErrorNumber'),
    },
    [Reserved.MINUTES_RESTRICTION_POPUP_ERROR]: { timeRestrictionPopupErrorVisble: true },
    [Reserved.HIDE_TIME_RESTRICTION_POPUP]: { timeRestrictionPopupErrorVisble: false },
    // The action tells what is on screen now, and this turns it to the opposite.
    [Reserved.IS_EXPIERED_RESEVATION_POPUP_SHOWN_A2B]: {
      isExpiredReservationPopupShown: (action) => !action.isExpiredReservationPopupShown,
    },
    [Reserved.IS_NAVIAGTE_TO_CAR_POPUP_SHOWN_A2A]: copy('isDriectionToCarPopupShown'),
    [Reserved.IS_EXTEND_RESEVATION_POPUP_SHOWN_A2B]: copy('isExtendReservationPopupVisible'),
  },
);

const reporting = { loading: true };
const reported = { loading: false };

export const damageReportReducer = slice(
  {
    loading: false,
    damagesToDisplay: [] as DamageEntry[],
    damagesToDisplayWithoutPadning: [] as DamageEntry[],
    isShowPopUpHelmet: false,
    disableBtn: false,
  },
  {
    [Ride.GET_DAMAGES_REPORT_SUCCESS_V2]: {
      ...reported,
      damagesToDisplay: from('data'),
      damagesToDisplayWithoutPadning: from('dataWithoutPadningDamages'),
    },
    [Ride.GET_DAMAGES_REPORT_ERROR_V2]: reported,
    [Ride.CONFIRM_DAMAGE_REPORT_V2]: reporting,
    [Ride.CONFIRM_DAMAGE_REPORT_SUCCESS_V2]: reported,
    [Ride.DRIVING_RIGHT_AFTER_DAMAGE_REPORT_V2]: reported,
    [Ride.CONFIRM_DAMAGE_REPORT_ERROR_V2]: reported,
    [Ride.OPEN_HELMET_POP_UP_V2]: { isShowPopUpHelmet: true },
    [Ride.CLOSE_NEW_HELMET_POP_UP_V2]: { isShowPopUpHelmet: false },
    [Ride.DISABLE_BUTTON_DAMAGE_REPORT_V2]: copy('disableBtn'),
    [Ride.ADD_DAMAGES_V2]: reporting,
    [Ride.ADD_DAMAGES_SUCCESS_V2]: { ...reported, isShowPopUpHelmet: false },
    [Ride.ADD_DAMAGE_ERROR_V2]: { ...reported, isShowPopUpHelmet: false },
  },
);
