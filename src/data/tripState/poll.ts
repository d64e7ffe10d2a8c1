import { eventBus } from '../../core/eventBus';
import { dispatch, getState, TripFlowActionTypes as Trip, type AppThunk } from '../../store';
import type { FlowState, Scene } from '../../store/records';
import { identitySettled } from '../identity';
import { lostEnd } from './lostEnd';
import { reloginAfter } from './relogin';
import { followTripState } from './rideRecords';
import { calcTavroState, TavroStateRepository } from './tavroStateRepository';

let timer: ReturnType<typeof setInterval> | undefined;
let stopForwarding: (() => void) | undefined;

/** Asks for the trip state once. The event bus tells the result; a failure is silent, since the next poll follows. */
export async function fetchState(projectId: number) {
  await identitySettled();
  const { tavroState } = getState().tavroStateManager;
  try {
    await TavroStateRepository.get(projectId, tavroState);
  } catch (error) {
    await reloginAfter(error)?.catch(() => undefined);
  }
}

function forward(list: FlowState[]) {
  followTripState(list);
  void lostEnd.follow(list);
  // Without a trip there is nothing new to draw.
  if (list.length || getState().tavroStateManager.tavroState.length) {
    dispatch({ type: Trip.TAVRO_STATE_CHANGE, payload: list });
  }
}

const tick = () => void fetchState(1);

/** Polls the trip state from now on; a poll that runs already starts anew. */
export const startTavroStateIterator =
  (period: number): AppThunk =>
  () => {
    clearInterval(timer);
    timer = setInterval(tick, period);
    // Begins before the first poll, since a reservation may be made earlier.
    stopForwarding ??= eventBus.on(Trip.TAVRO_STATE_CHANGE, (list) => forward(list as FlowState[]));
  };

export function clearStateIterator() {
  clearInterval(timer);
  stopForwarding?.();
  timer = undefined;
  stopForwarding = undefined;
}

/** Polls at once. */
export const getTavroState =
  (_projectId?: number): AppThunk =>
  () => {
    fetchState(1);
  };

export function moveToTheNextScreen(routToScreen: FlowState['routToScreen'], scene?: Scene) {
  routToScreen?.(scene);
  return { type: Trip.MOVE_TO_THE_NEXT_SCREEN };
}

/**
 * The customer has read the tutorial. The next poll may be slow, and until then no banner may lead back to the
 * tutorial.
 */
export const flipShowFTRTutorial = (): AppThunk => (send, state) => {
  send({ type: Trip.FLIP_SHOW_FTR_TUTORIAL });
  const payload = state().tavroStateManager.tavroState.map(calcTavroState);
  send({ type: Trip.TAVRO_STATE_CHANGE, payload });
};
