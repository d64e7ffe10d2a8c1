import { DrivingActionTypes as Driving } from '../actionTypes';
import type { FreeParkingSpot } from '../records';
import { busy, copy, done, flip, from, payload, slice } from '../slice';

const panelClosed = { isShowActionsModalOpen: false };
const panelOpen = { isShowActionsModalOpen: true };

const shared = {
  isLoading: false,
  isShowActionsModalOpen: false,
  isShowEndRide: false,
  isShowPinCode: false,
  pinCode: '',
  pinCodeError: null as boolean | null,
  pinCodeLoading: false,
  lockDoorsError: false,
  nextReservationTime: null as Date | null,
  editedReturnTime: null as Date | null,
  appState: 'active',
  showStopIgnitionPopUp: false,
  showCantEndTipHerePopUp: false,
};

const type = (name: keyof typeof Driving) => Driving[name];

/** The changes that both driving screens share, each with action types of its own. */
const sharedChanges = (side: 'A2A' | 'A2B') => ({
  [type(`TOGGLE_ACTIONS_${side}`)]: flip('isShowActionsModalOpen'),
  [type(`OPEN_ACTIONS_${side}_FIRST`)]: { ...panelClosed, isShowEndRide: false },
  [type(`OPEN_ACTIONS_${side}_SECOND`)]: panelOpen,
  [type(`OPEN_END_RIDE_POPUP_${side}`)]: { isShowEndRide: true },
  [type(`OPEN_END_RIDE_POPUP_${side}_FIRST`)]: { ...panelClosed, isShowEndRide: false },
  [type(`OPEN_END_RIDE_POPUP_${side}_SECOND`)]: { isShowEndRide: true },
  [type(`CLOSE_END_RIDE_POPUP_${side}`)]: { isShowEndRide: false },
  [type(`END_RIDE_POPUP_${side}`)]: { ...done, isShowEndRide: false },
  [type(`END_RESERVATION_${side}`)]: busy,
  [type(`END_RESERVATION_SUCCESS_${side}`)]: done,
  [type(`END_RESERVATION_FAIL_${side}`)]: done,
  [type(`OPEN_CLOSE_PIN_CODE_POPUP_${side}`)]: { ...panelClosed, isShowPinCode: from('isOpen'), pinCode: '' },
  [type(`ON_PIN_CODE_VALUE_CHANGED_${side}`)]: { pinCode: from('value'), pinCodeError: false },
  [type(`PIN_CODE_VALIDATION_${side}`)]: { pinCodeLoading: true },
  [type(`PIN_CODE_VALIDATION_FAIL_${side}`)]: { pinCodeError: true, pinCodeLoading: false, pinCode: '' },
  [type(`PIN_CODE_VALIDATION_SUCCESS_${side}`)]: {
    ...panelOpen,
    pinCodeError: false,
    pinCodeLoading: false,
    isShowPinCode: false,
    pinCode: '',
  },
  [type(`LOCK_DOORS_${side}`)]: { ...busy, ...panelClosed },
  [type(`LOCK_DOORS_SUCCESS_${side}`)]: { ...panelOpen, lockDoorsError: false },
  [type(`APP_STATE_CHANGED_DRIVING_${side}`)]: copy('appState'),
  [type(`DISABLE_IS_LOADING_${side}`)]: done,
  [Driving.FINISH_LOADING]: done,
  [Driving.DISMISS_CONNECTION_ERROR]: { lockDoorsError: false },
  [Driving.SHOW_POPUP_TURN_OF_IGNITION]: flip('showStopIgnitionPopUp'),
  [Driving.SHOW_POPUP_CANT_END_TRIP_HERE]: flip('showCantEndTipHerePopUp'),
});

export const drivingA2A = slice(
  {
    ...shared,
    isNextReservationLoading: false,
    drivingA2aPanel: true,
    saveButtonDisable: true,
    alredyPassDamageOnce: false,
    lowFuelPopupVisible: false,
  },
  {
    ...sharedChanges('A2A'),
    [Driving.OPEN_END_RIDE_POPUP_A2A]: { ...panelClosed, isShowEndRide: true },
    [Driving.LOCK_DOORS_A2A]: { ...busy, ...panelClosed, lockDoorsError: false },
    [Driving.LOCK_DOORS_FAIL_A2A]: { ...done, ...panelClosed, lockDoorsError: true },
    [Driving.TOGGLE_DRIVING_A2A_PANEL]: copy('drivingA2aPanel'),
    [Driving.INIT_CHANGE_RETURN_TIME]: { nextReservationTime: null, isNextReservationLoading: true },
    [Driving.INIT_CHANGE_RETURN_TIME_SUCCESS]: { nextReservationTime: from('date'), isNextReservationLoading: false },
    [Driving.ON_RETURN_TIME_DATE_CHANGED]: { editedReturnTime: from('date'), saveButtonDisable: false },
    [Driving.SUBMIT_CHANGE_RETURN_TIME]: busy,
    [Driving.SUBMIT_CHANGE_RETURN_TIME_SUCCESS]: { ...done, saveButtonDisable: true },
    [Driving.SUBMIT_CHANGE_RETURN_TIME_ERROR]: { ...done, saveButtonDisable: true },
    [Driving.FLAG_ALREDY_PASSDAMAGE_ONCE]: { alredyPassDamageOnce: from('flag') },
    [Driving.SHOW_LOW_FUEL_END_RIDE_POPUP]: { lowFuelPopupVisible: payload },
  },
);

export const drivingA2B = slice(
  {
    ...shared,
    stopOverLoading: false,
    unableToStopOver: false,
    navigateToParking: false,
    parkings: null as FreeParkingSpot[] | null,
    showReturnHelmetPopUP: false,
    drivingA2bPanel: true,
    showParkingPopUp: false,
    popUpMessage: '' as string | number | undefined,
    showBeforeStopOverPopup: false,
  },
  {
    ...sharedChanges('A2B'),
    [Driving.LOCK_DOORS_FAIL_A2B]: { ...done, ...panelOpen, lockDoorsError: true },
    [Driving.TOGGLE_DRIVING_A2B_PANEL]: copy('drivingA2bPanel'),
    [Driving.CLOSE_ACTIONS_MODAL]: panelClosed,
    [Driving.GET_PARKING_SPOTS]: copy('parkings'),
    [Driving.TOGGLE_NAVIGATE_TO_PARKING]: { ...panelClosed, navigateToParking: payload },
    [Driving.BEFORE_STOP_OVER_POPUP]: { showBeforeStopOverPopup: from('showPopup') },
    [Driving.TOGGLE_STOP_OVER_PARKING]: panelClosed,
    [Driving.STOP_OVER]: { stopOverLoading: true },
    [Driving.STOP_OVER_PARKING_SUCCESS]: { ...panelClosed, stopOverLoading: false },
    [Driving.UNABLE_TO_STOP_OVER]: { ...panelClosed, stopOverLoading: false, unableToStopOver: payload },
    [Driving.STOP_OVER_SHOW_RETURN_HELMET]: { ...panelClosed, showReturnHelmetPopUP: true },
    [Driving.STOP_OVER_MOPED_CONFIRM]: { showReturnHelmetPopUP: false },
    [Driving.STOP_OVER_MOPED_CANCELED]: { showReturnHelmetPopUP: false },
    [Driving.OPEN_PARKING_MESSAE_POP_UP]: { ...flip('showParkingPopUp'), popUpMessage: from('message') },
  },
);
