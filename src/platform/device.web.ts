import Constants from 'expo-constants';

import type { PlatformName } from './device';
import { pageSetting } from './pageSetting';

const UNIQUE_ID = 'deviceId';

/** The address `?edition=com.mirvo.quarvel` opens another edition. */
export const bundleId: string = pageSetting('edition') ?? 'vantik.Tavro';
/** The server knows only two platforms. */
export const platformName: PlatformName = 'android';
export const apiLevel = 35;
export const version: string = Constants.expoConfig?.version ?? '1.0.0';
export const build = '1';
export const osVersion = '15';
export const brand = 'browser';
export const model = 'browser';
/** The language of the phone. The app's own may differ, since the customer can choose another one. */
export const locale: string = pageSetting('language') ?? navigator.language;
/** Reading it from a format of dates takes 15 ms at each start. */
export const timeZone: string =
  globalThis.Temporal?.Now.timeZoneId() ?? Intl.DateTimeFormat().resolvedOptions().timeZone;

export async function getUniqueId(): Promise<string> {
  const known = localStorage.getItem(UNIQUE_ID);
  if (known) return known;
  const id = [...crypto.getRandomValues(new Uint8Array(8))].map((byte) => byte.toString(16).padStart(2, '0')).join('');
  localStorage.setItem(UNIQUE_ID, id);
  return id;
}
