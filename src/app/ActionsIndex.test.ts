import { scriptedApp } from '../data/scripted/app';
import { dispatch, getState } from '../store';
import * as index from './ActionsIndex';

scriptedApp();

const offered = `
  a2AmarkerSelected activeDrivingParkingMarkerSelected addFavoriteFromFavorites carCategorySelected centerSelf
  changeEditInfoIsShowDeleteInfoSuccess changeEditInfoIsShowReceiveInfoSuccess closeCardPanel closeCardPanelPlease
  closeConfirmA2BReservationScreen closeParkingNavigation closeRegistrationPopup closeSearchScreenDatePicker
  confirmA2BReservation confirmDamagesReport contactUsPressOkAfterSuccess dismissDamageReportConnectionErrorPopup
  displayAsListView displayLoginPopup driverExceedReservationsLimitPopup
  driverExceedReservationsLimitPopupPayingCustomer fetchAvailableLanguages fetchCarCategories getAddressByCoordinates
  getCarCategories getCarDamagesReport getCarsData getDeviceLocation getDeviceLocationForOpenPlanMyTrip
  getDirectionToParking getFreeParkingSpots getFreeVehicles getListOfPossibleProblems getPhoneLoginAuthenticationCode
  getPolygonsFromServer getUpdatedUserData getVehiclesAcoordingToMapRegion gpsPopupCancelPressed gpsPopupClose
  hideRestrictionPopupErrorVisble increaseDevMenuPressed initFaq initForgotPasswordReducer initPropsShowResultMap
  initReviewRideState initTavroMapSelectedMarker isFilteredCarsAreAvaliable loginPressed loginWithRefreshToken logout
  mapTapped markerSelected onDamageReportListConnectionErrorPressed onLoginCancel onLoginTapped onMainTabPressed
  onMapRegionChange onPinCodeFullyFill onPinCodeValueChanged onReservationTapped onReservationTappedOrScanned
  onShowCarsFilterPressed onShowParkingsFilterPressed openCarsListViewMain openClosePinCodePopup
  openDamageReportScreen openFavoritesScreen openSearchScreenDatePicker parkingMarkerSelected phoneLoginPressed
  preAuthorizationFailPopup preAuthorizationFailPopupExtend redirectToRegistration registerVehiclesInterval
  removeFavoriteFavorites resetEmailErrorForgotPassword reviewRideContentChanged reviewRideRateChanged
  searchForCarsAccordingToFilters searchScreenDatePickerConfirm searchScreenUpdateFlexible sendingContactUs
  sendLinkForgotPasswordPressed setLocationOnMap setLocationToCurrentLocation setMapLoadedTrue
  setTabsAccordingToAdminServices settingsLanguageSelected showPricingPopup submitReviewForRide
  takingPictureForMenuProfileError takingPictureForMenuProfileErrorClose takingPictureForMenuProfileSuccess
  toggleEditModeFavorites toggleMenuMembersPanleState toggleMenuProfileState toggleShareMyCarState
  tryAgainErrorPopupPressed tryAgainErrorPopupPressedContactUs tryAgainErrorPopupPressedForgotPassword
  updateaActriveProblems updateAppState updateCarCategoriesObj updateContactUsFrom updateFaqFilter
  updateFaqSelectedItem updateListResultsCarFilter updateLoginForms updateMenuSelectedUser updatePhoneLoginForms
  updatePressCount userApprovedAfterTempLoginPrn validateEmail validateEmailContactUs validateEmailForgotPassword
  validateFullNameContactUs validatePhoneContactUs
`;

it('offers these actions and no others', () => {
  expect(Object.keys(index).sort()).toEqual(offered.trim().split(/\s+/).sort());
});

it('changes the language of the app and of the settings', () => {
  dispatch(index.settingsLanguageSelected('es'));
  const { mainReducer, settings } = getState();
  expect([mainReducer.selectedLanguage, settings.selectedLanguages]).toEqual(['es', 'es']);
});
