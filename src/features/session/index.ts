export { navigateByState, v2MainUtils } from './activeTrip';
export { checkIsUserLoggedIn } from './attribution';
export { handleDeepLinkNavigation, setDeepLinkPath } from './links';
export * from './legacyMap';
export { pathOf } from './linkParts';
export {
  fetchVehiclesAndParkingSpots,
  getParkings,
  gpsPopupCancelPressed,
  gpsPopupClose,
  hideBottomNavigation,
  toggleExitPopup,
} from './mainScreen';
export * from './position';
export {
  getFiltersByRegion,
  islandRegionOf,
  locationAndRegion,
  selectYourRegion,
  setDefualtCoordsWhenNoGps,
  setSelctedLanguage,
  showUserPopupRegion,
} from './regions';
export { AdminRepository } from './remoteConfig';
export { splashAnimationFinished } from './splashEnd';
export {
  getUser,
  initSecondaryDriverReason,
  logout,
  phoneVerification,
  setUserData,
  updateSecondaryDriverReason,
  VERIFY_PHONE_ENUM,
} from './userData';
