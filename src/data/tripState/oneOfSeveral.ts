import { A2A_FLOW_ID } from '../../core/operatorNumbers';
import { navigationRef } from '../../navigation/service';
import { getState } from '../../store';

/** The parameters of a page that is about one round trip of several. */
export interface OfTrip {
  reservationId?: number;
}

const isRoundTrip = ({ projectId }: { projectId: number }) => projectId === A2A_FLOW_ID;

/**
 * Names a round trip to its pages. Only who has several at once needs that, such as a rented car and another that is
 * booked for an hour: without a name, pages are about the one that is under way.
 */
export const oneOfSeveral = (reservationId?: number): OfTrip | undefined =>
  reservationId && getState().tavroStateManager.tavroState.filter(isRoundTrip).length > 1
    ? { reservationId }
    : undefined;

/** The trip that the open page names. */
export function tripOfPage() {
  const params = navigationRef.isReady() && navigationRef.getCurrentRoute()?.params;
  return params ? (params as OfTrip).reservationId : undefined;
}
