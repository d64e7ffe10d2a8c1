import { deviceStorage } from '../../data';

/** What finds and opens the lock of one e-bike. */
export interface LockKeys {
  MACAddress: string;
  BleSecret: string;
  BlePassword: string;
}

/** Reads the keys in a deciphered text. Gives nothing for any other text. */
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
 * Deciphers what the server sends about a lock. Gives nothing where the two settings don't open it. The cipher is
 * loaded only now, since it computes its tables at once.
 */
export async function decipherLockKeys(payload: unknown, { key = '', iv = '' }: { key?: string; iv?: string } = {}) {
  try {
    const { cbc } = await import('@noble/ciphers/aes.js');
    const cipher = Uint8Array.from(atob(String(payload)), (letter) => letter.charCodeAt(0));
    const text = new TextDecoder('utf-8', { fatal: true }).decode(cbc(bytes(key), bytes(iv)).decrypt(cipher));
    // A wrong `iv` spoils only the beginning of the text, so the keys in it are checked.
    return readLockKeys(text) && text;
  } catch {
    return undefined;
  }
}

const KEY = 'bluetoothJson';

/** Keeps the deciphered text for the e-bike that was opened last, in the phone's encrypted store. */
export const EBikeDBController = {
  get: () => deviceStorage.get<string>(KEY).catch(() => null),
  set: (text: string) => deviceStorage.set(KEY, text),
  deleate: () => deviceStorage.remove(KEY),
};
