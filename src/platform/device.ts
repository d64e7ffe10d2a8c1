import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export type PlatformName = 'android' | 'ios';

export const bundleId: string = Application.applicationId ?? '';
export const platformName: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
/** Android's API level; 0 on iOS. */
export const apiLevel: number = Device.platformApiLevel ?? 0;
export const version: string = Application.nativeApplicationVersion ?? '';
export const build: string = Application.nativeBuildVersion ?? '';
export const osVersion: string = Device.osVersion ?? '';
export const brand: string = Device.brand ?? '';
export const model: string = Device.modelName ?? '';
/** The customer's first locale, such as "en-GB". */
export const locale: string = getLocales()[0]?.languageTag ?? 'en';
/** An IANA zone name. */
export const timeZone: string = getCalendars()[0]?.timeZone ?? 'UTC';

export const getUniqueId = async (): Promise<string> =>
  platformName === 'ios' ? ((await Application.getIosIdForVendorAsync()) ?? '') : Application.getAndroidId();
