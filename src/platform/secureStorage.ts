import * as SecureStore from 'expo-secure-store';

import { isStorageEmpty } from './isStorageEmpty';
import { secretKeys } from './secretKeys';
import { storage, type TextStore } from './storage';
import { wait } from './wait';

/** Makes sure that the plain store of an installed app is never empty. */
const INSTALLED = 'installed';

const READ_ATTEMPTS = 3;
const RETRY_DELAY = 200;

// The app may be woken by a push message while the phone is still locked.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** A value that can't be decrypted counts as absent; any other lasting failure reaches the caller. */
async function read(key: string, attempt = 1): Promise<string | null> {
  try {
    return await SecureStore.getItemAsync(key, options);
  } catch (error) {
    if (attempt < READ_ATTEMPTS) {
      await wait(RETRY_DELAY);
      return read(key, attempt + 1);
    }
    if ((error as { code?: string }).code === 'ERR_DECRYPT') return null;
    throw error;
  }
}

/** iOS keeps these values past an uninstall. */
async function clearLeftovers() {
  if (!(await isStorageEmpty())) return;
  await Promise.all(secretKeys.map((key) => SecureStore.deleteItemAsync(key, options)));
  await storage.setItem(INSTALLED, 'true');
}

/** Earlier versions kept these values in the plain store. */
async function takeOver(key: string) {
  const plain = await storage.getItem(key);
  if (plain === null) return;
  if ((await read(key)) === null) await SecureStore.setItemAsync(key, plain, options);
  await storage.removeItem(key);
}

/** Runs a step until it has succeeded once. */
function once(step: () => Promise<void>) {
  let done: Promise<void> | undefined;
  return () => {
    done ??= step().catch((error) => {
      done = undefined;
      throw error;
    });
    return done;
  };
}

const leftoversCleared = once(clearLeftovers);
const takenOver = new Map<string, () => Promise<void>>();

async function ready(key: string) {
  await leftoversCleared();
  const step = takenOver.get(key) ?? once(() => takeOver(key));
  takenOver.set(key, step);
  await step();
}

// Starts before anything is written to the plain store; a failure is met again by the first caller.
leftoversCleared().catch(() => undefined);

/** The phone's encrypted store, for tokens and whatever opens a vehicle. */
export const secureStorage: TextStore = {
  async getItem(key) {
    await ready(key);
    return read(key);
  },

  async setItem(key, value) {
    await ready(key);
    await SecureStore.setItemAsync(key, value, options);
  },

  async removeItem(key) {
    await ready(key);
    await SecureStore.deleteItemAsync(key, options);
  },

  async multiRemove(keys) {
    await Promise.all(keys.map(secureStorage.removeItem));
  },
};
