export * from './vehicleMap/actions';

export {
  onLoginCancel,
  onLoginTapped,
  relogWithSelectedAsset,
  setSelectedMarkerAfterLogin,
} from './selection/afterLogin';
export { checkCreate } from './selection/checkCreate';
export { confirmA2BReservation, isInRange } from './selection/confirmReservation';
export * from './selection/popupFlags';
export { changeQuickFilterState, saveQuickFilterLayoutParms, setCurrentIndex } from './selection/quickFilters';
export { upgradeUserCases } from './selection/refusals';
export { reservationInfoObject } from './selection/reservationInfo';
export { onReservationTapped } from './selection/reserve';
export { POPUP_APPEARED, reportStep, TAP_TO_CREATE, traceStep } from './selection/roadReports';
export {
  a2AmarkerSelected,
  a2AmarkerSelectedFromList,
  a2AmarkerSelectedFromMap,
  hideCard,
  markerSelected,
  resetA2aCars,
  saveA2aMarker,
  setIsMarkerSelected,
} from './selection/selectVehicle';
