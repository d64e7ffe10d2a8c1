export const UserLocationActionTypes = {
  USER_LOCATION_CHANGE: 'user_location_change',
  FIRST_ENTER_LOCATION: 'first_enter_location',
} as const;
