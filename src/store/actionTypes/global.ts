export const GlobalActionTypes = {
  ADD_DAMAGE_REPORT_SUCCESS_FIRST: 'add_damage_report_success_damage_report_global_first',
  ADD_DAMAGE_REPORT_SUCCESS_SECOND: 'add_damage_report_success_damage_report_global_second',
  USER_LOGOUT: 'user_logout',
  USER_SWITCHED: 'user_switched',
} as const;
