import { messageOf } from '../../core/utils';
import { AddressRepository, callServer } from '../../data';
import { ReservedCarActionTypes as Reserved, type Coordinates } from '../../store';

interface Place {
  lat: number;
  lng: number;
}

/** Takes the drawn way off the arrival map, since it may lead to an earlier vehicle. */
export const forgetDirections = () => ({
  type: Reserved.GET_DIRECTIONS_SUCCESS,
  payload: null as Coordinates[] | null,
});

/** Finds the way on foot. Until it has come, and when there is none, the map shows no way. */
export const getDirections = (from: Place, to: Place) =>
  callServer(() => AddressRepository.getDirections(from, to), {
    began: { type: Reserved.GET_DIRECTIONS },
    succeeded: (way) => ({ type: Reserved.GET_DIRECTIONS_SUCCESS, payload: way || null }),
    failed: (error) => ({ type: Reserved.GET_DIRECTIONS_FAIL, message: messageOf(error) }),
    refusals: 'untold',
  });
