import { newestOnly } from '../../core/newest';
import { CarRepository } from '../../data';
import { RideActionTypes as Ride, type AppThunk, type FreeParkingSpot } from '../../store';

const newQuestion = newestOnly();

type Around = [latitude: number, longitude: number, modalityId?: number, vType?: number];

/**
 * Loads the spots where a ride may end around a place, and resolves with the nearest one. After a failure the old spots
 * stay.
 */
export const getParkingSpots =
  (...around: Around): AppThunk<Promise<FreeParkingSpot | undefined>> =>
  async (dispatch) => {
    const isNewest = newQuestion();
    const spots = await CarRepository.availableParkings(...around).catch(() => null);
    if (!isNewest() || !Array.isArray(spots)) return undefined;
    const parkings = spots.map((spot) => {
      const { longitude, latitude, address } = spot;
      return { ...spot, location: { longitude, latitude, address } };
    });
    dispatch({ type: Ride.GET_PARKING_SPOTS, parkings });
    const away = ({ distance = Infinity }: FreeParkingSpot) => distance;
    return [...parkings].sort((one, other) => away(one) - away(other)).at(0);
  };

/** Like `getParkingSpots`, for another place: the old spots are removed at once. */
export const refreshParkingSpots =
  (...around: Around): AppThunk<Promise<FreeParkingSpot | undefined>> =>
  (dispatch) => {
    dispatch({ type: Ride.CLEAR_PARKINGS });
    return dispatch(getParkingSpots(...around));
  };

/** The ride for which the spots were loaded. */
let listedRide: number | undefined;

/** Loads the spots for a ride. Until they have come, the old ones stay, but only if they belong to the same ride. */
export const getParkingSpotsOfRide =
  (reservationId: number, ...around: Around): AppThunk<Promise<FreeParkingSpot | undefined>> =>
  (dispatch) => {
    const load = reservationId === listedRide ? getParkingSpots : refreshParkingSpots;
    listedRide = reservationId;
    return dispatch(load(...around));
  };
