export const TripFlowActionTypes = {
  TAVRO_STATE_CHANGE: 'tavro_state_change',
  TAVRO_STATE_EVENT_EMIT: 'tavro_state_event_emit',
  TAVRO_STATE_INIT_INTERVALS: 'tavro_state_init_intervals',
  CHANGE_FLOW_TYPE: 'change_flow_type',
  TOGGLE_IS_IN_A_FLOW: 'toggle_is_in_a_flow',
  SET_DEBUG_STATE: 'set_debug_state',
  MOVE_TO_THE_NEXT_SCREEN: 'move_to_the_next_screen',
  FORCE_UPDATE_STATE_EVENT_EMIT: 'move_to_the_next_screen',
  SET_OFFLINE_STATE: 'set_offline_state',
  RESET_OFFLINE_STATE: 'offline_reset_state',
  OPEN_OFFLINE_POPUP: 'open_offline_popup',
  FLIP_SHOW_FTR_TUTORIAL: 'flip_show_ftr_tutorial',
} as const;
