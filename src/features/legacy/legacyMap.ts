/** Actions of the first map. No screen sends them any more. */
import { distanceBetweenCoordinates } from '../../core/geo';
import { RegionId } from '../../core/operatorNumbers';
import { messageOf } from '../../core/utils';
import { CarRepository, VehiclesRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { GeneralActionTypes, MapActionTypes, type AppThunk, type MapRegion, type MapVehicle } from '../../store';
import { fetchVehiclesAndParkingSpots, type Place } from '../map/vehicleSearch';
import { tells } from './tells';

const CAR_PARKING = 1;
const NOTABLE_MOVE = 1.5;

type User = { token?: string } | null;

const renewSearchTimes = { type: GeneralActionTypes.UPDATE_VEHICLES_SEARCH_TIME };

const {
  ON_MAIN_TAB_PRESSED,
  ON_SHOW_CARS_FILTER_PRESSED,
  ON_SHOW_PARKINGS_FILTER_PRESSED,
  ON_MAP_REGION_CHANGED,
  SET_MAP_LOADED_TRUE,
  SET_SWITCH_TOGGLE,
  SHOW_PRICING_POPUP,
} = GeneralActionTypes;

export const onMainTabPressed = tells(ON_MAIN_TAB_PRESSED, (isSelected: boolean) => ({ isSelected }));
export const onShowCarsFilterPressed = tells(ON_SHOW_CARS_FILTER_PRESSED);
export const onShowParkingsFilterPressed = tells(ON_SHOW_PARKINGS_FILTER_PRESSED);
export const onMapRegionChange = tells(ON_MAP_REGION_CHANGED, (region: MapRegion) => ({ region }));
export const setMapLoadedTrue = tells(SET_MAP_LOADED_TRUE);
export const showPricingPopup = tells(SHOW_PRICING_POPUP, (vehicle: MapVehicle) => ({ vehicle }));
export const onToggleChange = tells(SET_SWITCH_TOGGLE, (value: boolean, prop: string) => ({ action: { value, prop } }));

export const getFreeParkingSpots =
  (latitude: number, longitude: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const spots = await CarRepository.availableParkings(latitude, longitude, CAR_PARKING);
    const parkings = spots.map((spot) => ({
      ...spot,
      location: { longitude: spot.longitude, latitude: spot.latitude, address: spot.address },
    }));
    dispatch({ type: GeneralActionTypes.GET_PARKING_SPOTS_A2B, parkings });
  };

/** Searches again unless the map was only nudged. */
export const getVehiclesAcoordingToMapRegion =
  (position: Place | false, _region?: unknown, _zoom?: unknown, user?: User): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { location, mainReducer } = getState();
    if (position) {
      const { userLat, userLng } = location;
      const moved = distanceBetweenCoordinates(position.userLat, position.userLng, userLat, userLng, 'K');
      if (moved > 0 && moved < NOTABLE_MOVE) return;
    }
    const { returnTime, departureTime } = mainReducer;
    await dispatch(fetchVehiclesAndParkingSpots(position || location, returnTime, departureTime, user));
    dispatch(renewSearchTimes);
  };

export const registerVehiclesInterval = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { location, mainReducer } = getState();
  await dispatch(fetchVehiclesAndParkingSpots(location, mainReducer.returnTime, mainReducer.departureTime));
  dispatch(renewSearchTimes);
};

export const getFreeVehicles =
  (user: User, returnTime: Date, departureTime: Date): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(fetchVehiclesAndParkingSpots(getState().location, returnTime, departureTime, user));
    dispatch({ type: GeneralActionTypes.GET_FREE_VEHICLES });
  };

export const getPolygonsFromServer = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const { polygons } = await VehiclesRepository.getPolygons();
    dispatch({ type: GeneralActionTypes.GET_POLYGONS_FROM_SERVER_SUCCESS, payload: polygons });
  } catch (error) {
    dispatch({ type: GeneralActionTypes.LOAD_USER_FAIL, message: messageOf(error) });
  }
};

export const fetchParkingAndPolygonsLegend =
  (region?: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const { db, mainReducer } = getState();
      const { parkingAndPolygonLegend: legend } = await VehiclesRepository.getParkingAndPolygonsLegend(
        db.user,
        region || mainReducer.selectedRegion || RegionId.ostrel,
      );
      dispatch({
        type: MapActionTypes.GET_POLYGONS_LEGEND_FROM_SERVER_SUCCESS,
        mainMapLegend: legend.filter(({ inRide }) => !inRide),
        activeRideLegend: legend.filter(({ inRide }) => inRide),
      });
    } catch (error) {
      const { message } = error as Error;
      dispatch({ type: MapActionTypes.GET_POLYGONS_LEGEND_FROM_SERVER_FAIL, message });
    }
  };

export const openSwitchItemList =
  (isFromA2A: boolean): AppThunk =>
  (dispatch) => {
    Actions.navigateTo('switchItemList');
    dispatch({ type: GeneralActionTypes.INIT_SWITCH_ITEMS, isFromA2A });
  };

export const setTabsAccordingToAdminServices = (): AppThunk => (dispatch, getState) => {
  const { roundTrip, oneWay } = getState().admin.settings?.carSharingServices ?? {};
  dispatch({ type: GeneralActionTypes.SET_TABS_ACCORDING_TO_ADMIN_SERVICES, roundTrip, oneWay: !!oneWay });
};
