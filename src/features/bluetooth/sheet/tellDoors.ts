import { showToast } from '../../../core/messages';
import { translation } from '../../../core/texts';
import { DRIVING_A2A, DRIVING_A2B, STOP_OVER } from '../../../navigation/routes';
import { Actions } from '../../../navigation/service';
import { closeBleBottomSheet, dispatch, getState, openBleBottomSheet } from '../../../store';
import { bleBottomSheetStates, isProgress, type DoorsState } from './bleBottomSheetStates';

/**
 * What the sheet's button does: repeats the command. Each command has a function of its own, which also identifies it.
 */
export type Retry = (() => void) | null;

const nothing = () => {};

/** Where the sheet is drawn. */
const HOSTS: unknown[] = ['drivingMoped', DRIVING_A2A, DRIVING_A2B, STOP_OVER, 'OfflineScreen', undefined];

const FAILURES: DoorsState[] = ['general_issue', 'distance_issue'];

/** Commands whose sheet was closed, or taken over by a newer command: their progress isn't shown any more. */
const over = new WeakSet<() => void>();

function endNewsOf(retry: Retry) {
  if (retry) over.add(retry);
}

/** Whoever has left the car's screen must still hear that it isn't locked. */
function tellElsewhere(state: DoorsState) {
  if (!FAILURES.includes(state) || HOSTS.includes(Actions.currentScene())) return;
  const { title, subtitle } = bleBottomSheetStates[state];
  showToast({ type: 'error', text1: translation(title), text2: translation(subtitle), autoHide: true });
}

/** Shows how a lock or unlock goes, unless that is old news. */
export function tellDoors(bleBottomSheetState: DoorsState, retry: Retry = null) {
  if (retry && over.has(retry)) return;
  const { callbackAction: shown } = getState().bleBottomSheet;
  if (shown !== retry) endNewsOf(shown);
  // Both are always given: the slice keeps what is left out, and an old "try again" would move the doors.
  dispatch(openBleBottomSheet({ bleBottomSheetState, callbackAction: retry, callbackSubAction: nothing }));
  tellElsewhere(bleBottomSheetState);
}

export function closeDoorsSheet() {
  const { isVisable, callbackAction } = getState().bleBottomSheet;
  endNewsOf(callbackAction);
  if (isVisable) dispatch(closeBleBottomSheet());
}

/** Closes the sheet of a wish that has ended without an outcome, since nobody else could. */
export function endProgress(retry: Retry) {
  const { bleBottomSheetState, callbackAction } = getState().bleBottomSheet;
  if (callbackAction === retry && isProgress(bleBottomSheetState)) closeDoorsSheet();
}
