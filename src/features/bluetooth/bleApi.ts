import { answered, http } from '../../data';

/** Hands what the vehicles' Bluetooth units reported to the operator. */
export const logBleEvents = async (events: unknown[]) =>
  (await answered(http.post('/Kopa', events, { headers: { 'Content-Type': 'application/json' } }))).data;
