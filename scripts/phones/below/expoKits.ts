import { scripted } from '../../../src/platform/scripted/script';
import { fetching } from './network';
import { setup } from './setup';

const { device } = scripted;
/** The settings of the build. */
const manifest = { extra: { operator: setup.operator } };

const secrets = new Map<string, string>();
const granted = async () => ({ granted: true, status: 'granted' });

/** The native halves of Expo's kits, by name. A kit that isn't here is missing on this phone. */
export const expoKits: Record<string, object> = {
  ExpoApplication: {
    applicationId: device.bundleId,
    nativeApplicationVersion: device.version,
    nativeBuildVersion: device.build,
    getIosIdForVendorAsync: device.getUniqueId,
    getAndroidId: () => 'scripted-phone',
  },
  ExpoAsset: {},
  ExpoAudio: {},
  ExpoCamera: {},
  ExpoClipboard: {},
  ExpoCrypto: {},
  ExpoCryptoAES: {},
  ExpoDevice: {
    platformApiLevel: device.apiLevel,
    osVersion: device.osVersion,
    brand: device.brand,
    modelName: device.model,
  },
  ExpoFetchModule: fetching,
  ExpoFontLoader: {},
  ExpoFontUtils: {},
  ExpoImage: {},
  ExpoIntentLauncher: {},
  ExpoLinearGradient: {},
  ExpoLocalization: {
    getLocales: () => [{ languageTag: device.locale }],
    getCalendars: () => [{ timeZone: device.timeZone }],
  },
  ExpoLocation: {},
  ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
  ExpoNotificationsEmitter: {},
  ExpoNotificationsHandlerModule: {},
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'token' },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExpoSharing: {},
  ExpoStoreReview: {},
  ExpoTrackingTransparency: {},
  // Android passes the manifest as a text.
  ExponentConstants: { manifest: setup.system === 'android' ? JSON.stringify(manifest) : manifest },
};
