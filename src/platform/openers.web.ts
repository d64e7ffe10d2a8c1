import { setStringAsync } from 'expo-clipboard';
import type { ShareAction } from 'react-native';

import { showAlert } from './systemAlert.web';

const ownPrograms = /^(tel|mailto|sms):/i;

export async function openUrl(url: string): Promise<void> {
  if (url.startsWith('geo:')) throw new Error('Browsers have no maps application');
  if (ownPrograms.test(url)) location.href = url;
  else window.open(url, '_blank', 'noopener');
}

export const canOpenUrl = async (url: string) => /^(https?|tel|mailto|sms):/i.test(url);

export const openSettings = async () =>
  showAlert('Settings', 'This would open the phone’s settings. In the browser, switch permissions beside the phone.');

export const openStorePage = async (_iosStoreId?: string, _androidId?: string) =>
  showAlert('Store', 'This would open the app’s page in the store.');

export const dial = (phoneNumber: string) => openUrl(`tel:${encodeURI(phoneNumber)}`);

export const copy = async (text: string): Promise<void> => {
  await setStringAsync(text);
};

/** Browsers without a share sheet put the text on the clipboard. */
export async function share(message: string, title = ''): Promise<ShareAction> {
  if (!navigator.share) {
    await copy(message);
    showAlert('Copied', message);
    return { action: 'sharedAction' };
  }
  try {
    await navigator.share({ title, text: message });
    return { action: 'sharedAction' };
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error;
    return { action: 'dismissedAction' };
  }
}
