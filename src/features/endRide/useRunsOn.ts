import { useEffect } from 'react';

import { eventBus } from '../../core/eventBus';
import { showToast } from '../../core/messages';
import { translation } from '../../core/texts';
import { reset } from '../../navigation/service';
import { TripFlowActionTypes as Trip, type FlowState } from '../../store';

/** How many trip states in a row must hold the ride: the first one after an end may be older than the end. */
const PROOFS = 2;

/** Leads back to a ride that the server still counts as running, since the customer goes on paying for it. */
export function useRunsOn(reservationId: number) {
  useEffect(() => {
    let seen = 0;
    return eventBus.on(Trip.TAVRO_STATE_CHANGE, (list) => {
      const trip = (list as FlowState[]).find((one) => one.reservationId === reservationId);
      seen = trip ? seen + 1 : 0;
      if (!trip || seen !== PROOFS) return;
      reset();
      trip.routToScreen?.(trip.scene);
      const [text1, text2] = [translation('ride_runs_on_title'), translation('ride_runs_on')];
      showToast({ type: 'error', text1, text1NumberOfLines: 2, text2, autoHide: true });
    });
  }, [reservationId]);
}
