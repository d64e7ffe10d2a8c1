export const OfflineActionTypes = {
  OPEN_OFFLINE_POPUP: 'open_offline_popup',
  CLOSE_OFFLINE_POPUP: 'close_offline_popup',
  SET_OFFLINE_STATE: 'set_offline_state',
  DOORS_LOCK_ERROR: 'offline_doors_lock_error',
  DOORS_LOCK_SUCCESS: 'doffline_oors_lock_success',
  DOORS_UNLOCK_ERROR: 'offline_doors_unlock_error',
  DOORS_UNLOCK_SUCCESS: 'offline_doors_unlock_success',
  RESET_DOORS_STATE: 'offline_reset_doors_state',
  RESET_STATE: 'offline_reset_state',
} as const;
