import { isConnected } from '../../platform/reachability';
import * as storage from '../../platform/storage';
import type { AppThunk } from '../../store';
import { logBleEvents } from './bleApi';

const QUEUED_EVENTS = 'offlineBLEEvents';

let last: Promise<unknown> = Promise.resolve();

/** One change after the other: two at once would lose what the first one wrote. */
function inTurn<Result>(step: () => Promise<Result>): Promise<Result> {
  const result = last.then(step);
  last = result.catch(() => undefined);
  return result;
}

/** What can't be read is of no use to anybody, and must not stop what follows. */
async function readQueue(): Promise<unknown[]> {
  try {
    const queue: unknown = JSON.parse((await storage.getItem(QUEUED_EVENTS)) ?? '[]');
    return Array.isArray(queue) ? queue : [];
  } catch (error) {
    if (error instanceof SyntaxError) return [];
    throw error;
  }
}

/** Keeps what the phone did with a car's unit until there is a network. */
export const queueEvents = (events: unknown[]) =>
  inTurn(async () => storage.setItem(QUEUED_EVENTS, JSON.stringify([...(await readQueue()), ...events])));

async function sendQueue() {
  const queue = await readQueue();
  if (queue.length) await logBleEvents(queue);
  // Events that came in the meantime stay for the next time.
  await inTurn(async () => {
    const rest = (await readQueue()).slice(queue.length);
    if (rest.length) await storage.setItem(QUEUED_EVENTS, JSON.stringify(rest));
    else await storage.removeItem(QUEUED_EVENTS);
  });
}

let sending: Promise<void> | undefined;

/** Sends all that waits, and forgets it once the operator has it. */
export function sendQueuedEvents() {
  sending ??= sendQueue().finally(() => (sending = undefined));
  return sending;
}

/** Sends what the vehicles' Bluetooth units reported while the phone was offline. */
export const checkStorageBLEEvents = (): AppThunk<Promise<void>> => async () => {
  try {
    if (await isConnected()) await sendQueuedEvents();
  } catch (error) {
    console.warn('Queued Bluetooth events stay for the next start', error);
  }
};
