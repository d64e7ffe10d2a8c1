import { showToast } from '../../../core/messages';
import { translation } from '../../../core/texts';
import { DRIVING_A2A, DRIVING_A2B, STOP_OVER } from '../../../navigation/routes';
import { Actions } from '../../../navigation/service';
import { closeBleBottomSheet, dispatch, getState, openBleBottomSheet } from '../../../store';
import { bleBottomSheetStates, isProgress, type DoorsState } from './bleBottomSheetStates';

/**
 * What the sheet's button does: it repeats the command. Each command passes a function of its own, which also
 * identifies the command.
 */
export type Retry = (() => void) | null;

const nothing = () => {};

/** The screens that draw the sheet. */
const HOSTS: unknown[] = ['drivingMoped', DRIVING_A2A, DRIVING_A2B, STOP_OVER, 'OfflineScreen', undefined];

const FAILURES: DoorsState[] = ['general_issue', 'distance_issue'];

/** Commands whose progress isn't shown any more: their sheet was closed, or shows a newer command. */
const over = new WeakSet<() => void>();

function endNewsOf(retry: Retry) {
  if (retry) over.add(retry);
}

/** Tells a failure by a toast on all other screens: the customer may have left a car that isn't locked. */
function tellElsewhere(state: DoorsState) {
  if (!FAILURES.includes(state) || HOSTS.includes(Actions.currentScene())) return;
  const { title, subtitle } = bleBottomSheetStates[state];
  // Who has to sign in first goes on reading why.
  const reason = Actions.currentScene() === 'newLogin' ? 'error_customMessage_401' : title;
  showToast({ type: 'error', text1: translation(reason), text2: translation(subtitle), autoHide: true });
}

/** Shows how locking or unlocking goes, unless a newer command has taken the sheet over. */
export function tellDoors(bleBottomSheetState: DoorsState, retry: Retry = null) {
  if (retry && over.has(retry)) return;
  const { callbackAction: shown } = getState().bleBottomSheet;
  if (shown !== retry) endNewsOf(shown);
  // Both are always given. The slice keeps what is left out, and an old "try again" would move the doors.
  dispatch(openBleBottomSheet({ bleBottomSheetState, callbackAction: retry, callbackSubAction: nothing }));
  tellElsewhere(bleBottomSheetState);
}

export function closeDoorsSheet() {
  const { isVisable, callbackAction } = getState().bleBottomSheet;
  endNewsOf(callbackAction);
  if (isVisable) dispatch(closeBleBottomSheet());
}

/** Closes the sheet of a command that was given up. It has no button by which the customer could close it. */
export function endProgress(retry: Retry) {
  const { bleBottomSheetState, callbackAction } = getState().bleBottomSheet;
  if (callbackAction === retry && isProgress(bleBottomSheetState)) closeDoorsSheet();
}
