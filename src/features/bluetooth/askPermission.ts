import { translation } from '../../core/texts';
import { bluetooth } from '../../platform/bluetooth';
import type { Adapter } from '../../platform/bluetoothTypes';
import { apiLevel, platformName } from '../../platform/device';
import { openSettings } from '../../platform/openers';
import { showAlert } from '../../platform/systemAlert';
import { within } from '../../platform/within';
import { requestBLEPermission } from '../permissions/bluetoothPermission';
import { hasBLEPermission } from '../permissions/permissionManager';
import { startBluetooth } from './central';
import { BLEEventKey as Key } from './eventKeys';
import { eventLog, type LoggedRide } from './eventLog';
import type { DoorsState } from './sheet/bleBottomSheetStates';

/** How long an adapter may take to start. */
const TO_SETTLE = 6000;
const NEARBY_DEVICES_SINCE = 31;

/** The sheet's state after a refusal. */
export const REFUSED = 'bluetooth_permission_iOS_after';

const asksForLocation = platformName === 'android' && apiLevel < NEARBY_DEVICES_SINCE;
const system = asksForLocation ? 'android < 31' : 'android >= 31';

/** Older releases of Android have no permission for nearby devices, but ask for the position. This explains why. */
export function GotoSettingsAlert(ride: LoggedRide) {
  const log = eventLog(ride);
  const end = (key: string) => {
    log.pushToEventLogs(key);
    log.send();
  };
  log.pushToEventLogs(Key.GOTO_SETTINGS);
  showAlert(translation('ble_offline_title_premsion'), translation('ble_offline_content_premsion'), [
    { text: translation('deny_ble'), style: 'cancel', onPress: () => end(Key.GOTO_SETTINGS_CLOSED) },
    {
      text: translation('allow_ble'),
      onPress: () => {
        void openSettings();
        end(Key.GOTO_SETTINGS_OPEND);
      },
    },
  ]);
}

const isGranted = () =>
  new Promise<boolean>((tell) => {
    const refuse = () => tell(false);
    void requestBLEPermission({ onGranted: () => tell(true), onDenied: refuse, onBlocked: refuse, onError: refuse });
  });

async function request(ride: LoggedRide) {
  if (platformName !== 'android') {
    // An iPhone answers "unavailable" also while Bluetooth is only off, so the permission is looked up afterwards.
    if (!(await hasBLEPermission())) await isGranted();
    return hasBLEPermission();
  }
  const log = eventLog(ride);
  log.pushToEventLogs(Key.ASK_PERMISSION, system);
  const granted = await isGranted();
  log.pushToEventLogs(granted ? Key.PERMISSION_GRANTED : Key.PERMISSION_DENIED, system);
  log.send();
  return granted;
}

/** Waits for an adapter that was just switched on. One that tells nothing counts as off. */
export async function adapterState(): Promise<Adapter> {
  const clear: Adapter[] = ['on', 'off', 'unauthorized', 'unsupported'];
  let end = () => {};
  const settled = new Promise<Adapter>((tell) => {
    const hear = (state: Adapter) => clear.includes(state) && tell(state);
    end = bluetooth.onState(hear);
    startBluetooth().then(bluetooth.getState).then(hear, console.warn);
  });
  return within(TO_SETTLE, settled)
    .catch((): Adapter => 'off')
    .finally(end);
}

/** Offers the system's settings to a customer who has refused: from then on only they can grant the permission. */
export function offerSettings(ride: LoggedRide) {
  if (asksForLocation) GotoSettingsAlert(ride);
  else void openSettings();
}

/**
 * Whether Bluetooth can be used now: null, or the state of the sheet that asks for what is missing. The first check only
 * explains the permission; from the second on the system itself asks for it.
 */
export async function askPermission(ride: LoggedRide, isFirstCheck: boolean): Promise<DoorsState | null> {
  if (isFirstCheck && !(await hasBLEPermission())) return 'bluetooth_permission_iOS';
  if (!(await request(ride))) return REFUSED;
  const state = await adapterState();
  if (state === 'on') return null;
  if (state === 'unauthorized') return REFUSED;
  return isFirstCheck ? 'bluetooth_is_off' : 'bluetooth_is_off_after';
}
