import type { PermissionAnswer, PermissionId, Rationale } from './permissions';
import { sandboxAddress } from './sandboxAddress';
import { askTown } from './townPosition';
import { within } from './within';

const LOCATION: PermissionId = 'android.permission.ACCESS_FINE_LOCATION';
const TIMEOUT = 2000;

const BLUETOOTH = /BLUETOOTH/;

/** The customer's answer about Bluetooth; a POST asks for it. */
const askBluetooth = (method: 'GET' | 'POST'): Promise<PermissionAnswer> =>
  within(TIMEOUT, fetch(`${sandboxAddress}/sandbox/bluetooth/permission`, { method }))
    .then((answer) => answer.json())
    .catch(() => 'granted');

/** Everything is granted, save the position and Bluetooth while the local operator refuses them. */
export async function check(id: PermissionId): Promise<PermissionAnswer> {
  if (BLUETOOTH.test(id)) return askBluetooth('GET');
  if (id !== LOCATION) return 'granted';
  const isRefused = (await within(TIMEOUT, askTown()).catch(() => undefined)) === null;
  return isRefused ? 'denied' : 'granted';
}

export const request = (id: PermissionId, _rationale?: Rationale) =>
  BLUETOOTH.test(id) ? askBluetooth('POST') : check(id);

export const requestAll = (ids: PermissionId[]) => Promise.all(ids.map((id) => request(id)));

export const checkNotifications = async (): Promise<PermissionAnswer> => 'granted';

export const requestNotifications = async (_rationale?: Rationale): Promise<PermissionAnswer> => 'granted';
