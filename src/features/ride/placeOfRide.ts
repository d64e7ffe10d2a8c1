import { getState, type Coordinates, type FlowState } from '../../store';

/** Where the ride is: with its customer, or while nobody knows where he is, where the vehicle was seen last. */
export function placeOfRide(trip?: FlowState | null): Coordinates {
  const { userLat, userLng, isAssumed } = getState().location;
  const seen = isAssumed ? trip?.locationDetails?.location : undefined;
  return { latitude: seen?.latitude ?? userLat, longitude: seen?.longitude ?? userLng };
}
