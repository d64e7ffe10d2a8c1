import { CarRepository, VehiclesRepository } from '../../../data';
import type { MapBounds } from '../../../platform/map';
import { GeneralActionTypes as General, type AppDispatch, type AppThunk, type Coordinates } from '../../../store';
import { LocationManager } from '../../session/position/locationManager';

const DEFAULT_ZOOM = 12;
export const WHOLE_REGION_ZOOM = 11;

interface Position {
  coords?: Coordinates;
}

/**
 * Loads the free vehicles, city points and rental hubs of the visible part, or without bounds those around the
 * position. An answer that is lost leaves the map as it is.
 */
export const v2FetchVehiclesAndParkingSpots =
  (position?: Position | null, zoom = DEFAULT_ZOOM, boundaries?: Partial<MapBounds> | null): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const found: object | null | undefined =
      position ?? (await LocationManager.getCurrentPosition().catch(() => null));
    const { coords }: Position = found ?? {};
    if (!coords?.latitude && !coords?.longitude) return;
    dispatch({ type: General.SAVE_MAP_COORDS, mapCurrentCoords: coords });
    try {
      const { latitude, longitude } = coords;
      const answer = await VehiclesRepository.v2FreeVehiclesWithParkingSpots(latitude, longitude, zoom, boundaries);
      dispatch({ type: General.GET_CARS_FROM_SERVER_SUCCESS_v2, ...answer, boundaries });
    } catch (error) {
      console.warn(`Cars didnt parsed well, error = ${(error as Error).message}`);
    }
  };

/** Loads the free parking spots around a point. A failure leaves the last ones. */
export async function getFreeParkingSpots(latitude: number, longitude: number, dispatch: AppDispatch) {
  const spots = await CarRepository.availableParkings(latitude, longitude).catch(() => null);
  if (!Array.isArray(spots)) return;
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
    dispatch({ type: General.LOAD_USER_FAIL, payload: (error as Error).message });
  }
};
