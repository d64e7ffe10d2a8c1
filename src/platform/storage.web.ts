import { bundleId } from './device.web';
import type { TextStore } from './storage';

/** Each edition is an app of its own, so all but the first put their name before their keys. */
const owner = bundleId === 'vantik.Tavro' ? '' : `${bundleId}/`;

export const getItem = async (key: string) => localStorage.getItem(owner + key);
export const setItem = async (key: string, value: string) => localStorage.setItem(owner + key, value);
export const removeItem = async (key: string) => localStorage.removeItem(owner + key);
export const multiRemove = async (keys: string[]) => keys.forEach((key) => localStorage.removeItem(owner + key));

export const storage: TextStore = { getItem, setItem, removeItem, multiRemove };
