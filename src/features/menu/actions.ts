import { showCustomMessage } from '../../core/messages';
import { UserRepository } from '../../data';
import { Actions, stayingHere } from '../../navigation/service';
import { GeneralActionTypes as General, type AppThunk } from '../../store';
import { AdminRepository } from '../start/remoteConfig';

export const increaseDevMenuPressed = () => ({ type: General.ADD_TO_DEV_COUNTER });
export const updatePressCount = () => ({ type: General.UPDATE_PRESS_COUNT });
export const toggleMenuProfileState = () => ({ type: General.TOGGLE_MENU_PROFILE_STATE });

export const toggleMenuMembersPanleState = (): AppThunk => (dispatch) => {
  dispatch({ type: General.TOGGLE_MENU_MEMBERS_PANEL_STATE });
};

/** Opens the settings, with the languages that the operator offers at present. */
export const fetchAvailableLanguages = (): AppThunk<Promise<void>> => async () => {
  const isHere = stayingHere();
  try {
    const languages = await AdminRepository.getAvailableLanguages();
    const selectedLang = await UserRepository.getLanguage();
    if (isHere()) Actions.settings({ languages, selectedLang, gotFromMenu: true });
  } catch (error) {
    showCustomMessage(error);
  }
};
