import { A2BcalcState, tripOfPage } from '../../../data';
import { Actions } from '../../../navigation/service';
import { exitApp } from '../../../platform/backHandler';
import { openSettings } from '../../../platform/openers';
import { OfflineActionTypes, type AppThunk, type RootState, type StoreAction } from '../../../store';
import { dialCallCenter } from '../../help/dialCallCenter';
import { purchasePackage } from '../../packages/purchase';
import { Permissions } from '../../permissions/permissionIds';
import { requestPermissionSafe } from '../../permissions/permissionManager';
import { setShowUpdateDriverLicensePopup } from '../../registration/upgradeFields';
import { driverExceedReservationsLimitPopupPayingCustomer, showIsInRangePopup } from '../../reserving/popupFlags';
import { setLowFuelPopupVisible } from '../../ride/popupFlags';
import { gpsPopupClose } from '../../start/gpsPopup';
import { toggleExitPopup } from '../../start/wholeApp/toggleExitPopup';
import { cancelReservation } from '../../trip/cancelReservation';
import { licenseTypePopupErrorVisble } from './licensePopup';

export const allowLocation = (): AppThunk<Promise<void>> => async (dispatch) => {
  await openSettings();
  dispatch(gpsPopupClose());
};

/** Opens the system's settings. The popup stays until the customer comes back. */
export const goToSettings = (): AppThunk => () => {
  openSettings().catch(console.warn);
};

/** Opens the offline screen, on which the ride goes on by Bluetooth alone. */
export const goOffline = (): AppThunk => (dispatch) => {
  dispatch({ type: OfflineActionTypes.CLOSE_OFFLINE_POPUP });
  Actions.OfflineScreen({ isBleUseScreen: true });
};

/** Closes the app. The popup closes first, since phones may keep the app in memory, and a browser keeps its page. */
export const leaveApp = (): AppThunk => (dispatch) => {
  dispatch(toggleExitPopup());
  exitApp();
};

export const isPaying = ({ db }: RootState) => !!db.user?.accountDetails;

/** Opens the page for a new card. For members who don't pay themselves it only closes the popup. */
export const addCard =
  (close: StoreAction): AppThunk =>
  (dispatch, getState) => {
    dispatch(close);
    if (isPaying(getState())) Actions.addCreditCard();
  };

export const seePlans = (): AppThunk => (dispatch) => {
  dispatch(driverExceedReservationsLimitPopupPayingCustomer(false));
  Actions.upgradePricePlan();
};

export const callUs = (): AppThunk => (dispatch) => {
  dispatch(licenseTypePopupErrorVisble(false));
  dispatch(dialCallCenter());
};

/** Leads to the pages for a new licence. The popup stays until the camera, which they need, may be used. */
export const updateLicense = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    await requestPermissionSafe(Permissions.CAMERA);
  } catch (refusal) {
    console.warn('The licence needs the camera', refusal);
    return;
  }
  dispatch(setShowUpdateDriverLicensePopup(false));
  Actions.licenseDetailsUpdate();
};

/** Cancels the reservation of a vehicle that turned out to be too far away. */
export const cancelFarVehicle = (): AppThunk => (dispatch, getState) => {
  const trip = A2BcalcState.filterState(getState().tavroStateManager.tavroState);
  dispatch(showIsInRangePopup(false));
  dispatch(cancelReservation(trip?.reservationId, trip?.projectId, 'carnotinrange'));
};

export const endWithLowFuel = (): AppThunk => (dispatch) => {
  dispatch(setLowFuelPopupVisible(false));
  Actions.endRideA2ACars({ reservationId: tripOfPage() });
};

/** Tries again to buy a package. The popup stays until that has worked. */
export const buyAgain = (): AppThunk => (dispatch, getState) => {
  const { packageSelected } = getState().packagesReducer;
  if (packageSelected !== null) dispatch(purchasePackage(packageSelected));
};
