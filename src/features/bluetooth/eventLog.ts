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
  /** Joins the records of one step. */
  meta?: string;
  timestamp: Date;
  location: 'offline' | 'helpScreen';
}

/** Without network the records wait on the phone. */
async function sentLogEvent(records: BleEventRecord[]) {
  if (getState().offline.isOffline) return queueEvents(records);
  return logBleEvents(records).catch((error: unknown) => {
    if (error instanceof NoAnswerError) return queueEvents(records);
    throw error;
  });
}

/** The records of one step, which go out together when it ends. Nobody waits for that. */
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
