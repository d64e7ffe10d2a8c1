export const UpdateDriverLicenseActionTypes = {
  UPDATE_DATA_OBJ: 'update_data_obj',
  SET_SHOW_UDL_POPUP: 'set_show_udl_popup',
} as const;
