import type { FlowState } from '../../store';

const ROUND_TRIP = 1;
const ONE_WAY = 5;

/** Opens the screen where the customer's trip now stands, a round trip first. */
export function navigateByState(trips: FlowState[]) {
  const trip =
    trips.find(({ projectId }) => projectId === ROUND_TRIP) ?? trips.find(({ projectId }) => projectId === ONE_WAY);
  trip?.routToScreen?.(trip.scene);
}

export const v2MainUtils = { navigateByState };
