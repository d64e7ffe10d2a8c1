import type { AppThunk } from '../../store';
import { GeneralActionTypes } from '../../store/actionTypes';
import { pop } from './container';

/** Back by one screen; a hidden bottom navigation shows again. */
export const goBackMenu = (): AppThunk => (dispatch, getState) => {
  if (getState().mainReducer.hideBottomNavigation) {
    dispatch({ type: GeneralActionTypes.HIDE_BOTTOM_NAVIGATION, hideBottomNavigation: false });
  }
  pop();
};
