import { platformName } from '../../platform/device';
import { request, type PermissionAnswer } from '../../platform/permissions';
import { androidBluetooth, Permissions } from './permissionIds';
import { PermissionManager } from './permissionManager';

export interface PermissionCallbacks {
  onGranted?: () => void;
  onDenied?: () => void;
  onBlocked?: () => void;
  onError?: (error?: unknown) => void;
}

async function requestOnAndroid() {
  const answers: PermissionAnswer[] = [];
  // Android wants the question about connecting before the one about scanning.
  for (const id of [...androidBluetooth].reverse()) answers.push(await request(id));
  return answers.every((answer) => answer === 'granted') ? 'granted' : 'denied';
}

const tellers: Partial<Record<PermissionAnswer, keyof PermissionCallbacks>> = {
  granted: 'onGranted',
  denied: 'onDenied',
  limited: 'onBlocked',
  unavailable: 'onBlocked',
};

/** Asks for what a vehicle's Bluetooth unit needs and calls the one callback that fits. */
export async function requestBLEPermission(callbacks: PermissionCallbacks) {
  let answer: PermissionAnswer;
  try {
    answer =
      platformName === 'ios'
        ? await PermissionManager.requestPermission(Permissions.BLUETOOTH)
        : await requestOnAndroid();
  } catch (error) {
    if (platformName === 'ios') callbacks.onError?.(error);
    else callbacks.onDenied?.();
    return;
  }
  callbacks[tellers[answer] ?? 'onError']?.();
}
