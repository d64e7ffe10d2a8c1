import { closeBleBottomSheet, dispatch, getState, openBleBottomSheet } from '../../../store';
import { isProgress, type DoorsState } from './bleBottomSheetStates';

/** What the sheet's button does: the same wish anew. Each wish has its own, by which its news are known. */
export type Retry = (() => void) | null;

const nothing = () => {};

/** Wishes whose sheet the customer has closed, or a newer wish has taken over: nobody wants their news any more. */
const over = new WeakSet<() => void>();

function endNewsOf(retry: Retry) {
  if (retry) over.add(retry);
}

/** Shows how a lock or unlock goes, unless that is old news. */
export function tellDoors(bleBottomSheetState: DoorsState, retry: Retry = null) {
  if (retry && over.has(retry)) return;
  const { callbackAction: shown } = getState().bleBottomSheet;
  if (shown !== retry) endNewsOf(shown);
  // Both are always given: the slice keeps what is left out, and an old "try again" would move the doors.
  dispatch(openBleBottomSheet({ bleBottomSheetState, callbackAction: retry, callbackSubAction: nothing }));
}

export function closeDoorsSheet() {
  endNewsOf(getState().bleBottomSheet.callbackAction);
  dispatch(closeBleBottomSheet());
}

/** Closes the sheet of a wish that has ended without an outcome, since nobody else could. */
export function endProgress(retry: Retry) {
  const { bleBottomSheetState, callbackAction } = getState().bleBottomSheet;
  if (callbackAction === retry && isProgress(bleBottomSheetState)) closeDoorsSheet();
}
