import { isConnected } from '../../platform/reachability';
import * as storage from '../../platform/storage';
import type { AppThunk } from '../../store';
import { logBleEvents } from './bleApi';

const QUEUED_EVENTS = 'offlineBLEEvents';

/** Sends what the vehicles' Bluetooth units reported while the phone was offline. */
export const checkStorageBLEEvents = (): AppThunk<Promise<void>> => async () => {
  try {
    const queued = await storage.getItem(QUEUED_EVENTS);
    if (!queued || !(await isConnected())) return;
    const sent: unknown[] = JSON.parse(queued);
    await logBleEvents(sent);
    // Events that came in the meantime stay for the next time.
    const remaining = JSON.parse((await storage.getItem(QUEUED_EVENTS)) ?? '[]').slice(sent.length);
    if (remaining.length) await storage.setItem(QUEUED_EVENTS, JSON.stringify(remaining));
    else await storage.removeItem(QUEUED_EVENTS);
  } catch (error) {
    console.warn('Queued Bluetooth events stay for the next start', error);
  }
};
