import { GeneralActionTypes, type AppThunk } from '../../../store';

export const toggleExitPopup = (): AppThunk => (dispatch) => {
  dispatch({ type: GeneralActionTypes.TOGGLE_EXIT_POPUP });
};
