import { NoAnswerError } from '../../core/noAnswer';
import { uuid } from '../../core/utils';
import { getState } from '../../store';
import { logBleEvents } from './bleApi';
import { queueEvents } from './queuedEvents';

/** The ride that the log belongs to. An id that the phone doesn't know is 0. */
export interface LoggedRide {
  carId?: number;
  reservationId?: number;
}

export interface BleEventRecord {
  env: '';
  c_id: number;
  r_id: number;
  key: string;
  value: string;
  /** An id that all records of one step share. */
  meta?: string;
  timestamp: Date;
  location: 'offline' | 'helpScreen';
}

/** Sends records. Without network they wait on the phone. */
async function sentLogEvent(records: BleEventRecord[]) {
  if (getState().offline.isOffline) return queueEvents(records);
  return logBleEvents(records).catch((error: unknown) => {
    if (error instanceof NoAnswerError) return queueEvents(records);
    throw error;
  });
}

/** Gathers the records of one step, and sends them together when the step ends. Nobody has to wait for that. */
export function eventLog({ carId = 0, reservationId = 0 }: LoggedRide, meta: string | null = uuid()) {
  let records: BleEventRecord[] = [];
  return {
    pushToEventLogs(key: string, value = '') {
      const location = getState().offline.isOffline ? 'offline' : 'helpScreen';
      records.push({
        env: '',
        c_id: carId,
        r_id: reservationId,
        key,
        value,
        ...(meta && { meta }),
        timestamp: new Date(),
        location,
      });
    },
    send() {
      const sent = records;
      records = [];
      if (sent.length) sentLogEvent(sent).catch((error: unknown) => console.warn('Bluetooth events are lost', error));
    },
  };
}

export type EventLog = ReturnType<typeof eventLog>;
