import { LANGUAGE_KEYS, type Language } from '../../core/texts';
import { withoutEmoji } from '../../core/withoutEmoji';
import { UserRepository } from '../../data';
import { GeneralActionTypes, type AppThunk } from '../../store';

/**
 * Tells the server whether the customer wants to be reached by SMS. The names and the language go along as they are.
 */
export const updateUserDetails =
  (notificationViaSMS: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { editInfo, db, mainReducer } = getState();
    const { firstName, lastName } = editInfo;
    dispatch({ type: GeneralActionTypes.UPDATE_USER });
    try {
      await UserRepository.update({
        personal: {
          customerToken: db.user?.personal?.customerToken ?? null,
          firstName: firstName ? withoutEmoji(firstName) : null,
          lastName: lastName ? withoutEmoji(lastName) : null,
          // Stays as the server has it: the account page may have shown an older one.
          phoneNumber: null,
        },
        notification: { notificationViaSMS },
        settings: { languageId: LANGUAGE_KEYS[mainReducer.selectedLanguage as Language] },
        drivingSettings: null,
        accountDetails: null,
      });
      dispatch({ type: GeneralActionTypes.UPDATE_USER_SUCCESS });
    } catch {
      dispatch({ type: GeneralActionTypes.UPDATE_USER_FAIL });
    }
  };
