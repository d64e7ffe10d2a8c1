import { showCustomMessage } from '../../core/messages';
import { setMessageLanguage } from '../../core/noInternet';
import { LANGUAGE_KEYS, type Language } from '../../core/texts';
import { messageOf } from '../../core/utils';
import { TavroStateRepository, UserRepository } from '../../data';
import { forgetEnums } from '../../data/enums';
import { restart } from '../../platform/restart';
import { GeneralActionTypes as General, type AppThunk } from '../../store';
import { AdminRepository } from '../start/remoteConfig';

/** Changes the language of the screens at once. Its texts come with the configuration. */
export const settingsLanguageSelected =
  (language: string): AppThunk =>
  (dispatch) => {
    dispatch({ type: General.SET_SELECTED_LANGUAGE, selectedLanguage: language });
    dispatch({ type: General.SETTINGS_LANGUAGE_SELECTED, value: language });
  };

const tellServer =
  (language: string): AppThunk =>
  (_, getState) => {
    const customerToken = getState().db.user?.personal?.customerToken;
    if (!customerToken) return;
    UserRepository.update({
      personal: { customerToken },
      notification: { mailNotificationAdvertisement: null },
      drivingSettings: null,
      accountDetails: null,
      settings: { languageId: LANGUAGE_KEYS[language as Language] },
    }).catch(console.warn);
  };

/** The language that was chosen last, while the texts of an earlier choice are still on their way. */
let wanted: string | undefined;
let isChanging = false;

const isRestartDue = (before: string, after: string) => before !== after && [before, after].includes('he');

/**
 * Stores the language and loads its texts. Of quick choices only the last one counts, since their answers may come in
 * any order. Hebrew turns all layouts around, so a change from or to it restarts the app.
 */
export const saveLanguage =
  (language: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: General.SAVE_SETTINGS_LANGUAGE_SELECTED, value: language });
    wanted = language;
    if (isChanging) return;
    isChanging = true;
    let failure: unknown;
    try {
      const before = await UserRepository.getLanguage();
      let latest = language;
      while (wanted) {
        latest = wanted;
        wanted = undefined;
        await UserRepository.setLanguage(latest);
        setMessageLanguage(latest);
        dispatch(tellServer(latest));
        forgetEnums();
        failure = await AdminRepository.getDataFromAdminAndEnums(dispatch, true).then(
          () => undefined,
          (error: unknown) => error ?? true,
        );
        // The configuration names the language that was stored when it was asked for, which may be an older choice.
        if (wanted) dispatch(settingsLanguageSelected(wanted));
      }
      // What the server says of a ride under way, it says in the new language from now on.
      TavroStateRepository.forgetDetails();
      if (failure) throw failure;
      dispatch({ type: General.SAVE_SETTINGS_LANGUAGE_SELECTED_SUCCESS });
      if (isRestartDue(before, latest)) restart();
    } catch (error) {
      dispatch({ type: General.SAVE_SETTINGS_LANGUAGE_SELECTED_FAIL, error: messageOf(error) });
      showCustomMessage(error);
    } finally {
      isChanging = false;
    }
  };
