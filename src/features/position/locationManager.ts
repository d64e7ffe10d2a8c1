import { eventBus } from '../../core/eventBus';
import { platformName } from '../../platform/device';
import { location, type Coordinates } from '../../platform/location';
import * as permissions from '../../platform/permissions';
import { Permissions } from '../permissions/permissionIds';
import { setPositionHeaders } from './positionHeaders';

const TIMEOUT = 60_000;
const PERMISSION_MISSING = 1;

const rationale = {
  title: 'Location permission',
  message: 'We use your location',
  buttonPositive: 'OK',
};

export interface Position {
  coords: Coordinates;
}

export interface PositionFailure {
  code: number;
}

type OnSuccess<Result = unknown> = (position: Position) => Result;
type OnFailure<Result = unknown> = (failure: PositionFailure) => Result;

const announce = ({ coords }: Position) => eventBus.emit('user_location_change', coords);

/**
 * Finds the phone's position and tells it to the server with all later requests. There may be none: then it
 * answers a failure record (no permission), null (location switched off) or nothing, or fails at the time-out.
 * With both callbacks they are told instead, and the event bus isn't.
 */
async function getCurrentPosition(): Promise<Position | PositionFailure | null | undefined>;
async function getCurrentPosition<Result>(
  onSuccess: OnSuccess<Result>,
  onFailure: OnFailure<Result>,
): Promise<Result | null | undefined>;
async function getCurrentPosition(onSuccess?: OnSuccess, onFailure?: OnFailure) {
  const callbacks = onSuccess && onFailure && { onSuccess, onFailure };
  if (!(await mayLocate().catch(() => false))) {
    const failure = { code: PERMISSION_MISSING };
    return callbacks ? callbacks.onFailure(failure) : failure;
  }
  if (!(await location.isSwitchedOn().catch(() => false))) return null;
  const found = await location.getLatest(TIMEOUT);
  if (!found) return undefined;

  setPositionHeaders(found);
  const position = { coords: { latitude: found.latitude, longitude: found.longitude } };
  if (callbacks) return callbacks.onSuccess(position);
  announce(position);
  return position;
}

const checkPermission = async () => (await permissions.check(Permissions.LOCATION)) === 'granted';

/** Whether the app may locate the phone. On Android an approximate position is enough for the map. */
const mayLocate = async () =>
  (await checkPermission()) ||
  (platformName === 'android' && (await permissions.check('android.permission.ACCESS_COARSE_LOCATION')) === 'granted');

export const LocationManager = {
  getCurrentPosition,

  /** Like `getCurrentPosition`, but also tells the event bus. */
  getCurrentPositionCB(onSuccess: OnSuccess, onFailure: OnFailure) {
    return getCurrentPosition((position) => {
      announce(position);
      return onSuccess(position);
    }, onFailure);
  },

  async getCurrentPositionSafe() {
    return getCurrentPosition().catch(() => {
      throw new Error('permission not granted');
    });
  },

  checkPermission,

  mayLocate,

  requestPermission: (): Promise<unknown> =>
    permissions.request(Permissions.LOCATION, rationale).catch((error: unknown) => error),
};
