import { A2AcalcState, A2BcalcState, MainStatusEnum } from '../../data';
import { reset } from '../../navigation/service';
import type { FlowState, RootState } from '../../store';

/**
 * Opens the customer's trip on its present screen. A running trip goes before one that waits, and then a round trip
 * before a one-way trip.
 */
export function navigateByState(trips: FlowState[]) {
  const known = [A2AcalcState.filterState(trips), A2BcalcState.filterState(trips)].filter((trip) => trip !== null);
  const trip = known.find(({ mainStatus }) => mainStatus === MainStatusEnum.Active) ?? known[0];
  trip?.routToScreen?.(trip.scene);
}

/** Opens the running trip over the map, or the map alone. The map is needed, since it also serves the whole app. */
export function isFirsTimeNavigation({ tavroStateManager: { tavroState } }: RootState) {
  reset('main');
  navigateByState(tavroState);
}
