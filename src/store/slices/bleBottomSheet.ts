import { BleBottomSheetActionTypes as Sheet } from '../actionTypes';
import { type Action, reset, slice } from '../slice';

export interface BleBottomSheetState {
  isVisable: boolean;
  /** Names the sheet's texts, picture and buttons. Without it no sheet is drawn. */
  bleBottomSheetState: string | null;
  /** What the button does. With null there is none. */
  callbackAction: (() => void) | null;
  callbackSubAction: (() => void) | null;
}

type Changes = Partial<BleBottomSheetState>;

const nothing = () => {};

const merge = (state: BleBottomSheetState, { payload }: Action): BleBottomSheetState => ({ ...state, ...payload });

export const bleBottomSheet = slice(
  {
    isVisable: false,
    bleBottomSheetState: null,
    callbackAction: nothing,
    callbackSubAction: nothing,
  } as BleBottomSheetState,
  {
    [Sheet.OPEN_BOTTOM_SHEET]: (state, action) => ({ ...merge(state, action), isVisable: true }),
    [Sheet.CLOSE_BOTTOM_SHEET]: { isVisable: false },
    [Sheet.UPDATE_BOTTOM_SHEET]: merge,
    [Sheet.RESET_BOTTOM_SHEET]: reset,
  },
);

export const openBleBottomSheet = (payload: Changes) => ({ type: Sheet.OPEN_BOTTOM_SHEET, payload });
export const closeBleBottomSheet = () => ({ type: Sheet.CLOSE_BOTTOM_SHEET });
export const resetBleBottomSheet = () => ({ type: Sheet.RESET_BOTTOM_SHEET });
