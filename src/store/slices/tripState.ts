import { TripFlowActionTypes as Trip } from '../actionTypes';
import type { FlowState } from '../records';
import { payload, slice } from '../slice';

const initial = {
  /** The active reservations; the first is the active trip. The records are shared with the trip-state poll. */
  tavroState: [] as FlowState[],
  isInAFlow: true,
  flowScene: null as string | null,
  flowType: 2,
  debugState: 1,
};

export const tavroStateManager = slice(initial, {
  [Trip.TAVRO_STATE_CHANGE]: {
    tavroState: (action, state) => (Array.isArray(action.payload) ? [...action.payload] : state.tavroState),
    flowScene: null,
  },
  [Trip.CHANGE_FLOW_TYPE]: { flowType: payload },
  [Trip.TOGGLE_IS_IN_A_FLOW]: { isInAFlow: payload },
  [Trip.SET_DEBUG_STATE]: { debugState: payload },
  [Trip.FLIP_SHOW_FTR_TUTORIAL]: (state) => {
    const known = state.tavroState.flatMap(({ reservationDetails }) => reservationDetails ?? []);
    // Changed in the records themselves: a running poll holds them too, and would bring the tutorial back.
    for (const details of known) details.showFTRTutorial = false;
    return known.length ? { ...state } : state;
  },
});
