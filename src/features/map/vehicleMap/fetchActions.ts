import { showCustomMessage } from '../../../core/messages';
import { newestOnly } from '../../../core/newest';
import { messageOf } from '../../../core/utils';
import { CarRepository, VehiclesRepository } from '../../../data';
import type { MapBounds } from '../../../platform/map';
import { GeneralActionTypes as General, type AppDispatch, type AppThunk, type Coordinates } from '../../../store';
import { LocationManager } from '../../position/locationManager';

const DEFAULT_ZOOM = 12;
export const WHOLE_REGION_ZOOM = 11;

interface Position {
  coords?: Coordinates;
}

/** When a failed search is tried again. The trip state is asked for as often. */
const NEXT_TRY = 10_000;

const newSearch = newestOnly();

/**
 * Makes the search for vehicles. Its answer counts until a newer search begins, and without an answer it is tried
 * again. When it fails over an empty map, the customer is told why.
 */
const search =
  (coords: Coordinates, zoom: number, boundaries?: Partial<MapBounds> | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isNewest = newSearch();
    const { latitude, longitude } = coords;
    try {
      const answer = await VehiclesRepository.v2FreeVehiclesWithParkingSpots(latitude, longitude, zoom, boundaries);
      if (isNewest()) dispatch({ type: General.GET_CARS_FROM_SERVER_SUCCESS_v2, ...answer, boundaries });
    } catch (error) {
      console.warn('No vehicles', error);
      if (!isNewest()) return;
      if (!getState().v2MapReducer.vehicles.length) showCustomMessage(error);
      setTimeout(() => isNewest() && dispatch(search(coords, zoom, boundaries)), NEXT_TRY);
    }
  };

/**
 * Loads the free vehicles, cities and rental hubs in the visible part of the map, or without bounds those around the
 * position.
 */
export const v2FetchVehiclesAndParkingSpots =
  (position?: Position | null, zoom = DEFAULT_ZOOM, boundaries?: Partial<MapBounds> | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const found: object | null | undefined = position ?? (await LocationManager.getCurrentPosition().catch(() => null));
    const { coords }: Position = found ?? {};
    if (!coords?.latitude && !coords?.longitude) return;
    dispatch({ type: General.SAVE_MAP_COORDS, mapCurrentCoords: coords });
    await dispatch(search(coords, zoom, boundaries));
  };

/** Loads the free parking spots around a point. After a failure the last ones stay. */
export async function getFreeParkingSpots(latitude: number, longitude: number, dispatch: AppDispatch) {
  const spots = await CarRepository.availableParkings(latitude, longitude).catch(() => null);
  if (!spots) return;
  const a2bParkings = spots.map((spot) => ({
    ...spot,
    location: { longitude: spot.longitude, latitude: spot.latitude, address: spot.address },
  }));
  dispatch({ type: General.GET_PARKING_SPOTS_A2B_V2, a2bParkings });
}

/** Loads the areas where vehicles may be left. */
export const getPolygonsFromServer = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const { polygons } = await VehiclesRepository.getPolygons();
    dispatch({ type: General.GET_POLYGONS_FROM_SERVER_SUCCESS, payload: polygons });
  } catch (error) {
    dispatch({ type: General.LOAD_USER_FAIL, payload: messageOf(error) });
  }
};
