import { bluetooth } from '../../platform/bluetooth';
import { within } from '../../platform/within';

const PATIENCE = 3000;

let started: Promise<void> | undefined;

/** Starts Bluetooth once in a run: a second start would forget the units, or report everything twice. */
export function startBluetooth() {
  started ??= bluetooth.start().catch((error: unknown) => {
    started = undefined;
    throw error;
  });
  return started;
}

/** Limits the time of a call whose answer isn't needed. */
const inTime = (call: Promise<unknown>) =>
  within(PATIENCE, call).then(
    () => undefined,
    (error: unknown) => console.warn('Bluetooth', error),
  );

export const stopScan = () => inTime(bluetooth.stopScan());

/** The unit that this run is connected to, or is connecting to. */
let held: string | undefined;

export function holdUnit(id: string) {
  held = id;
  return bluetooth.connect(id);
}

/** Disconnects from the unit: while this phone holds it, no other phone can find it. */
export async function letUnitGo() {
  const unit = held;
  held = undefined;
  if (unit) await inTime(bluetooth.disconnect(unit));
}
