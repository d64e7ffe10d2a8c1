import { answered, UserRepository } from '../../../data';
import { checkNotifications } from '../../../platform/permissions';
import { GeneralActionTypes as General, type AppThunk } from '../../../store';
import { updateUserDetails } from '../../account/updateUserDetails';

/** Tells the server whether this phone shows notifications. Without them the customer gets messages by SMS. */
export const checkForChangeInNotification = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    const { notification } = (await answered(UserRepository.getUserData())).data;
    const isSmsNeeded = (await checkNotifications()) !== 'granted';
    if (notification && notification.notificationViaSMS !== isSmsNeeded) dispatch(updateUserDetails(isSmsNeeded));
  } catch (error) {
    console.warn('The notification setting stays as it is', error);
  }
};

export const updateAppState = (appState: string) => ({ type: General.APP_STATE_CHANGED_SPLASH, appState });
