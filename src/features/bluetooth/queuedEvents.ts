import { isConnected } from '../../platform/reachability';
import * as storage from '../../platform/storage';
import type { AppThunk } from '../../store';
import { logBleEvents } from './bleApi';

const QUEUED_EVENTS = 'offlineBLEEvents';

let last: Promise<unknown> = Promise.resolve();

/** Changes the queue one step after the other: two steps at once would lose what the first one wrote. */
function inTurn<Result>(step: () => Promise<Result>): Promise<Result> {
  const result = last.then(step);
  last = result.catch(() => undefined);
  return result;
}

/** The waiting events. A damaged record counts as empty, so that it doesn't stop later events. */
async function readQueue(): Promise<unknown[]> {
  try {
    const queue: unknown = JSON.parse((await storage.getItem(QUEUED_EVENTS)) ?? '[]');
    return Array.isArray(queue) ? queue : [];
  } catch (error) {
    if (error instanceof SyntaxError) return [];
    throw error;
  }
}

/** Keeps the log of a car's unit on the phone until there is a network. */
export const queueEvents = (events: unknown[]) =>
  inTurn(async () => storage.setItem(QUEUED_EVENTS, JSON.stringify([...(await readQueue()), ...events])));

async function sendQueue() {
  const queue = await readQueue();
  if (queue.length) await logBleEvents(queue);
  // Removes only what was sent. Events that came in the meantime stay for the next time.
  await inTurn(async () => {
    const rest = (await readQueue()).slice(queue.length);
    if (rest.length) await storage.setItem(QUEUED_EVENTS, JSON.stringify(rest));
    else await storage.removeItem(QUEUED_EVENTS);
  });
}

let sending: Promise<void> | undefined;

/** Sends all waiting events, and removes them when the operator has them. */
export function sendQueuedEvents() {
  sending ??= sendQueue().finally(() => (sending = undefined));
  return sending;
}

/** Sends the log that was kept while the phone was offline. */
export const checkStorageBLEEvents = (): AppThunk<Promise<void>> => async () => {
  try {
    if (await isConnected()) await sendQueuedEvents();
  } catch (error) {
    console.warn('Queued Bluetooth events stay for the next start', error);
  }
};
