import { http } from '../../data';
import type { Coordinates } from '../../platform/location';

/** Adds the customer's position to the headers of all later requests. */
export function setPositionHeaders({ latitude, longitude }: Coordinates) {
  Object.assign(http.defaults.headers.common, { 'x-location-lat': latitude, 'x-location-lon': longitude });
}
