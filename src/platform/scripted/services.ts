import * as kit from '../kit';
import type { Coordinates } from '../location';
import { map } from '../map/scripted';
import type { PermissionId } from '../permissions';
import type { TextStore } from '../storage';
import { within } from '../within';
import { camera } from './camera';
import { listeners, radio, scripted, SILENT } from './script';

function listen<Listener>(set: Set<Listener>, listener: Listener) {
  set.add(listener);
  return () => {
    set.delete(listener);
  };
}

const storeIn = (values: () => Map<string, string>): TextStore => ({
  getItem: async (key) => values().get(key) ?? null,
  setItem: async (key, value) => {
    values().set(key, value);
  },
  removeItem: async (key) => {
    values().delete(key);
  },
  multiRemove: async (keys) => keys.forEach((key) => values().delete(key)),
});

const storage = storeIn(() => scripted.stored);

const FINE = 'android.permission.ACCESS_FINE_LOCATION';
const COARSE = 'android.permission.ACCESS_COARSE_LOCATION';

/** A customer who refuses the exact position doesn't give the approximate one either, unless a test says so. */
const answerTo = async (id: PermissionId | 'notifications') =>
  scripted.permissions[id] ?? (id === COARSE ? scripted.permissions[FINE] : undefined) ?? 'granted';

async function ask(id: PermissionId | 'notifications') {
  scripted.asked.push(id);
  // An iPhone says so even where the app may use Bluetooth.
  if (id === 'ios.permission.BLUETOOTH' && scripted.car.adapter !== 'on') return 'unavailable';
  return answerTo(id);
}

const locate = async (): Promise<Coordinates | null> =>
  scripted.position === SILENT ? new Promise<never>(() => {}) : scripted.position;

const open = async (address: string) => {
  scripted.opened.push(address);
};

interface Services {
  advertisingId: typeof import('../advertisingId');
  backHandler: typeof import('../backHandler');
  bikeLock: typeof import('../bikeLock');
  bluetooth: typeof import('../bluetooth');
  camera: typeof import('../camera');
  device: typeof import('../device');
  files: typeof import('../files');
  identityKit: typeof import('../identityKit');
  isStorageEmpty: typeof import('../isStorageEmpty');
  kit: typeof import('../kit');
  licenceScanner: typeof import('../licenceScanner');
  links: typeof import('../links');
  location: typeof import('../location');
  map: typeof import('../map');
  openers: typeof import('../openers');
  permissions: typeof import('../permissions');
  push: typeof import('../push');
  reachability: typeof import('../reachability');
  restart: typeof import('../restart');
  sandboxAddress: typeof import('../sandboxAddress');
  secureStorage: typeof import('../secureStorage');
  sound: typeof import('../sound');
  storage: typeof import('../storage');
  storeReview: typeof import('../storeReview');
  systemAlert: typeof import('../systemAlert');
}

/** Every service that needs a phone, by the name of its file. */
export const services: Services = {
  advertisingId: { getAdvertisingId: async () => scripted.advertisingId },

  backHandler: { onBack: (listener) => listen(listeners.back, listener), exitApp: () => {} },

  bikeLock: { getLockManager: async () => scripted.lockManager },

  bluetooth: { bluetooth: radio.phone },

  camera,

  device: scripted.device,

  files: {
    openDocument: async (name, bytes) => {
      scripted.documents.push(name);
      await open(`${name}, ${bytes.length} bytes`);
    },
    removeDocuments: async () => void (scripted.documents = []),
    removePhoto: async (uri) => void scripted.removedPhotos.push(uri),
  },

  identityKit: {
    CAMERA_REFUSED: 'Onfido.OnfidoFlowError',
    startIdentityKit: async (configuration) => {
      scripted.identityChecks.push(configuration);
      if (scripted.identity !== 'complete') throw new Error(scripted.identity);
    },
  },

  isStorageEmpty: { isStorageEmpty: async () => scripted.stored.size === 0 },

  kit,

  licenceScanner: {
    scanLicense: async () => {
      if (!scripted.licence) throw new Error('There is no licence scanner');
      return scripted.licence;
    },
  },

  links: {
    getLaunchLink: async () => scripted.launchLink,
    onLink: (listener) => listen(listeners.link, listener),
  },

  location: {
    location: {
      isSwitchedOn: async () => scripted.locationIsOn,
      getLatest: (timeout) => within(timeout, locate()),
      getLastKnown: async () => scripted.lastKnown ?? scripted.position,
      watch(_distance, listener) {
        locate().then((position) => position && listener(position));
        return listen(listeners.position, listener);
      },
    },
  },

  map,

  openers: {
    openUrl: open,
    canOpenUrl: async () => true,
    openSettings: () => open('settings'),
    openStorePage: (id) => open(`store ${id ?? scripted.device.bundleId}`),
    dial: (phoneNumber) => open(`tel:${phoneNumber}`),
    share: async (message) => {
      await open(`share ${message}`);
      return { action: 'sharedAction' };
    },
    copy: async (text) => {
      scripted.copied.push(text);
    },
  },

  permissions: {
    check: answerTo,
    request: ask,
    requestAll: (ids) => Promise.all(ids.map(ask)),
    requestExactPosition: async () => undefined,
    checkNotifications: () => answerTo('notifications'),
    requestNotifications: () => ask('notifications'),
  },

  push: {
    requestPermission: async () => scripted.pushAllowed,
    getToken: async () => scripted.pushToken,
    onForegroundMessage: (listener) => listen(listeners.push, listener),
    onOpenedMessage: (listener) => listen(listeners.openedPush, listener),
    showNotification: async (message) => {
      scripted.notifications.push(message);
    },
  },

  reachability: {
    isConnected: async () => scripted.connected,
    onChange(listener) {
      listener(scripted.connected);
      return listen(listeners.connected, listener);
    },
  },

  restart: {
    restart: () => {
      scripted.restarts += 1;
    },
  },

  sandboxAddress: {
    get sandboxAddress() {
      return scripted.operator;
    },
    get configurationService() {
      return scripted.operator;
    },
    get hubService() {
      return scripted.operator;
    },
    get stagingConfigurationService() {
      return scripted.operator;
    },
  },

  secureStorage: { secureStorage: storeIn(() => scripted.secrets) },

  sound: {
    playCarOpenBeep: () => {
      scripted.beeps += 1;
    },
  },

  storage: { ...storage, storage },

  storeReview: { askForReview: async () => false },

  systemAlert: {
    showAlert: (title, message, buttons = []) => {
      scripted.alerts.push({ title, message, buttons });
    },
  },
};
