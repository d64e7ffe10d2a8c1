import { getState, type BleObject } from '../../../store';
import type { Direction } from '../../bluetooth/commands';
import { tellDoors } from '../../bluetooth/sheet/tellDoors';
import { wayOf, type DoorsRide, type DoorsScreen } from './ways';

/** A press that is older than this is dropped: a phone that wakes up in a pocket must not open the car. */
const LASTS = 120_000;

/** One press, or one hand-over from the PIN screen. */
export interface Wish {
  direction: Direction;
  ride: DoorsRide;
  screen: DoorsScreen;
  /** The car's unit, when Bluetooth is to be tried first. */
  ble: BleObject | null;
  /** A PIN that the server has checked, with which it opens the doors. */
  pinCode?: string;
  /** How many sheets in a row have asked the customer for Bluetooth. */
  asked?: number;
}

/** A wish under way. */
export interface Running extends Wish {
  /** When it was pressed. */
  at: number;
  /** Aborted by a newer wish, or by leaving. */
  gone: AbortController;
  /** Whether something has gone to the car or the server, so that it must be seen through. */
  isSent: boolean;
  isOver: boolean;
  /** The same wish anew, for the sheet's button. */
  retry: () => void;
}

export const isOffline = ({ screen }: Wish) => !!wayOf(screen).isOffline;

const isAlive = (wish: Wish) =>
  isOffline(wish) ||
  getState().tavroStateManager.tavroState.some(({ reservationId }) => reservationId === wish.ride.reservationId);

/** Whether the next step may go out. A wish that has become too old says so. */
export function mayGoOn(wish: Running) {
  if (wish.gone.signal.aborted || !isAlive(wish)) return false;
  if (Date.now() - wish.at < LASTS) return true;
  tellDoors('general_issue', wish.retry);
  return false;
}
