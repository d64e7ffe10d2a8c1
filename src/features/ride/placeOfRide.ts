import { getState, type Coordinates, type FlowState } from '../../store';

/** Where the customer is, or if that is unknown, where the vehicle was last. */
export function placeOfRide(trip?: FlowState | null): Coordinates {
  const { userLat, userLng, isAssumed } = getState().location;
  const seen = isAssumed ? trip?.locationDetails?.location : undefined;
  return { latitude: seen?.latitude ?? userLat, longitude: seen?.longitude ?? userLng };
}
