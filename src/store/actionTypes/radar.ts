export const RadarActionTypes = {
  ACTIVATE_RADAR_REQUEST: 'activate_radar_request',
  ACTIVATE_RADAR: 'activate_radar',
  CANCEL_RADAR: 'cancel_radar',
  SET_RADIUS: 'set_radius',
  SET_RADAR_LOCATION: 'set_radar_location',
  SET_RADAR_FOUND_CAR: 'set_radar_found_car',
  SET_CAR_IS_NO_LONGER_VAILD: 'set_car_is_no_longer_vaild',
  SET_RADAR_IS_ENDED: 'set_radar_is_ended',
  SET_ACTIVE_RADAR: 'set_active_radar',
  CLOSE_POPUP: 'close_popup',
  OPEN_POPUP: 'open_popup',
  UPDATE_SETTINGS: 'update_settings',
  SET_ZOOM_LEVEL: 'set_zoom_level',
  CLOSE_RADAR_POPUP: 'close_radar_popup',
} as const;

/** What a search for a vehicle came to. */
export const radarStatus = {
  MATCH: 'match',
  NO_MATCH: 'nomatch',
  NOT_AVALIABLE: 'notavailable',
  RIDE_IS_ACTIVE: 'ride_is_active',
} as const;
