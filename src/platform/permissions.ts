import * as Kit from 'react-native-permissions';

import { platformName } from './device';

export type PermissionId = Kit.Permission;
export type PermissionAnswer = Kit.PermissionStatus;
export type Rationale = Kit.RationaleObject;

const FINE = 'android.permission.ACCESS_FINE_LOCATION';
const COARSE = 'android.permission.ACCESS_COARSE_LOCATION';

export const check = (id: PermissionId): Promise<PermissionAnswer> => Kit.check(id);

/** Asks for several at once, in one dialog where the system has one for them. */
export async function requestAll(ids: PermissionId[]): Promise<PermissionAnswer[]> {
  // Android ignores a request for the exact position alone.
  const answers = await Kit.requestMultiple(ids.includes(FINE) ? [...ids, COARSE] : ids);
  return ids.map((id) => answers[id]);
}

/** The rationale is shown when Android advises to explain the request; the position has none, see above. */
export const request = async (id: PermissionId, rationale?: Rationale): Promise<PermissionAnswer> =>
  rationale && id !== FINE ? Kit.request(id, rationale) : (await requestAll([id]))[0];

/** The name under which the app's configuration gives the reason. */
const AT_VEHICLE = 'ExactPositionAtVehicle';

/**
 * Asks an iPhone for the exact position, for as long as the app is used. The customer may have allowed only an
 * approximate one.
 */
export async function requestExactPosition() {
  if (platformName === 'ios') await Kit.requestLocationAccuracy({ purposeKey: AT_VEHICLE });
}

export const checkNotifications = async (): Promise<PermissionAnswer> => (await Kit.checkNotifications()).status;

export const requestNotifications = async (rationale?: Rationale): Promise<PermissionAnswer> =>
  (await Kit.requestNotifications(['alert', 'sound'], rationale)).status;
