import type { PermissionAnswer, PermissionId, Rationale } from './permissions';
import { sandboxAddress } from './sandboxAddress';
import { askTown } from './townPosition';
import { within } from './within';

const TIMEOUT = 2000;

async function locate(): Promise<PermissionAnswer> {
  const isRefused = (await within(TIMEOUT, askTown()).catch(() => undefined)) === null;
  return isRefused ? 'denied' : 'granted';
}

/** The local operator answers for the customer. */
const askForBluetooth = (method: 'GET' | 'POST'): Promise<PermissionAnswer> =>
  within(
    TIMEOUT,
    fetch(`${sandboxAddress}/sandbox/bluetooth/permission`, { method }).then((answer) => answer.json()),
  ).catch(() => 'granted');

/** Everything is granted, save what the local operator refuses. */
async function answer(id: PermissionId, method: 'GET' | 'POST'): Promise<PermissionAnswer> {
  if (id.includes('LOCATION')) return locate();
  return id.includes('BLUETOOTH') ? askForBluetooth(method) : 'granted';
}

export const check = (id: PermissionId) => answer(id, 'GET');

export const request = (id: PermissionId, _rationale?: Rationale) => answer(id, 'POST');

export const requestAll = (ids: PermissionId[]) => Promise.all(ids.map((id) => request(id)));

export const requestExactPosition = async () => undefined;

export const checkNotifications = async (): Promise<PermissionAnswer> => 'granted';

export const requestNotifications = async (_rationale?: Rationale): Promise<PermissionAnswer> => 'granted';
