import { OfflineActionTypes as Offline } from '../actionTypes';
import { payload, reset, slice } from '../slice';

/** How the last Bluetooth lock or unlock went; true only while that step ends. */
const doors = {
  isDoorsLockError: false,
  isDoorsLockSuccess: false,
  isDoorsUnlockError: false,
  isDoorsUnlockSuccess: false,
};

export const offline = slice(
  { isOffline: false, popupIsOpen: false, isPopupOpenedOnce: false, ...doors },
  {
    [Offline.OPEN_OFFLINE_POPUP]: { popupIsOpen: true, isPopupOpenedOnce: true },
    [Offline.CLOSE_OFFLINE_POPUP]: { popupIsOpen: false },
    [Offline.SET_OFFLINE_STATE]: { isOffline: payload },
    [Offline.DOORS_LOCK_ERROR]: { isDoorsLockError: true },
    [Offline.DOORS_LOCK_SUCCESS]: { isDoorsLockSuccess: true },
    [Offline.DOORS_UNLOCK_ERROR]: { isDoorsUnlockError: true },
    [Offline.DOORS_UNLOCK_SUCCESS]: { isDoorsUnlockSuccess: true },
    [Offline.RESET_DOORS_STATE]: doors,
    [Offline.RESET_STATE]: reset,
  },
);
