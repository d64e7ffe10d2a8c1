export { requestBLEPermission, type PermissionCallbacks } from './bluetoothPermission';
export { getDeviceLocation, userChangeLocation } from './deviceLocation';
export { LocationManager, type Position, type PositionFailure } from './locationManager';
export { requestNotificationPermission } from './notificationPermission';
export { Permissions } from './permissionIds';
export {
  getWriteExternalStoragePermissionStatus,
  hasBLEPermission,
  PermissionManager,
  requestPermissionSafe,
  STATUS,
} from './permissionManager';
export { requestPermission } from './pushRegistration';
