import { http } from '../../data';
import type { Coordinates } from '../../platform/location';

/** All later requests tell the server where the customer stands. */
export function setPositionHeaders({ latitude, longitude }: Coordinates) {
  Object.assign(http.defaults.headers.common, { 'x-location-lat': latitude, 'x-location-lon': longitude });
}
