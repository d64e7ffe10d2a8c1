import { A2AcalcState, A2BcalcState } from '../../data';
import { reset } from '../../navigation/service';
import type { FlowState, RootState } from '../../store';

/** Opens the screen where the customer's trip now stands, a round trip first. */
export function navigateByState(trips: FlowState[]) {
  const trip = A2AcalcState.filterState(trips) ?? A2BcalcState.filterState(trips);
  trip?.routToScreen?.(trip.scene);
}

/** Opens the running trip over the map, which answers for the whole app, or the map alone. */
export function isFirsTimeNavigation({ tavroStateManager: { tavroState } }: RootState) {
  reset('main');
  navigateByState(tavroState);
}

export const v2MainUtils = { navigateByState };
