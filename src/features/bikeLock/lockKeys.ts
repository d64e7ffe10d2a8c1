import { deviceStorage } from '../../data';

/** What finds and opens the lock of one e-bike. */
export interface LockKeys {
  MACAddress: string;
  BleSecret: string;
  BlePassword: string;
}

/** The keys in a deciphered text; undefined for any other text. */
export function readLockKeys(text: unknown): LockKeys | undefined {
  try {
    const keys = JSON.parse(String(text));
    return typeof keys?.MACAddress === 'string' ? keys : undefined;
  } catch {
    return undefined;
  }
}

const bytes = (text: string) => new TextEncoder().encode(text);

/**
 * The text in what the server sends about a lock; undefined where the two settings don't open it.
 * The cipher computes its tables when it is loaded, so it isn't until an e-bike is opened.
 */
export async function decipherLockKeys(payload: unknown, { key = '', iv = '' }: { key?: string; iv?: string } = {}) {
  try {
    const { cbc } = await import('@noble/ciphers/aes.js');
    const cipher = Uint8Array.from(atob(String(payload)), (letter) => letter.charCodeAt(0));
    const text = new TextDecoder('utf-8', { fatal: true }).decode(cbc(bytes(key), bytes(iv)).decrypt(cipher));
    // A wrong vector spoils the beginning alone.
    return readLockKeys(text) && text;
  } catch {
    return undefined;
  }
}

const KEY = 'bluetoothJson';

/** The deciphered text of the e-bike that was opened last, in the phone's encrypted store. */
export const EBikeDBController = {
  get: () => deviceStorage.get<string>(KEY).catch(() => null),
  set: (text: string) => deviceStorage.set(KEY, text),
  deleate: () => deviceStorage.remove(KEY),
};
