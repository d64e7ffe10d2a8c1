import * as Kit from 'react-native-permissions';

export type PermissionId = Kit.Permission;
export type PermissionAnswer = Kit.PermissionStatus;
export type Rationale = Kit.RationaleObject;

const FINE = 'android.permission.ACCESS_FINE_LOCATION';
const COARSE = 'android.permission.ACCESS_COARSE_LOCATION';

/** Android ignores a request for the exact position alone. */
const asked = (id: PermissionId): PermissionId[] => (id === FINE ? [id, COARSE] : [id]);

export const check = (id: PermissionId): Promise<PermissionAnswer> => Kit.check(id);

/** The rationale is shown when Android advises to explain the request. */
export const request = async (id: PermissionId, rationale?: Rationale): Promise<PermissionAnswer> =>
  rationale ? Kit.request(id, rationale) : (await Kit.requestMultiple(asked(id)))[id];

export const checkNotifications = async (): Promise<PermissionAnswer> => (await Kit.checkNotifications()).status;

export const requestNotifications = async (rationale?: Rationale): Promise<PermissionAnswer> =>
  (await Kit.requestNotifications(['alert', 'sound'], rationale)).status;
