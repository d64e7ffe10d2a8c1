import type { AppThunk } from '../../store';
import { reset } from './container';
import { hideBottomNavigation } from './hideBottomNavigation';

/** Back to the map alone, with its bottom navigation. */
export const resetMenu = (): AppThunk => (dispatch, getState) => {
  if (getState().mainReducer.hideBottomNavigation) dispatch(hideBottomNavigation(false));
  reset();
};
