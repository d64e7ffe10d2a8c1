import { platformName } from '../../platform/device';
import type { LockManager } from '../../platform/lockKit';
import { wait } from '../../platform/wait';
import { within } from '../../platform/within';
import { EbikeBleUtils } from './EbikeBleUtils';
import { requestBluetoothPermission } from './requestBluetoothPermission';

/** The customer may have to agree. */
const TO_ENABLE = 10_000;
const TO_START = 100;

/** Readies the phone for the lock of an e-bike. Where it can't, the reason is reported and nothing comes back. */
export async function readyLock(manager: LockManager, report: (reason: string) => void) {
  if (platformName === 'android' && (await requestBluetoothPermission()) === false) {
    report('no Permission');
    return null;
  }
  const lock = new EbikeBleUtils(manager);
  try {
    await within(TO_ENABLE, Promise.resolve(lock.enableBluetooth()));
  } catch (error) {
    console.warn('Bluetooth stays off', error);
    report('enable bluetooth failed');
    return null;
  }
  await wait(TO_START);
  return lock;
}
