import { Actions } from '../../../navigation/service';
import { isPairingLost } from '../../../platform/bluetoothTypes';
import type { BleObject } from '../../../store';
import { askPermission } from '../../bluetooth/askPermission';
import { BLEEventKey as Key } from '../../bluetooth/eventKeys';
import { eventLog } from '../../bluetooth/eventLog';
import { openLink, type Link } from '../../bluetooth/link';
import type { DoorsState } from '../../bluetooth/sheet/bleBottomSheetStates';
import { wayOf } from './ways';
import { isOffline, mayGoOn, type Running } from './wish';

/** Who was asked so often in vain isn't asked again: the server can move the doors as well. */
const ASKED_IN_VAIN = 2;

/** A link to the car, or why there is none. */
export type Connection =
  | { link: Link }
  /** The customer must allow or switch on something first. */
  | { missing: DoorsState }
  /** The car can't be reached from this phone. */
  | 'failed'
  /** Nobody waits for the car any more. */
  | 'ended';

const triesOf = ({ numberOfConnectionReTries }: BleObject) => Math.max(1, Number(numberOfConnectionReTries ?? 1) || 1);

/** Looks for the car's unit, as often as it is told to. */
export async function connect(wish: Running, ble: BleObject): Promise<Connection> {
  const { ride, direction, screen, gone, asked = 0 } = wish;
  // Any nameless device would pass for it.
  if (!ble.unitname) return 'failed';
  const missing = await askPermission(ride, !asked);
  if (missing) return asked < ASKED_IN_VAIN || isOffline(wish) ? { missing } : 'failed';

  const tries = isOffline(wish) ? 1 : triesOf(ble);
  for (let number = 1; mayGoOn(wish); number += 1) {
    try {
      return { link: await openLink(ble.unitname, ride, gone.signal) };
    } catch (error) {
      if (!mayGoOn(wish)) return 'ended';
      if (isPairingLost(error) && (direction === 'unlock' || isOffline(wish))) {
        Actions.forgetYourDeviceScreen({
          ble_name: ble.unitname,
          reservationId: ride.reservationId,
          isOffline: isOffline(wish),
        });
        return 'ended';
      }
    }
    if (isOffline(wish)) return 'failed';
    const log = eventLog(ride, wayOf(screen).numbersFailures ? undefined : null);
    log.pushToEventLogs(Key.SCAN_CONECT_FAILED, `Scan/Conect try number ${number} Failed`);
    if (number >= tries) log.pushToEventLogs(Key.TRY_OTA);
    log.send();
    if (number >= tries) return 'failed';
  }
  return 'ended';
}
