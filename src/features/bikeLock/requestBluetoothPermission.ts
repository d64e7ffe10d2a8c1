import { request, requestAll, type PermissionId, type Rationale } from '../../platform/permissions';
import { androidBluetooth } from '../permissions/permissionIds';

const COARSE: PermissionId = 'android.permission.ACCESS_COARSE_LOCATION';

const rationale: Rationale = {
  title: 'Permission Localisation Bluetooth',
  message: 'Requirement for Bluetooth',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

/** Asks Android to let the kit look for locks. Undefined when the question failed. */
export async function requestBluetoothPermission() {
  try {
    if ((await request(COARSE, rationale)) !== 'granted') return false;
    return (await requestAll(androidBluetooth)).every((answer) => answer === 'granted');
  } catch (error) {
    console.warn('Bluetooth could not be asked for', error);
    return undefined;
  }
}
