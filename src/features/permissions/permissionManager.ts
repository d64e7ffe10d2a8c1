import { apiLevel } from '../../platform/device';
import * as permissions from '../../platform/permissions';
import type { PermissionAnswer, PermissionId } from '../../platform/permissions';
import { Permissions } from './permissionIds';

const FREE_DOWNLOADS_SINCE = 32;

/** Names of the system's answers; "blocked" has none. */
export const STATUS = {
  AUTHORIZED: 'granted',
  DENIED: 'denied',
  RESTRICTED: 'limited',
  UNDETERMINED: 'unavailable',
} as const;

const isGranted = (answer: PermissionAnswer) => answer === STATUS.AUTHORIZED;

export const PermissionManager = {
  /** Asks for one permission, or for several, all of which have to be granted. */
  async requestPermission(wanted: PermissionId | PermissionId[]): Promise<PermissionAnswer> {
    if (!Array.isArray(wanted)) return permissions.request(wanted);
    return (await permissions.requestAll(wanted)).every(isGranted) ? STATUS.AUTHORIZED : STATUS.DENIED;
  },

  async checkPermission(wanted: PermissionId | PermissionId[]) {
    return (await Promise.all([wanted].flat().map(permissions.check))).every(isGranted);
  },

  /** Like `requestPermission`, but fails with the answer unless that is "granted". */
  async requestPermissionSafe(wanted: PermissionId | PermissionId[]) {
    const answer = await PermissionManager.requestPermission(wanted);
    return isGranted(answer) ? answer : Promise.reject(answer);
  },
};

export const { requestPermissionSafe } = PermissionManager;

export const getWriteExternalStoragePermissionStatus = async (): Promise<PermissionAnswer> =>
  apiLevel >= FREE_DOWNLOADS_SINCE
    ? STATUS.AUTHORIZED
    : PermissionManager.requestPermission(Permissions.WRITE_EXTERNAL_STORAGE);

/**
 * Stored when the phone has explained why it will ask for Bluetooth. Later arrivals then go straight to the damage
 * report.
 */
export const BLE_EXPLAINED = 'alreadyDisaplyedPreBlePermissionFlag';

export const hasBLEPermission = () => PermissionManager.checkPermission(Permissions.BLUETOOTH);
