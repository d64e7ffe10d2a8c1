import { navigationRef } from '../../navigation/service';

/** The parameters of a page that is about one round trip. A customer may have several at once. */
export interface OfTrip {
  reservationId?: number;
}

/** The trip that the open page names, for what lies over it, such as popups. */
export function tripOfPage() {
  const params = navigationRef.isReady() && navigationRef.getCurrentRoute()?.params;
  return params ? (params as OfTrip).reservationId : undefined;
}
