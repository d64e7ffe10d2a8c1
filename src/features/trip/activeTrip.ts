import { A2AcalcState, A2BcalcState, MainStatusEnum } from '../../data';
import { reset } from '../../navigation/service';
import type { FlowState, RootState } from '../../store';

/** Opens the customer's trip where it now stands: one that is under way before one that waits, then a round trip. */
export function navigateByState(trips: FlowState[]) {
  const known = [A2AcalcState.filterState(trips), A2BcalcState.filterState(trips)].filter((trip) => trip !== null);
  const trip = known.find(({ mainStatus }) => mainStatus === MainStatusEnum.Active) ?? known[0];
  trip?.routToScreen?.(trip.scene);
}

/** Opens the running trip over the map, which answers for the whole app, or the map alone. */
export function isFirsTimeNavigation({ tavroStateManager: { tavroState } }: RootState) {
  reset('main');
  navigateByState(tavroState);
}
