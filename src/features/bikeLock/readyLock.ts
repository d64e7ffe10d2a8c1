import { platformName } from '../../platform/device';
import type { LockManager } from '../../platform/lockKit';
import { wait } from '../../platform/wait';
import { within } from '../../platform/within';
import { EbikeBleUtils } from './EbikeBleUtils';
import { requestBluetoothPermission } from './requestBluetoothPermission';

/** How long switching Bluetooth on may take: the customer may have to agree. */
const TO_ENABLE = 10_000;
const TO_START = 100;

/** Prepares the phone for the lock of an e-bike. When that fails, it reports the reason and returns nothing. */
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
