import { bleOfRide } from '../../../data';
import { wait } from '../../../platform/wait';
import { dispatch, OfflineActionTypes as Offline } from '../../../store';
import { adapterState, offerSettings, REFUSED } from '../../bluetooth/askPermission';
import { letUnitGo } from '../../bluetooth/central';
import { processArrayOfCommands } from '../../bluetooth/commands';
import { openLink } from '../../bluetooth/link';
import { closeDoorsSheet, endProgress, tellDoors } from '../../bluetooth/sheet/tellDoors';
import { hasBLEPermission } from '../../permissions/permissionManager';
import { onPinCodeFullyFill } from '../onPinCodeFullyFill';
import { playLockUnlockSound } from '../playLockUnlockSound';
import { connect } from './connect';
import { lockDoors } from './lockDoors';
import type { DoorsOutcome } from './outcome';
import type { DoorsTrip } from './ways';
import { isOffline, mayGoOn, type Running, type Wish } from './wish';

/** With the pause between them a good quarter of an hour: cars also stand in garages without a signal. */
const REPORTS = 100;
const UNTIL_NEXT_REPORT = 10_000;

/** What the store hears of the doors while there is no network. */
const offlineTypes = {
  lock: { success: Offline.DOORS_LOCK_SUCCESS, error: Offline.DOORS_LOCK_ERROR },
  unlock: { success: Offline.DOORS_UNLOCK_SUCCESS, error: Offline.DOORS_UNLOCK_ERROR },
};

function sendToServer({ direction, ride, ble, pinCode, retry }: Running, isBleFirst: boolean): Promise<DoorsOutcome> {
  return dispatch(
    direction === 'unlock'
      ? onPinCodeFullyFill([ride], pinCode ?? ble?.blepincode ?? '', null, false, ble, isBleFirst, retry)
      : lockDoors(ride.reservationId, ride.projectId, ride.carId, null, true, ble, isBleFirst, retry),
  );
}

async function throughServer(wish: Running) {
  if (!mayGoOn(wish)) return;
  wish.isSent = true;
  await sendToServer(wish, false);
}

/** Tells the server what the car's unit has done, again when that is lost. A newer wish makes it old news. */
async function report(wish: Running, times = REPORTS): Promise<void> {
  if ((await sendToServer(wish, true)) !== 'lost' || times === 1) return;
  await wait(UNTIL_NEXT_REPORT);
  if (!wish.gone.signal.aborted) await report(wish, times - 1);
}

function succeeded(wish: Running) {
  const { direction, retry } = wish;
  if (isOffline(wish)) dispatch({ type: offlineTypes[direction].success });
  else dispatch(playLockUnlockSound());
  tellDoors(`success_doors_${direction}`, retry);
  if (isOffline(wish)) dispatch({ type: Offline.RESET_DOORS_STATE });
  else void report(wish);
}

/** The car's unit didn't do it: the server's turn, where there is a network. */
async function failed(wish: Running, isNear: boolean) {
  if (!isOffline(wish)) {
    await throughServer(wish);
    return;
  }
  dispatch({ type: offlineTypes[wish.direction].error });
  tellDoors(isNear ? 'general_issue' : 'distance_issue', wish.retry);
  dispatch({ type: Offline.RESET_DOORS_STATE });
}

async function run(wish: Running) {
  const { direction, ble, pinCode, ride, asked = 0 } = wish;
  if (!mayGoOn(wish)) return;
  if (!ble || pinCode) {
    await throughServer(wish);
    return;
  }
  const connection = await connect(wish, ble);
  wish.asked = 0;
  if (connection === 'ended') return;
  if (connection === 'failed') {
    await failed(wish, false);
    return;
  }
  if ('missing' in connection) {
    wish.asked = asked + 1;
    tellDoors(connection.missing, wish.retry);
    if (connection.missing === REFUSED) offerSettings(ride);
    return;
  }
  const { link } = connection;
  if (mayGoOn(wish)) {
    wish.isSent = true;
    const isDone = await processArrayOfCommands(link, ble, direction, ride).then(
      () => true,
      () => false,
    );
    if (isDone) succeeded(wish);
    else await failed(wish, link.isOpen);
  }
  link.close();
}

let newest: Running | undefined;
let last: Promise<void> = Promise.resolve();

const isSame = (one: Wish, other: Wish) =>
  one.direction === other.direction && one.ride.reservationId === other.ride.reservationId;

function end(wish: Running) {
  wish.isOver = true;
  endProgress(wish.retry);
}

/**
 * Locks or unlocks the doors, one wish at a time. The same wish again changes nothing; a newer one waits until what is
 * under way has ended. The sheet tells how it goes.
 */
export function operate(wish: Wish): Promise<void> {
  if (newest && !newest.isOver && isSame(newest, wish)) return last;
  newest?.gone.abort();
  const next: Running = {
    ...wish,
    at: Date.now(),
    gone: new AbortController(),
    isSent: false,
    isOver: false,
    retry: () => void operate({ ...wish, asked: next.asked }),
  };
  newest = next;
  tellDoors(`${wish.direction}ing_doors_${wish.ble && !wish.pinCode ? 'with' : 'without'}_BLE`, next.retry);
  last = last
    .then(() => run(next))
    .catch((error: unknown) => {
      console.error('The doors did not move', error);
      tellDoors('general_issue', next.retry);
    })
    .then(() => end(next));
  return last;
}

/** Whoever leaves the car's screen doesn't wish it open any more; a lock goes on. */
export function leaveDoors() {
  if (!newest || newest.isOver || newest.isSent || newest.direction === 'lock') return;
  newest.gone.abort();
  end(newest);
}

/** The next ride, or the next screen of this one, doesn't begin with how the last lock went. */
export function forgetOldNews() {
  if (!newest || newest.isOver) closeDoorsSheet();
}

/** Resolves when nothing moves any more. */
export const doorsAtRest = () => last;

/** Looks for the car before anybody asks, so that the first press finds it at hand. Nobody is asked for anything. */
export function reachAhead(trip: DoorsTrip) {
  const reach = async () => {
    const ble = await bleOfRide(trip);
    if (!ble?.isBLE || !(await hasBLEPermission()) || (await adapterState()) !== 'on') return;
    const link = await openLink(ble.unitname, trip, new AbortController().signal);
    link.close();
  };
  last = last.then(reach).catch((error: unknown) => console.warn('The car is not near', error));
}

/** After the ride the next customer's phone must find the unit. */
export function endDoors() {
  last = last.then(letUnitGo);
}
