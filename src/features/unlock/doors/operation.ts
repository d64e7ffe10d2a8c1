import { dispatch, getState, type BleObject } from '../../../store';
import { endProgress, tellDoors, type Retry } from '../../bluetooth/sheet/tellDoors';
import { lockDoors } from '../../ride/lockDoors';
import { onPinCodeFullyFill } from '../onPinCodeFullyFill';
import type { DoorsOutcome } from './outcome';
import { wayOf, type DoorsRide, type DoorsScreen } from './ways';

/** A phone that slept in a pocket opens no car. */
const LASTS = 120_000;

/** One press, or one hand-over from the PIN screen. */
export interface Wish {
  direction: 'lock' | 'unlock';
  ride: DoorsRide;
  screen: DoorsScreen;
  /** The car's unit, when Bluetooth is to be tried first. */
  ble: BleObject | null;
  /** A PIN that the server has checked, with which it opens the doors. */
  pinCode?: string;
}

interface Running extends Wish {
  /** When it was pressed. */
  at: number;
  /** Ended by a newer wish, or by leaving. */
  gone: AbortController;
  /** Whether something has gone to the car or the server, so that it must be seen through. */
  isSent: boolean;
  retry: () => void;
}

let active: Running | undefined;
let last: Promise<void> = Promise.resolve();

const isOffline = ({ screen }: Wish) => !!wayOf(screen).isOffline;

const isAlive = (wish: Wish) =>
  isOffline(wish) ||
  getState().tavroStateManager.tavroState.some(({ reservationId }) => reservationId === wish.ride.reservationId);

/** Whether the next step may go out. A wish that has become too old says so. */
function mayGoOn(wish: Running) {
  if (active !== wish || wish.gone.signal.aborted || !isAlive(wish)) return false;
  if (Date.now() - wish.at < LASTS) return true;
  tellDoors('general_issue', wish.retry);
  return false;
}

function byServer(wish: Running, isBleFirst = false): Promise<DoorsOutcome> {
  const { direction, ride, ble, pinCode, retry } = wish;
  wish.isSent = true;
  return dispatch(
    direction === 'unlock'
      ? onPinCodeFullyFill([ride], pinCode ?? ble?.blepincode ?? '', null, false, ble, isBleFirst, retry)
      : lockDoors(ride.reservationId, ride.projectId, ride.carId, null, true, ble, isBleFirst, retry),
  );
}

async function run(wish: Running) {
  if (mayGoOn(wish)) await byServer(wish);
}

const isSame = (one: Wish, other: Wish) =>
  one.direction === other.direction && one.ride.reservationId === other.ride.reservationId;

function end(wish: Running) {
  if (active === wish) active = undefined;
  endProgress(wish.retry);
}

/**
 * Locks or unlocks the doors, one wish at a time. The same wish again changes nothing; a newer one waits until what is
 * under way has ended. The sheet tells how it goes.
 */
export function operate(wish: Wish): Promise<void> {
  if (active && isSame(active, wish)) return last;
  const retry: Retry = () => void operate(wish);
  const next: Running = { ...wish, at: Date.now(), gone: new AbortController(), isSent: false, retry };
  active?.gone.abort();
  active = next;
  const isByBle = wish.ble && !wish.pinCode;
  tellDoors(`${wish.direction}ing_doors_${isByBle ? 'with' : 'without'}_BLE`, retry);
  last = last
    .then(() => run(next))
    .catch((error: unknown) => console.error('The doors', error))
    .then(() => end(next));
  return last;
}

/** Whoever leaves the car's screen doesn't wish it open any more; a lock goes on. */
export function leaveDoors() {
  if (active?.direction !== 'unlock' || active.isSent) return;
  active.gone.abort();
  end(active);
}
