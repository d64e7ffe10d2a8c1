import * as Location from 'expo-location';

import { platformName } from './device';
import { sandboxAddress } from './sandboxAddress';
import { townPosition } from './townPosition';
import { within } from './within';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

export interface PositionService {
  /** False when the customer switched the phone's location service off. */
  isSwitchedOn(): Promise<boolean>;
  /** Finds the position anew; null when the service has none. Fails after the time-out in milliseconds. */
  getLatest(timeout: number): Promise<Coordinates | null>;
  /** The position that the phone remembers; absent where it remembers none. */
  getLastKnown?(): Promise<unknown>;
  /** A position that was found just now, and is exact enough to stand beside a vehicle; null without one. */
  getRecent?(): Promise<Coordinates | null>;
  /** Tells the position now and after each so many metres. Returns the function that ends it. */
  watch(distance: number, listener: (position: Coordinates) => void): () => void;
}

const INTERVAL = 1000;

const { High, BestForNavigation } = Location.Accuracy;
const settings = {
  accuracy: platformName === 'ios' ? BestForNavigation : High,
  distanceInterval: 5,
  timeInterval: INTERVAL,
  // Else Android asks for Google's location at each call, and whoever declines has no position at all.
  mayShowUserSettingsDialog: false,
};

const recent = { maxAge: 5000, requiredAccuracy: 20 };

const phonePosition: PositionService = {
  isSwitchedOn: Location.hasServicesEnabledAsync,

  getLatest: async (timeout) => (await within(timeout, Location.getCurrentPositionAsync(settings)))?.coords ?? null,

  getLastKnown: async () => (await Location.getLastKnownPositionAsync())?.coords,

  getRecent: async () => (await Location.getLastKnownPositionAsync(recent))?.coords ?? null,

  watch(distance, listener) {
    let isOver = false;
    const subscription = Location.watchPositionAsync(
      { accuracy: High, distanceInterval: distance, timeInterval: INTERVAL, mayShowUserSettingsDialog: false },
      ({ coords }) => {
        if (!isOver) listener(coords);
      },
    );
    subscription.catch((error) => console.warn('The position can’t be watched', error));
    return () => {
      isOver = true;
      subscription.then((started) => started.remove()).catch(() => undefined);
    };
  },
};

/** A phone that talks to a local operator stands in its made-up town. */
export const location: PositionService = sandboxAddress ? townPosition : phonePosition;
