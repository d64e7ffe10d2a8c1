import { distanceBetweenCoordinates } from '../../core/geo';
import { AddressRepository, VehiclesRepository } from '../../data';
import { REGION_SELECTION } from '../../navigation/routes';
import { Actions, navigate } from '../../navigation/service';
import { isConnected } from '../../platform/reachability';
import * as storage from '../../platform/storage';
import {
  GeneralActionTypes,
  MapActionTypes,
  type AppDispatch,
  type AppThunk,
} from '../../store';
import { isFirsTimeNavigation } from './activeTrip';
import { later } from './later';
import { handleDeepLinkNavigation } from './links';
import { showUserPopupRegion } from './regions';

const BICYCLE_PARKING = 4;
const NEARBY_KILOMETRES = 1.5;
const QUEUED_EVENTS = 'offlineBLEEvents';

export async function getParkings(dispatch: AppDispatch) {
  try {
    const list = await VehiclesRepository.getParkings();
    const parkings = Object.fromEntries(list.map((parking) => [parking.id, parking]));
    const mobikeParkings = Object.values(parkings).filter(({ modality }) => modality === BICYCLE_PARKING);
    dispatch({ type: GeneralActionTypes.GET_PARKINGS_SUCCESS, parkings, mobikeParkings });
  } catch {
    dispatch({ type: GeneralActionTypes.GET_PARKINGS_ERRROR });
  }
}

/** Sends what the vehicles' Bluetooth units reported while the phone was offline. */
export const checkStorageBLEEvents = (): AppThunk<Promise<void>> => async () => {
  try {
    const queued = await storage.getItem(QUEUED_EVENTS);
    if (!queued || !(await isConnected())) return;
    const { logBleEvents } = await later.bluetooth();
    const sent: unknown[] = JSON.parse(queued);
    await logBleEvents(sent);
    // Events that came in the meantime stay for the next time.
    const remaining = JSON.parse((await storage.getItem(QUEUED_EVENTS)) ?? '[]').slice(sent.length);
    if (remaining.length) await storage.setItem(QUEUED_EVENTS, JSON.stringify(remaining));
    else await storage.removeItem(QUEUED_EVENTS);
  } catch (error) {
    console.warn('Queued Bluetooth events stay for the next start', error);
  }
};

const groups = ['aToA', 'aToB', 'aToBMoped', 'aToBMobike'] as const;
type Group = (typeof groups)[number];

interface Nearest {
  key: Group;
  distance: number;
  vType: number | null;
}

export interface Place {
  userLat: number;
  userLng: number;
}

type Vehicle = { location: { latitude: number; longitude: number }; vType?: number | null };
type Found = Record<Group, Vehicle[]>;

const getTheNearestVehicles = (found: Found, { userLat, userLng }: Place): Nearest[] =>
  groups
    .filter((key) => found[key]?.length)
    .map((key) => {
      const [{ location, vType }] = found[key];
      const distance = distanceBetweenCoordinates(location.latitude, location.longitude, userLat, userLng, 'K');
      return { key, distance, vType: vType ?? null };
    });

/** The nearest group when even that is too far to walk; filters that were changed switch the offer off. */
function checkIfShowNoVehiclesCard(nearest: Nearest[], quickFilters?: Record<string, { state?: string }>) {
  const untouched = Object.values(quickFilters ?? {}).every(({ state }) => state === 'default' || state === 'active');
  if (!quickFilters || !untouched) return false;
  const closest = nearest.reduce((best, one) => (one.distance < best.distance ? one : best));
  return closest.distance > NEARBY_KILOMETRES && closest;
}

let isFirstSearch = true;

export const fetchVehiclesAndParkingSpots =
  (place: Place, returnTime: Date, departureTime: Date, user?: { token?: string } | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: GeneralActionTypes.GET_CARS_FROM_SERVER });
    try {
      const found = await VehiclesRepository.freeVehiclesWithParkingSpots(
        place.userLat,
        place.userLng,
        0,
        true,
        departureTime,
        returnTime,
        user,
      );
      const nearestVehicles = getTheNearestVehicles(found, place);
      if (!nearestVehicles.length) throw new Error('No result from server');
      const far = isFirstSearch && checkIfShowNoVehiclesCard(nearestVehicles, getState().admin.settings?.quickFilters);
      dispatch({ type: MapActionTypes.NEAREST_VEHICLES, nearestVehicles });
      dispatch({
        type: GeneralActionTypes.GET_CARS_FROM_SERVER_SUCCESS,
        parkingsA2A: found.availableParkingsA2A,
        parkingsA2B: found.availableParkingsA2B,
        aToA: found.aToA,
        aToB: found.aToB,
        aToBMoped: found.aToBMoped,
        aToBMobike: found.aToBMobike,
        noCarsNearby: far && found[far.key][0],
      });
      isFirstSearch = false;
      dispatch({ type: MapActionTypes.UPDATE_TAVRO_MAP });
    } catch (error) {
      console.warn('The vehicle search gave nothing', error);
    }
  };

async function offerRegions(dispatch: AppDispatch) {
  const regions: unknown = await AddressRepository.getRegionLocation(null, null);
  if (Array.isArray(regions)) await showUserPopupRegion(dispatch, regions, null);
}

/** The customer goes on without a position. */
export const gpsPopupCancelPressed = (): AppThunk => (dispatch, getState) => {
  const { deepLink } = getState().mainReducer;
  dispatch({ type: GeneralActionTypes.GET_DEVICE_LOCATION_SUCCESS });
  if (deepLink) dispatch(handleDeepLinkNavigation(deepLink, getState().db.user));
  // Newcomers are asked over the tutorial, and go on with it.
  else if (Actions.currentScene() !== 'introTutorial') isFirsTimeNavigation(getState());
  offerRegions(dispatch).catch(console.warn);

  const { mainReducer, location } = getState();
  dispatch({ type: GeneralActionTypes.UPDATE_VEHICLES_SEARCH_TIME });
  dispatch(fetchVehiclesAndParkingSpots(location, mainReducer.returnTime, mainReducer.departureTime));
};

/** The customer comes back from the system settings. */
export const gpsPopupClose = (): AppThunk => (dispatch, getState) => {
  const { regions } = getState().mainReducer;
  dispatch({ type: GeneralActionTypes.GPS_ERROR_OCCURRED, show: true, regions });
  if (regions.length > 1) {
    dispatch({ type: GeneralActionTypes.SHOW_SELECT_YOUR_REGION_POPUP, payload: { show: true, regions } });
    navigate(REGION_SELECTION);
  }
};

export const hideBottomNavigation =
  (hidden: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.HIDE_BOTTOM_NAVIGATION, hideBottomNavigation: hidden });
  };

export const toggleExitPopup = (): AppThunk => (dispatch) => {
  dispatch({ type: GeneralActionTypes.TOGGLE_EXIT_POPUP });
};
