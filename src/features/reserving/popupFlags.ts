import { GeneralActionTypes, MapActionTypes as Map, ReservedCarActionTypes } from '../../store';

/** Popups on the way to a reservation. Each function shows its popup, or hides it with false. */

export const preAuthorizationFailPopup = (preAuthorizationPopup: boolean) => ({
  type: Map.PRE_AUTHORIZATION_FAIL_POPUP,
  preAuthorizationPopup,
});

export const preAuthorizationFailPopupExtend = (preAuthorizationPopupExtend: boolean) => ({
  type: Map.PRE_AUTHORIZATION_FAIL_POPUP_EXTEND,
  preAuthorizationPopupExtend,
});

export const driverExceedReservationsLimitPopup = (driverMaxReservationsPopup: boolean) => ({
  type: Map.DRIVER_EXCEED_RERESRVTION_LIMIT_POPUP,
  driverMaxReservationsPopup,
});

export const driverExceedReservationsLimitPopupPayingCustomer = (
  driverMaxReservationsPopupPayingCustomer: boolean,
) => ({
  type: Map.DRIVER_EXCEED_RESERVATION_LIMIT_POPUP_PAYING_CUSTOMER,
  driverMaxReservationsPopupPayingCustomer,
});

export const showPlanDoesNotMatchPopup = (visible: boolean) => ({
  type: GeneralActionTypes.SHOW_HIDE_PLAN_DOES_NOT_MATCH,
  showPlanDoesNotMatchPopup: visible,
});

export const showIsInRangePopup = (displayIsInRangePopup: boolean, clientCarRange = 0) => ({
  type: Map.SET_SHOW_IS_IN_RANGE_POPUP,
  displayIsInRangePopup,
  clientCarRange,
});

export const hideRestrictionPopupErrorVisble = () => ({ type: ReservedCarActionTypes.HIDE_TIME_RESTRICTION_POPUP });

export const closeConfirmA2BReservationScreen = () => ({ type: Map.CLOSE_CONFIRM_A2B_RESERVATION_POPUP });
