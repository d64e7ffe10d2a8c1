import * as SecureStore from 'expo-secure-store';

import { platformName } from './device';

// Readable after the first unlock, since a push message may wake the app on a locked phone. Backups don't bring these
// values to other phones.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Some iOS releases refuse values of more than 2 KB. A character takes four bytes at most. */
const PARTS = /[^]{1,500}/gu;

/** Android takes values of any length, and needs a while to decipher each: there a value stays whole. */
const partsOf = (value: string) => (platformName === 'ios' && value.match(PARTS)) || [value];

/** Stands in place of a long value, and tells which of two series holds its parts, and how many there are. */
const HEAD = /^parts ([ab]) (\d+)$/;

const get = (key: string) => SecureStore.getItemAsync(key, options);
const set = (key: string, value: string) => SecureStore.setItemAsync(key, value, options);
const remove = (key: string) => SecureStore.deleteItemAsync(key, options);

const keysOf = (key: string, series: string, count: number) =>
  Array.from({ length: count }, (_, part) => `${key}.${series}${part}`);

async function layout(key: string) {
  const head = await get(key);
  const [, series, count] = HEAD.exec(head ?? '') ?? [];
  return { head, series, parts: series ? keysOf(key, series, Number(count)) : [] };
}

export async function getSecret(key: string) {
  const { head, parts } = await layout(key);
  if (!parts.length) return head;
  const texts = await Promise.all(parts.map(get));
  return texts.includes(null) ? null : texts.join('');
}

/** Stores a value. The old one stays valid until all parts of the new one are there. */
export async function setSecret(key: string, value: string) {
  const before = await layout(key).catch(() => undefined);
  const texts = partsOf(value);
  if (texts.length > 1) {
    const series = before?.series === 'a' ? 'b' : 'a';
    await Promise.all(keysOf(key, series, texts.length).map((part, index) => set(part, texts[index])));
    await set(key, `parts ${series} ${texts.length}`);
  } else {
    await set(key, value);
  }
  await Promise.all((before?.parts ?? []).map(remove));
}

export async function removeSecret(key: string) {
  const { parts } = await layout(key).catch(() => ({ parts: [] }));
  await Promise.all(parts.map(remove));
  await remove(key);
}
