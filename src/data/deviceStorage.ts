import { secretKeys } from '../platform/secretKeys';
import { secureStorage } from '../platform/secureStorage';
import { storage } from '../platform/storage';

const storeOf = (key: string) => ((secretKeys as readonly string[]).includes(key) ? secureStorage : storage);

/** The phone's own memory: JSON texts by key, each in the store where it belongs. */
export const deviceStorage = {
  /** The stored value, or null; a text that is no JSON fails. */
  async get<Value>(key: string): Promise<Value | null> {
    return JSON.parse((await storeOf(key).getItem(key)) ?? 'null');
  },
  /** Like `get`, but a text that is no JSON counts as absent. */
  find: <Value>(key: string) =>
    deviceStorage.get<Value>(key).catch((error: unknown) => {
      if (error instanceof SyntaxError) return null;
      throw error;
    }),
  set: (key: string, value: unknown) => storeOf(key).setItem(key, JSON.stringify(value)),
  remove: async (...keys: string[]) => {
    await Promise.all(keys.map((key) => storeOf(key).removeItem(key)));
  },
};
