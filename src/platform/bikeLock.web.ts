import { lockKit, type LockAccess, type LockCommand, type LockManager } from './lockKit';
import { sandboxAddress } from './sandboxAddress';

const address = `${sandboxAddress}/sandbox/lock`;

const ask = async (command: LockCommand, access: LockAccess): Promise<number | null> => {
  const headers = { 'content-type': 'application/json' };
  const body = JSON.stringify({ command, ...access });
  return (await (await fetch(`${address}/command`, { method: 'POST', headers, body })).json()).code;
};

const manager = lockKit(ask);

/** The switches of the local operator say whether the phone has the kit, and what the locks answer. */
export async function getLockManager(): Promise<LockManager | null> {
  try {
    return (await (await fetch(address)).json()).hasKit ? manager : null;
  } catch {
    return null;
  }
}
