import * as Location from 'expo-location';

import { platformName } from './device';
import type { Coordinates, PositionService } from './positionService';
import { sandboxAddress } from './sandboxAddress';
import { townPosition } from './townPosition';
import { within } from './within';

export type { Coordinates };

const INTERVAL = 1000;

const { High, BestForNavigation } = Location.Accuracy;
const settings = {
  accuracy: platformName === 'ios' ? BestForNavigation : High,
  distanceInterval: 5,
  timeInterval: INTERVAL,
  // Otherwise Android asks for Google's location at each call, and customers who decline get no position at all.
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
