import type { PermissionAnswer, PermissionId, Rationale } from './permissions';
import { askTown } from './townPosition';
import { within } from './within';

const LOCATION: PermissionId = 'android.permission.ACCESS_FINE_LOCATION';
const TIMEOUT = 2000;

/** Everything is granted, save the position while the local operator refuses it. */
export async function check(id: PermissionId): Promise<PermissionAnswer> {
  if (id !== LOCATION) return 'granted';
  const isRefused = (await within(TIMEOUT, askTown()).catch(() => undefined)) === null;
  return isRefused ? 'denied' : 'granted';
}

export const request = (id: PermissionId, _rationale?: Rationale) => check(id);

export const requestAll = (ids: PermissionId[]) => Promise.all(ids.map(check));

export const checkNotifications = async (): Promise<PermissionAnswer> => 'granted';

export const requestNotifications = async (_rationale?: Rationale): Promise<PermissionAnswer> => 'granted';
