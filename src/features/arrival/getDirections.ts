import { messageOf } from '../../core/utils';
import { AddressRepository, callServer } from '../../data';
import { ReservedCarActionTypes as Reserved, type Coordinates } from '../../store';

interface Place {
  lat: number;
  lng: number;
}

/** Removes the drawn way from the arrival map, such as that to an earlier vehicle. */
export const forgetDirections = () => ({
  type: Reserved.GET_DIRECTIONS_SUCCESS,
  payload: null as Coordinates[] | null,
});

/** Finds the way on foot; until it is there, and without one, the map shows none. */
export const getDirections = (from: Place, to: Place) =>
  callServer(() => AddressRepository.getDirections(from, to), {
    began: { type: Reserved.GET_DIRECTIONS },
    succeeded: (way) => ({ type: Reserved.GET_DIRECTIONS_SUCCESS, payload: way || null }),
    failed: (error) => ({ type: Reserved.GET_DIRECTIONS_FAIL, message: messageOf(error) }),
    refusals: 'untold',
  });
