import { A2AcalcState, A2BcalcState } from '../../data';
import type { FlowState } from '../../store';

/** Opens the screen where the customer's trip now stands, a round trip first. */
export function navigateByState(trips: FlowState[]) {
  const trip = A2AcalcState.filterState(trips) ?? A2BcalcState.filterState(trips);
  trip?.routToScreen?.(trip.scene);
}

export const v2MainUtils = { navigateByState };
