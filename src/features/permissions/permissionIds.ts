import { apiLevel, platformName } from '../../platform/device';
import type { PermissionId } from '../../platform/permissions';

const NEARBY_DEVICES_SINCE = 31;

const FINE_LOCATION: PermissionId = 'android.permission.ACCESS_FINE_LOCATION';

/** The permissions for Bluetooth on Android. Older releases count scanning for devices as locating. */
export const androidBluetooth: PermissionId[] =
  apiLevel >= NEARBY_DEVICES_SINCE
    ? ['android.permission.BLUETOOTH_SCAN', 'android.permission.BLUETOOTH_CONNECT']
    : [FINE_LOCATION];

interface Ids {
  LOCATION: PermissionId;
  WRITE_EXTERNAL_STORAGE: PermissionId;
  CAMERA: PermissionId;
  BLUETOOTH: PermissionId | PermissionId[];
}

const WRITE_EXTERNAL_STORAGE: PermissionId = 'android.permission.WRITE_EXTERNAL_STORAGE';

const ids: Record<typeof platformName, Ids> = {
  ios: {
    LOCATION: 'ios.permission.LOCATION_WHEN_IN_USE',
    WRITE_EXTERNAL_STORAGE,
    CAMERA: 'ios.permission.CAMERA',
    BLUETOOTH: 'ios.permission.BLUETOOTH',
  },
  android: {
    LOCATION: FINE_LOCATION,
    WRITE_EXTERNAL_STORAGE,
    CAMERA: 'android.permission.CAMERA',
    BLUETOOTH: androidBluetooth,
  },
};

export const Permissions = ids[platformName];
