import { isStorageEmpty } from './isStorageEmpty';
import { secretKeys } from './secretKeys';
import { getSecret, removeSecret, setSecret } from './secretTexts';
import { storage, type TextStore } from './storage';
import { wait } from './wait';

/** Makes sure that the plain store of an installed app is never empty. */
const INSTALLED = 'installed';

const READ_ATTEMPTS = 3;
const RETRY_DELAY = 200;

/** A value that can't be decrypted counts as absent; any other lasting failure reaches the caller. */
async function read(key: string, attempt = 1): Promise<string | null> {
  try {
    return await getSecret(key);
  } catch (error) {
    if (attempt < READ_ATTEMPTS) {
      await wait(RETRY_DELAY);
      return read(key, attempt + 1);
    }
    if ((error as { code?: string }).code === 'ERR_DECRYPT') return null;
    throw error;
  }
}

/** Removes the values of an earlier installation, which iOS keeps when an app is removed. */
async function clearLeftovers() {
  if (!(await isStorageEmpty())) return;
  await Promise.all(secretKeys.map(removeSecret));
  await storage.setItem(INSTALLED, 'true');
}

/** Moves a value here from the plain store, where earlier versions kept it. */
async function takeOver(key: string) {
  const plain = await storage.getItem(key);
  if (plain === null) return;
  if ((await read(key)) === null) await setSecret(key, plain);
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

// Starts before anything is written to the plain store. If it fails, the first caller tries again.
leftoversCleared().catch(() => undefined);

const changes = new Map<string, Promise<void>>();

/** Changes of one value follow each other, so that the last one holds. */
function inTurn(key: string, change: () => Promise<void>) {
  const own = (changes.get(key) ?? Promise.resolve())
    .catch(() => undefined)
    .then(async () => {
      await ready(key);
      await change();
    });
  changes.set(key, own);
  return own;
}

/** The phone's encrypted store, for tokens and whatever opens a vehicle. */
export const secureStorage: TextStore = {
  async getItem(key) {
    await changes.get(key)?.catch(() => undefined);
    await ready(key);
    return read(key);
  },
  setItem: (key, value) => inTurn(key, () => setSecret(key, value)),
  removeItem: (key) => inTurn(key, () => removeSecret(key)),
  multiRemove: async (keys) => {
    await Promise.all(keys.map(secureStorage.removeItem));
  },
};
