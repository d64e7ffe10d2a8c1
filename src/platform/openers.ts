import * as Clipboard from 'expo-clipboard';
import { Linking, Share, type ShareAction } from 'react-native';

import { buildSettings } from './buildSettings';
import { bundleId, platformName } from './device';

const STORE_HOST = 'itunes.apple.com';

export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Opens the app's own page in the system settings. */
export const openSettings = (): Promise<void> => Linking.openSettings();

const iosStorePage = (id = '') =>
  `itms-apps://${buildSettings.iosStoreHost ?? STORE_HOST}/us/app/id${encodeURIComponent(id)}?mt=8`;

/**
 * Opens the app's page in the store, or that of a sister app; iOS knows it by an id of its own. For a review an iPhone
 * opens the form at once.
 */
export const openStorePage = (iosStoreId?: string, androidId = bundleId, isForReview = false): Promise<void> =>
  openUrl(
    platformName === 'ios'
      ? iosStorePage(iosStoreId) + (isForReview ? '&action=write-review' : '')
      : `market://details?id=${androidId}`,
  );

/** Opens the dialer with the number; the customer starts the call. */
export const dial = (phoneNumber: string): Promise<void> =>
  openUrl(`${platformName === 'ios' ? 'telprompt' : 'tel'}:${encodeURI(phoneNumber)}`);

/** Opens the share sheet. Resolves when it closes, whether the customer shared or not; rejects when it can't open. */
export const share = (message: string, title = ''): Promise<ShareAction> =>
  Share.share({ message, title }, { subject: title });

export const copy = async (text: string): Promise<void> => {
  await Clipboard.setStringAsync(text);
};
