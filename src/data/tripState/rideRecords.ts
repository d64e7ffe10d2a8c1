import type { FlowState, ReservationDetails } from '../../store/records';
import { customerHeaders } from '../client';
import { deviceStorage } from '../deviceStorage';
import { MainStatusEnum } from './statuses';

/** The vehicle's Bluetooth object and the whole reservation: with them the doors work without network. */
const BLE_OBJECT = 'carBLEObject';
const RESERVATION = 'reservationInfo';

let last: Promise<unknown> = Promise.resolve();

/** One step after the other, so that none works from what another is changing. */
function inTurn(step: () => Promise<unknown>) {
  last = last.then(step).catch((error: unknown) => console.warn('The ride was not stored', error));
}

/** Resolves when no record is about to be stored. */
export const recordsAtRest = () => last;

export const bleOf = ({ ble, enableBle }: ReservationDetails) => (enableBle ? ble : null) || null;

const ownerIn = (list: FlowState[], record: ReservationDetails | null) =>
  record && list.find(({ reservationId }) => reservationId && String(reservationId) === String(record.id));

const isRunning = (entry?: FlowState | null) => entry?.mainStatus === MainStatusEnum.Active;

/**
 * Keeps a reservation that was just read, unless the phone holds another one whose ride is running. The list
 * tells which reservations are alive.
 */
export function keepRide(record: ReservationDetails, list: FlowState[]) {
  const ble = bleOf(record);
  // A copy, since the caller goes on to add to the record.
  const asRead = { ...record };
  inTurn(async () => {
    const stored = await deviceStorage.find<ReservationDetails>(RESERVATION);
    const owner = stored && String(stored.id) !== String(record.id) ? ownerIn(list, stored) : null;
    if (isRunning(owner)) return;
    if (ble) {
      await deviceStorage.set(BLE_OBJECT, ble);
      await deviceStorage.set(RESERVATION, asRead);
    } else if (!owner) {
      await deviceStorage.remove(BLE_OBJECT);
    }
  });
}

/** Whether the record belongs to this reservation, with the car that it has now. */
const isOf = ({ reservationId, reservationDetails: now }: FlowState, { id, carDetails }: ReservationDetails) =>
  String(reservationId) === String(id) && (!now || now.carDetails?.id === carDetails?.id);

/** The token of the customer whose list last held a ride. */
let driver: string | undefined;

/**
 * Brings both records in step with a list that the server sent: fills in what is missing, replaces what belongs to a
 * reservation that is over or only waits beside the ride, and removes both when none is left. An empty list of another
 * member of the account changes nothing: the first member's ride may be running.
 */
export function followTripState(list: FlowState[]) {
  const { customerToken } = customerHeaders();
  if (list.length) driver = customerToken;
  else if (driver && driver !== customerToken) return;
  inTurn(async () => {
    if (!list.length) {
      await deviceStorage.remove(BLE_OBJECT, RESERVATION);
      return;
    }
    const running = list.find(isRunning);
    const details = (running ?? list[0]).reservationDetails;
    if (!details) return;
    const stored = await deviceStorage.find<ReservationDetails>(RESERVATION);
    const isOthers = !!stored && !(running ? [running] : list).some((entry) => isOf(entry, stored));
    const ble = bleOf(details);
    if (isOthers && !ble) await deviceStorage.remove(BLE_OBJECT);
    if (ble && (isOthers || !(await deviceStorage.find(BLE_OBJECT)))) await deviceStorage.set(BLE_OBJECT, ble);
    if (isOthers || !stored) await deviceStorage.set(RESERVATION, details);
  });
}
