import { distanceBetweenCoordinates } from '../../core/geo';
import { VehiclesRepository } from '../../data';
import { GeneralActionTypes, MapActionTypes, type AppThunk } from '../../store';

const NEARBY_KILOMETRES = 1.5;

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

/**
 * Offers the nearest vehicles when even these are too far to walk to. When the customer has changed the filters,
 * nothing is offered.
 */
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
