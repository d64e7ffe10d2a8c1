/**
 * The actions of the older screens under one roof, by their own names. Nothing in the app loads it: features import
 * each other's files.
 */
export { logout } from '../features/account/userData';
export {
  getListOfPossibleProblems,
  initReviewRideState,
  reviewRideContentChanged,
  reviewRideRateChanged,
  submitReviewForRide,
  updateaActriveProblems,
} from '../features/endRide/review';
export {
  changeEditInfoIsShowDeleteInfoSuccess,
  changeEditInfoIsShowReceiveInfoSuccess,
} from '../features/legacy/account';
export {
  displayAsListView,
  getCarsData,
  openCarsListViewMain,
  updateListResultsCarFilter,
} from '../features/legacy/carsList';
export {
  carCategorySelected,
  fetchCarCategories,
  getCarCategories,
  initPropsShowResultMap,
  isFilteredCarsAreAvaliable,
  updateCarCategoriesObj,
} from '../features/legacy/categories';
export {
  contactUsPressOkAfterSuccess,
  sendingContactUs,
  tryAgainErrorPopupPressedContactUs,
  updateContactUsFrom,
  validateEmailContactUs,
  validateFullNameContactUs,
  validatePhoneContactUs,
} from '../features/legacy/contactUs';
export {
  confirmDamagesReport,
  dismissDamageReportConnectionErrorPopup,
  getCarDamagesReport,
  onDamageReportListConnectionErrorPressed,
  openDamageReportScreen,
} from '../features/legacy/damageReport';
export { initFaq, updateFaqFilter, updateFaqSelectedItem } from '../features/legacy/faq';
export {
  addFavoriteFromFavorites,
  removeFavoriteFavorites,
  toggleEditModeFavorites,
} from '../features/legacy/favourites';
export { searchForCarsAccordingToFilters, searchScreenUpdateFlexible } from '../features/legacy/freeVehicleSearch';
export { gpsPopupCancelPressed, gpsPopupClose } from '../features/legacy/gpsPopup';
export {
  getFreeParkingSpots,
  getFreeVehicles,
  getPolygonsFromServer,
  getVehiclesAcoordingToMapRegion,
  onMainTabPressed,
  onMapRegionChange,
  onShowCarsFilterPressed,
  onShowParkingsFilterPressed,
  registerVehiclesInterval,
  setMapLoadedTrue,
  setTabsAccordingToAdminServices,
  showPricingPopup,
} from '../features/legacy/legacyMap';
export { tryAgainErrorPopupPressed, updateLoginForms, userApprovedAfterTempLoginPrn } from '../features/legacy/login';
export {
  activeDrivingParkingMarkerSelected,
  centerSelf,
  closeCardPanel,
  closeCardPanelPlease,
  closeParkingNavigation,
  getDirectionToParking,
  initTavroMapSelectedMarker,
  mapTapped,
  parkingMarkerSelected,
} from '../features/legacy/markers';
export {
  takingPictureForMenuProfileError,
  takingPictureForMenuProfileErrorClose,
  takingPictureForMenuProfileSuccess,
  toggleShareMyCarState,
} from '../features/legacy/menu';
export {
  closeRegistrationPopup,
  displayLoginPopup,
  onReservationTappedOrScanned,
  redirectToRegistration,
} from '../features/legacy/registrationPopups';
export { onPinCodeFullyFill, onPinCodeValueChanged, openClosePinCodePopup } from '../features/legacy/roundTripPin';
export { onLoginCancel, onLoginTapped } from '../features/map/vehicleMap/afterLogin';
export { a2AmarkerSelected, markerSelected } from '../features/map/vehicleMap/selectVehicle';
export {
  fetchAvailableLanguages,
  increaseDevMenuPressed,
  toggleMenuMembersPanleState,
  toggleMenuProfileState,
  updatePressCount,
} from '../features/menu/actions';
export { updateMenuSelectedUser } from '../features/menu/switchMember';
export {
  closeSearchScreenDatePicker,
  openSearchScreenDatePicker,
  searchScreenDatePickerConfirm,
} from '../features/planMyTrip/formActions';
export { getAddressByCoordinates, setLocationOnMap } from '../features/planMyTrip/place/mapActions';
export {
  getDeviceLocationForOpenPlanMyTrip,
  setLocationToCurrentLocation,
} from '../features/planMyTrip/place/placeActions';
export { getDeviceLocation } from '../features/position/deviceLocation';
export { confirmA2BReservation } from '../features/reserving/confirmReservation';
export {
  closeConfirmA2BReservationScreen,
  driverExceedReservationsLimitPopup,
  driverExceedReservationsLimitPopupPayingCustomer,
  hideRestrictionPopupErrorVisble,
  preAuthorizationFailPopup,
  preAuthorizationFailPopupExtend,
} from '../features/reserving/popupFlags';
export { onReservationTapped } from '../features/reserving/reserve';
export { getUpdatedUserData } from '../features/settings/advertising';
export { openFavoritesScreen } from '../features/settings/favourites';
export { settingsLanguageSelected } from '../features/settings/language';
export { validateEmail } from '../features/signIn/emailCheck';
export {
  initForgotPasswordReducer,
  resetEmailErrorForgotPassword,
  sendLinkForgotPasswordPressed,
  tryAgainErrorPopupPressedForgotPassword,
  validateEmailForgotPassword,
} from '../features/signIn/forgottenPassword';
export {
  getPhoneLoginAuthenticationCode,
  loginPressed,
  loginWithRefreshToken,
  phoneLoginPressed,
  updatePhoneLoginForms,
} from '../features/signIn/loginActions';
export { updateAppState } from '../features/start/wholeApp/phoneActions';
