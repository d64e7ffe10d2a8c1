import { CITY_EDITION, conf, homeRegions, ISLAND_EDITION, MAIN_EDITION } from '../../core/editions';
import { eventBus } from '../../core/eventBus';
import { RegionId } from '../../core/operatorNumbers';
import { AddressRepository, http, UserRepository, VehiclesRepository } from '../../data';
import { REGION_SELECTION } from '../../navigation/routes';
import { Actions, navigate, reset } from '../../navigation/service';
import { getLastLocation } from '../../platform/nativeLocation';
import { withSpare } from '../../platform/withSpare';
import {
  GeneralActionTypes,
  getState,
  MapActionTypes,
  UserLocationActionTypes,
  type AppDispatch,
  type AppThunk,
  type Coordinates,
  type Region,
} from '../../store';
import { userChangeLocation } from '../position/deviceLocation';
import { ostrel, quenza, showOnMap } from '../position/homeRegion';
import { splashAnimationFinished } from './splashEnd';

/** In milliseconds. */
const PATIENCE = 5000;

const dorvia: Coordinates = { latitude: 32.065165, longitude: 34.783402 };

/** Where the map opens when the position isn't known, in editions with a home region. */
const homePlaces: Record<string, Coordinates> = {
  [MAIN_EDITION]: dorvia,
  [CITY_EDITION]: dorvia,
  [ISLAND_EDITION]: quenza,
};

const regionLabels: Record<number, string> = {
  [RegionId.ostrel]: '_Ostrel',
  [RegionId.quenza]: '_Quenza',
  [RegionId.varnholt]: '_Brenmark_Varnholt',
  [RegionId.kelvrau]: '_Brenmark_Kelvrau',
  [RegionId.lunde]: '_Brenmark_Lunde',
  [RegionId.dorvia]: '_Dorvia',
};

const setRegionHeader = (id: number) => {
  http.defaults.headers.common['g-region'] = id;
};

const offerRegions = (show: boolean, regions: Region[]) => ({
  type: GeneralActionTypes.SHOW_SELECT_YOUR_REGION_POPUP,
  payload: { show, regions },
});

function chooseRegion(dispatch: AppDispatch, regions: Region[]) {
  dispatch(offerRegions(true, regions));
  // Without a list the customer couldn't choose, and no way would lead back to the splash.
  if (!regions.length) return;
  if (Actions.currentScene() === 'Splash') reset(REGION_SELECTION);
  else navigate(REGION_SELECTION);
}

/** The regions around a place. Empty when the look-up failed. */
const regionsAround = (place?: Coordinates) =>
  withSpare(PATIENCE, async () => {
    const answer: unknown = await AddressRepository.getRegionLocation(
      place?.latitude ?? null,
      place?.longitude ?? null,
    );
    if (!Array.isArray(answer)) throw answer;
    return answer as Region[];
  }).catch((error: unknown) => {
    console.warn('The regions could not be found', error);
    return [];
  });

/** Finds the region of a guest. */
export async function getUserRegion(dispatch: AppDispatch) {
  try {
    const position: Coordinates | undefined = await getLastLocation().catch(() => undefined);
    const home = homePlaces[conf.overRideBundleId];
    if (home) {
      // The home region's place is looked up only when the phone doesn't know its own.
      const [region] = position ? [position] : await regionsAround();
      const latitude = region?.latitude ?? home.latitude;
      const longitude = region?.longitude ?? home.longitude;
      eventBus.emit('user_location_change', { latitude, longitude });
      if (!position) dispatch(showOnMap({ latitude, longitude }));
      // A region that a link has named meanwhile stays.
      dispatch(selectYourRegion(getState().mainReducer.selectedRegion ?? homeRegions[conf.overRideBundleId]));
    } else if (position) {
      await showUserPopupRegion(dispatch, await regionsAround(position), position);
    } else {
      dispatch({ type: GeneralActionTypes.TOOGLE_LOCATIONIS_DISABLE });
      chooseRegion(dispatch, await regionsAround());
    }
  } catch (error) {
    console.warn('The region could not be found', error);
  }
}

/** Takes a single region at once, and lets a newcomer choose among several. */
export async function showUserPopupRegion(dispatch: AppDispatch, regions: Region[], position: Coordinates | null) {
  const user = await UserRepository.getFirst();
  if (regions.length > 1 && !user) chooseRegion(dispatch, regions);
  if (regions.length !== 1) return;
  const [region] = regions;
  const latitude = region.latitude ?? ostrel.latitude;
  const longitude = region.longitude ?? ostrel.longitude;
  dispatch(offerRegions(false, regions));
  dispatch(position ? userChangeLocation(position.latitude, position.longitude) : showOnMap({ latitude, longitude }));
  dispatch(selectYourRegion(region.id));
  dispatch(splashAnimationFinished());
  setRegionHeader(region.id);
}

export const selectYourRegion =
  (regionId: number): AppThunk =>
  (dispatch, getState) => {
    const { locationIsDisable, regions } = getState().mainReducer;
    const region = regions.find(({ id }) => id === regionId);
    setRegionHeader(regionId);
    if (locationIsDisable) {
      if (region?.latitude && region.longitude) dispatch(showOnMap(region));
      const position = { lat: region?.latitude, long: region?.longitude };
      dispatch({ type: MapActionTypes.TAKE_ME_TO_SELECTED_REGION, position });
    } else {
      dispatch({ type: GeneralActionTypes.TOOGLE_LOCATIONIS_DISABLE, selectedRegion: regionId });
    }
    dispatch({ type: GeneralActionTypes.SELECT_YOUR_REGION, payload: { selectedRegion: regionId } });
    dispatch(getFiltersByRegion(regionId));
    dispatch(locationAndRegion(regionId));
    dispatch(splashAnimationFinished());
  };

export const getFiltersByRegion =
  (regionId: number | false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const filters = await VehiclesRepository.getFiltersByRegion(
        regionId || getState().mainReducer.selectedRegion || RegionId.ostrel,
      );
      const activeQuickFilter = Object.keys(filters).filter((name) => filters[name].state === 'active');
      dispatch({ type: GeneralActionTypes.GET_FILTERS_BY_REGION_SUCCESS, filters, activeQuickFilter });
    } catch {
      dispatch({ type: GeneralActionTypes.GET_FILTERS_BY_REGION_ERROR });
    }
  };

export const locationAndRegion =
  (regionId: number): AppThunk =>
  (dispatch) => {
    dispatch({ type: UserLocationActionTypes.FIRST_ENTER_LOCATION, payload: regionLabels[regionId] });
  };

export const setSelctedLanguage = (): AppThunk<Promise<void>> => async (dispatch) => {
  const selectedLanguage = await UserRepository.getLanguage();
  dispatch({ type: GeneralActionTypes.SET_SELECTED_LANGUAGE, selectedLanguage });
};
