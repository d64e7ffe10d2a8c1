import { version } from 'react-native/package.json';

import { alerts } from './alerts';
import { requests } from './network';
import { drawingLayer } from './screen';
import { setup } from './setup';

const [major, minor, patch] = version.split('.').map(Number);
const constants = (values: object) => ({ getConstants: () => values });

const { width, height } = setup.size;
const size = { width, height, scale: 3, fontScale: 1 };
const pixels = { width: 3 * width, height: 3 * height, scale: 3, fontScale: 1, densityDpi: 480 };
/** The visible part of the map, around the middle of the town. */
const bounds = {
  northEast: { latitude: 32.085, longitude: 34.8 },
  southWest: { latitude: 32.05, longitude: 34.765 },
};
const allGranted = async (ids: string[]) => Object.fromEntries(ids.map((id) => [id, 'granted']));

type Tell<Value = never> = (error: null, value?: Value) => void;

const storage = (values: Map<string, string>) => ({
  multiGet: (keys: string[], tell: Tell<unknown>) =>
    tell(
      null,
      keys.map((key) => [key, values.get(key) ?? null]),
    ),
  multiSet(pairs: [string, string][], tell: Tell) {
    pairs.forEach(([key, value]) => values.set(key, value));
    tell(null);
  },
  multiRemove(keys: string[], tell: Tell) {
    keys.forEach((key) => values.delete(key));
    tell(null);
  },
  getAllKeys: (tell: Tell<string[]>) => tell(null, [...values.keys()]),
});

/** The errors that the app has reported. */
export const problems: string[] = [];

/**
 * The native halves of the toolkit and of the kits made for it, by name. One that isn't here is missing on this phone.
 */
export const toolkit: Record<string, object> = {
  AccessibilityInfo: {},
  AccessibilityManager: {},
  AlertManager: alerts.ios,
  AppState: {
    ...constants({ initialAppState: 'active' }),
    getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
  },
  Appearance: { getColorScheme: () => 'light' },
  BleManager: {},
  BlobModule: constants({}),
  DeviceInfo: constants({
    Dimensions: { window: size, screen: size, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
  }),
  DeviceEventManager: {},
  DialogManagerAndroid: alerts.android,
  ExceptionsManager: {
    reportException({ name, message }: { name: string | null; message: string }) {
      if (name !== 'console.error') problems.push(message);
    },
  },
  I18nManager: constants({ isRTL: false }),
  ImageLoader: {},
  IntentAndroid: { getInitialURL: async () => null },
  KeyboardController: { ...constants({}), viewPositionInWindow: async () => ({ x: 0, y: 0 }) },
  LinkingManager: { getInitialURL: async () => null },
  KeyboardObserver: {},
  NativeAnimatedModule: {},
  NativeAnimatedTurboModule: {},
  NativeDOMCxx: drawingLayer,
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (job: IdleRequestCallback) =>
      setTimeout(() => job({ didTimeout: false, timeRemaining: () => 10 })),
  },
  NativeMicrotasksCxx: { queueMicrotask: (job: () => void) => void Promise.resolve().then(job) },
  NativeReactNativeFeatureFlagsCxx: {},
  Networking: requests[setup.system],
  PlatformConstants: constants({ reactNativeVersion: { major, minor, patch }, Version: 35, osVersion: '18.0' }),
  RNCAsyncStorage: storage(new Map(Object.entries(setup.stored))),
  RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }) },
  RNCSafeAreaContext: constants({}),
  RNCWebViewModule: {},
  RNGestureHandlerModule: {},
  RNMapsAirModule: { getMapBoundaries: async () => bounds },
  RNPermissions: {
    check: async () => 'granted',
    request: async () => 'granted',
    checkMultiple: allGranted,
    requestMultiple: allGranted,
    checkNotifications: async () => ({ status: 'granted' }),
    requestNotifications: async () => ({ status: 'granted' }),
  },
  ReanimatedModule: {},
  SettingsManager: constants({ settings: {} }),
  SourceCode: constants({ scriptURL: 'file:///app.js' }),
  StatusBarManager: constants({ HEIGHT: 24 }),
  WebSocketModule: {},
  WorkletsModule: {},
};
