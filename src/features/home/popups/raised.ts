import {
  DeleteAccountActionTypes,
  DrivingActionTypes,
  GeneralActionTypes,
  MapActionTypes as Map,
  OfflineActionTypes,
  OnboardingActionTypes,
  PackagesActionTypes,
  RideActionTypes,
  ReservedCarActionTypes as Reserved,
  UpdateDriverLicenseActionTypes,
} from '../../../store/actionTypes';

/** The actions that open each popup, for tests and pictures. */
export const raised = {
  accountDeleted: { type: DeleteAccountActionTypes.SHOW_DISCLAIMER_POPUP, payload: true },
  cardRefused: { type: Map.PRE_AUTHORIZATION_FAIL_POPUP, preAuthorizationPopup: true },
  longerRefused: { type: Map.PRE_AUTHORIZATION_FAIL_POPUP_EXTEND, preAuthorizationPopupExtend: true },
  oneAtATime: { type: Map.DRIVER_EXCEED_RERESRVTION_LIMIT_POPUP, driverMaxReservationsPopup: true },
  rideLimit: {
    type: Map.DRIVER_EXCEED_RESERVATION_LIMIT_POPUP_PAYING_CUSTOMER,
    driverMaxReservationsPopupPayingCustomer: true,
  },
  cardMissing: { type: GeneralActionTypes.SHOW_ADD_CREDIT_CARD_POPUP_CREATE_RESERVATION },
  noCard: { type: GeneralActionTypes.SHOW_ADD_CREDIT_CARD_POPUP, data: true },
  hours: { type: Reserved.MINUTES_RESTRICTION_POPUP_ERROR },
  plan: { type: GeneralActionTypes.SHOW_HIDE_PLAN_DOES_NOT_MATCH, showPlanDoesNotMatchPopup: true },
  license: { type: Reserved.LICENSE_TYPE_POPUP_ERROR, licenseTypePopupErrorVisble: true, licenseErrorNumber: 4233 },
  tooFar: { type: Map.SET_SHOW_IS_IN_RANGE_POPUP, displayIsInRangePopup: true, clientCarRange: 640 },
  oldLicense: { type: UpdateDriverLicenseActionTypes.SET_SHOW_UDL_POPUP, show: true },
  taken: { type: RideActionTypes.SHOW_HIDE_NOT_AVAILABLE_POPUP_QR_FLOW, show: true },
  guest: { type: Map.OPEN_LOGIN_POPUP_PLAN_MY_TRIP, payload: { id: 1 } },
  leaving: { type: GeneralActionTypes.TOGGLE_EXIT_POPUP },
  noCamera: { type: OnboardingActionTypes.DISPLAY_ONFIDO_CAMER_ACCESS_POPUP },
  noNetwork: { type: OfflineActionTypes.OPEN_OFFLINE_POPUP },
  notSold: { type: PackagesActionTypes.PURCHASE_PACKAGE_FAILED, payload: 'No' },
  lowFuel: { type: DrivingActionTypes.SHOW_LOW_FUEL_END_RIDE_POPUP, payload: true },
  noPosition: { type: GeneralActionTypes.GET_DEVICE_LOCATION_ERROR },
};
