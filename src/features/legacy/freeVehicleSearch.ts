import { distanceBetweenCoordinates, getRegionContainsCoordinates } from '../../core/geo';
import { messageOf } from '../../core/utils';
import { A2A_TYPE, A2B_TYPE, VehiclesRepository } from '../../data';
import { Actions } from '../../navigation/service';
import { MapActionTypes as Map, type AppThunk, type StoreAction } from '../../store';

export const searchScreenUpdateFlexible = (isFlexible: boolean) => ({
  type: Map.SEARCH_SCREEN_UPDATE_FLEXIBLE,
  isFlexible,
});
export const getAddressByCoordinatesAnswer = () => ({ type: Map.GET_ADDRESS_BY_COORDINATES_ANSWER });

const failed = (message?: string) => ({
  type: Map.SEARCH_FOR_CARS_ACCORDING_TO_FILTERS_ERROR,
  message,
  isRefreshing: false,
  connectionError: true,
});

export const openLoadingScreen = () => failed();

/** The older search, by place and time alone. Settings name how far away the nearest car may stand, in kilometres. */
export const searchForCarsAccordingToFilters =
  (
    latitude: number,
    longitude: number,
    start: Date,
    end: Date,
    isRoundTrip: boolean,
    isFlexible: boolean,
    { search_map_x_distance_from_car: reach = 0 }: { search_map_x_distance_from_car?: number } = {},
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Map.SEARCH_FOR_CARS_ACCORDING_TO_FILTERS });
    try {
      const type = isRoundTrip ? A2A_TYPE : A2B_TYPE;
      const found = await VehiclesRepository.freeVehiclesWithParkingSpots(
        latitude,
        longitude,
        type,
        isFlexible,
        start,
        end,
      );
      const [nearestMarker] = found.aToA
        .map(({ location }) => ({
          latitude: location.latitude,
          longitude: location.longitude,
          distance: distanceBetweenCoordinates(latitude, longitude, location.latitude, location.longitude, 'K'),
        }))
        .filter(({ distance }) => reach <= 0 || distance <= reach)
        .sort((one, other) => one.distance - other.distance);
      const region = nearestMarker
        ? getRegionContainsCoordinates(nearestMarker.latitude, nearestMarker.longitude, latitude, longitude)
        : {};
      dispatch({
        type: Map.SEARCH_FOR_CARS_ACCORDING_TO_FILTERS_SUCCESS,
        parkingsA2A: found.availableParkingsA2A,
        parkingsA2B: found.availableParkingsA2B,
        aToA: found.aToA,
        aToB: found.aToB,
        nearestMarker: nearestMarker ?? null,
        region,
        start,
        end,
      } as unknown as StoreAction);
      Actions.planMyTripShowResultMap();
    } catch (error) {
      dispatch(failed(messageOf(error)));
    }
  };
