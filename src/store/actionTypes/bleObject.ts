export const BleObjectActionTypes = {
  SET_BLE_OBJECT: 'set_ble_object',
} as const;
