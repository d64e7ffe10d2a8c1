import { GeneralActionTypes, type AppThunk } from '../../store';

export const hideBottomNavigation =
  (hidden: boolean): AppThunk =>
  (dispatch) => {
    dispatch({ type: GeneralActionTypes.HIDE_BOTTOM_NAVIGATION, hideBottomNavigation: hidden });
  };
