import { getRegionContainsCoordinates } from '../../core/geo';
import type { MapRegion } from '../../platform/map';
import type { Coordinates } from '../../store';

const WIDER = 8;
const WHOLE_WORLD = { latitudeDelta: 80, longitudeDelta: 160 };
const NEAR = 0.01;

const isKnown = ({ latitude, longitude }: Coordinates) => !!latitude && !!longitude;

/** The part of the map with the customer and the vehicle, or the vehicle alone while nobody knows where he is. */
export function framing(customer: Coordinates | undefined, vehicle: Coordinates): MapRegion | undefined {
  if (!customer || !isKnown(customer)) {
    return isKnown(vehicle) ? { ...vehicle, latitudeDelta: NEAR, longitudeDelta: NEAR } : undefined;
  }
  const { latitude, longitude, latitudeDelta, longitudeDelta } = getRegionContainsCoordinates(
    customer.latitude,
    customer.longitude,
    vehicle.latitude,
    vehicle.longitude,
  );
  return {
    latitude: latitude + Math.abs(vehicle.latitude - customer.latitude),
    longitude: longitude + Math.abs(vehicle.longitude - customer.longitude),
    latitudeDelta: Math.min(latitudeDelta * WIDER, WHOLE_WORLD.latitudeDelta),
    longitudeDelta: Math.min(longitudeDelta * WIDER, WHOLE_WORLD.longitudeDelta),
  };
}
