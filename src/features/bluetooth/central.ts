import { bluetooth } from '../../platform/bluetooth';
import { within } from '../../platform/within';

const PATIENCE = 3000;

let started: Promise<void> | undefined;

/** Once a run: a second start would forget the units, or tell everything twice. */
export function startBluetooth() {
  started ??= bluetooth.start().catch((error: unknown) => {
    started = undefined;
    throw error;
  });
  return started;
}

/** For what nobody needs an answer to. */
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

/** Lets the unit go: while this phone holds it, no other can find it. */
export async function letUnitGo() {
  const unit = held;
  held = undefined;
  if (unit) await inTime(bluetooth.disconnect(unit));
}
