import type { StillPhoto } from '../camera';
import { carUnit, type CarUnitScript } from '../carUnit';
import type { IdentityConfiguration } from '../identityKit';
import { given } from '../kit';
import type { LicenseScanResult } from '../licenceScanner';
import type { Coordinates } from '../location';
import type { LockManager } from '../lockKit';
import type { PermissionAnswer, PermissionId } from '../permissions';
import type { PushMessage } from '../push';
import type { AlertButton } from '../systemAlert';

type Device = typeof import('../device');

interface ShownAlert {
  title: string;
  message: string;
  buttons: AlertButton[];
}

/** Set in place of the position: the search for it ends at the time-out, as without a view of the sky. */
export const SILENT = 'silent';

const home: Coordinates = { latitude: 32.065165, longitude: 34.783402 };

const freshDevice = (): Device => ({
  bundleId: 'vantik.Tavro',
  platformName: 'android',
  apiLevel: 35,
  version: '1.0.0',
  build: '7',
  osVersion: '15',
  brand: 'scripted',
  model: 'phone',
  locale: 'en-GB',
  timeZone: 'Asia/Jerusalem',
  getUniqueId: async () => 'scripted-phone',
});

const freshCar = (): CarUnitScript => ({ name: 'CAR-1', adapter: 'on', inReach: true, delay: 50, judge: () => 'yes' });

/** The phone's Bluetooth with one car near it. */
export const radio = carUnit(() => scripted.car);

const fresh = () => ({
  // What the phone answers.
  operator: '',
  stored: new Map<string, string>(),
  secrets: new Map<string, string>(),
  connected: true,
  launchLink: null as string | null,
  locationIsOn: true,
  position: home as Coordinates | typeof SILENT | null,
  /** What `getLastKnown` answers; the position itself unless set. */
  lastKnown: undefined as unknown,
  /** Whatever isn't listed is granted. */
  permissions: {} as Partial<Record<PermissionId | 'notifications', PermissionAnswer>>,
  pushAllowed: true,
  pushToken: 'scripted-push-token' as string | null,
  advertisingId: null as string | null,
  /** The photo that the camera takes. With null it fails. */
  photo: { uri: 'file:///Camera/1.jpg', base64: '/9j/2Q==' } as StillPhoto | null,
  /** The car near the phone, and the phone's own Bluetooth. */
  car: freshCar(),
  /** How the identity kit ends: "complete", or the message with which it fails. */
  identity: 'complete',
  /** What the licence scanner reads. With null there is no scanner. */
  licence: [] as LicenseScanResult[] | null,
  /** The kit of the e-bikes' locks, which phones don't have today. */
  lockManager: null as LockManager | null,

  // What the app did with the phone.
  asked: [] as (PermissionId | 'notifications')[],
  alerts: [] as ShownAlert[],
  opened: [] as string[],
  copied: [] as string[],
  documents: [] as string[],
  removedPhotos: [] as string[],
  notifications: [] as PushMessage[],
  identityChecks: [] as IdentityConfiguration[],
  beeps: 0,
  restarts: 0,
});

/** Who listens to the phone, by event. */
export const listeners = {
  connected: new Set<(connected: boolean) => void>(),
  link: new Set<(url: string) => void>(),
  position: new Set<(position: Coordinates) => void>(),
  push: new Set<(message: PushMessage) => void>(),
  openedPush: new Set<(id: string) => void>(),
  back: new Set<() => boolean>(),
  code: new Set<(text: string) => void>(),
};

/**
 * The phone of all tests: a test sets its answers here and reads what the app did with it. Each test file
 * begins with a fresh one. The device's facts are read when the app's files load.
 */
export const scripted = {
  ...fresh(),
  device: freshDevice(),

  reset() {
    given.length = 0;
    radio.drop();
    Object.assign(scripted, fresh());
    Object.assign(scripted.device, freshDevice());
    Object.values(listeners).forEach((set) => set.clear());
  },

  connect(connected: boolean) {
    scripted.connected = connected;
    listeners.connected.forEach((listener) => listener(connected));
  },

  move(position: Coordinates) {
    scripted.position = position;
    listeners.position.forEach((listener) => listener(position));
  },

  openLink: (url: string) => listeners.link.forEach((listener) => listener(url)),
  receivePush: (message: PushMessage) => listeners.push.forEach((listener) => listener(message)),
  showCode: (text: string) => listeners.code.forEach((listener) => listener(text)),
  openPush: (id: string) => listeners.openedPush.forEach((listener) => listener(id)),
  pressBack: () => [...listeners.back].reverse().some((listener) => listener()),
};
