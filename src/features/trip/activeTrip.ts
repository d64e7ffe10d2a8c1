import { A2AcalcState, A2BcalcState, MainStatusEnum } from '../../data';
import { reset } from '../../navigation/service';
import type { FlowState, RootState } from '../../store';

/** The trip that needs its customer most: one that is under way before one that waits, then a round trip first. */
export function leadingTrip(trips: FlowState[]) {
  const known = [A2AcalcState.filterState(trips), A2BcalcState.filterState(trips)].filter((trip) => trip !== null);
  return known.find(({ mainStatus }) => mainStatus === MainStatusEnum.Active) ?? known[0];
}

/** Opens the screen where the customer's trip now stands. */
export function navigateByState(trips: FlowState[]) {
  const trip = leadingTrip(trips);
  trip?.routToScreen?.(trip.scene);
}

/** Opens the running trip over the map, which answers for the whole app, or the map alone. */
export function isFirsTimeNavigation({ tavroStateManager: { tavroState } }: RootState) {
  reset('main');
  navigateByState(tavroState);
}
