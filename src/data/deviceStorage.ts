import { secureStorage } from '../platform/secureStorage';
import { storage } from '../platform/storage';

/** Login tokens and whatever opens a vehicle lie in the phone's encrypted store. */
const SECRETS = new Set(['User1', 'tokens', 'RegistrationStateObj', 'carBLEObject', 'reservationInfo', 'bluetoothJson']);

const storeOf = (key: string) => (SECRETS.has(key) ? secureStorage : storage);

/** The phone's own memory: JSON texts by key, each in the store where it belongs. */
export const deviceStorage = {
  /** The stored value, or null; a text that is no JSON fails. */
  async get<Value>(key: string): Promise<Value | null> {
    return JSON.parse((await storeOf(key).getItem(key)) ?? 'null');
  },
  /** Like `get`, but what can't be read counts as absent. */
  find: <Value>(key: string): Promise<Value | null> => deviceStorage.get<Value>(key).catch(() => null),
  set: (key: string, value: unknown) => storeOf(key).setItem(key, JSON.stringify(value)),
  remove: async (...keys: string[]) => {
    await Promise.all(keys.map((key) => storeOf(key).removeItem(key)));
  },
};
