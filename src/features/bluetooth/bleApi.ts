import { answered, http } from '../../data';

/** Sends the operator the log of what vehicles' Bluetooth units did. */
export const logBleEvents = async (events: unknown[]) =>
  (await answered(http.post('/Kopa', events, { headers: { 'Content-Type': 'application/json' } }))).data;
