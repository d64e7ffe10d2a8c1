import { AddressRepository } from '../../data';
import { REGION_SELECTION } from '../../navigation/routes';
import { Actions, navigate } from '../../navigation/service';
import { GeneralActionTypes, type AppDispatch, type AppThunk } from '../../store';
import { fetchVehiclesAndParkingSpots } from '../map/vehicleSearch';
import { isFirsTimeNavigation } from '../trip/activeTrip';
import { handleDeepLinkNavigation } from './linksWhileRunning';
import { showUserPopupRegion } from './regions';

export async function offerRegions(dispatch: AppDispatch) {
  const regions: unknown = await AddressRepository.getRegionLocation(null, null);
  if (Array.isArray(regions)) await showUserPopupRegion(dispatch, regions, null);
}

/** Goes on to the first screen, and searches vehicles around the place that is assumed for the customer. */
export const beginWithoutPosition = (): AppThunk => (dispatch, getState) => {
  const { deepLink } = getState().mainReducer;
  if (deepLink) dispatch(handleDeepLinkNavigation(deepLink, getState().db.user));
  else isFirsTimeNavigation(getState());

  const { mainReducer, location } = getState();
  dispatch({ type: GeneralActionTypes.UPDATE_VEHICLES_SEARCH_TIME });
  dispatch(fetchVehiclesAndParkingSpots(location, mainReducer.returnTime, mainReducer.departureTime));
};

/** The customer goes on without a position, on the same page. Only the start has to hear of this answer. */
export const gpsPopupCancelPressed = (): AppThunk => (dispatch, getState) => {
  const isStarting = Actions.currentScene() === 'Splash';
  dispatch({ type: GeneralActionTypes.GET_DEVICE_LOCATION_SUCCESS });
  if (isStarting || !getState().mainReducer.selectedRegion) offerRegions(dispatch).catch(console.warn);
  if (isStarting) dispatch(beginWithoutPosition());
};

/** Called when the customer comes back from the system's settings. */
export const gpsPopupClose = (): AppThunk => (dispatch, getState) => {
  const { regions } = getState().mainReducer;
  dispatch({ type: GeneralActionTypes.GPS_ERROR_OCCURRED, show: true, regions });
  if (regions.length > 1) {
    dispatch({ type: GeneralActionTypes.SHOW_SELECT_YOUR_REGION_POPUP, payload: { show: true, regions } });
    navigate(REGION_SELECTION);
  }
};
