import type { BookingWindow } from '../../core/clock';
import { MapActionTypes, type AppThunk } from '../../store';

/** How long and how far ahead a round trip may be booked; a limit that is missing keeps its default. */
export interface RoundTripLimits {
  maxDuration?: number;
  minDuration?: number;
  upToDateInAdvance?: BookingWindow;
}

const LAST_HOUR = 23;
const UNITS = ['day', 'week', 'month', 'year'];

/** A number from the settings, which people type. Anything that is no such number counts as missing. */
function stepped(value: unknown, step: number, most = Infinity) {
  const number = Number(value || NaN);
  return number > 0 && number <= most && number % step === 0 ? number : undefined;
}

function windowOf({ amount, type }: Partial<BookingWindow> = {}) {
  const count = stepped(amount, 1);
  const isKnown = UNITS.includes(String(type).replace(/s$/, ''));
  return count && isKnown ? { amount: count, type: String(type) } : undefined;
}

export const saveA2AConsts =
  (limits: RoundTripLimits | '' | null): AppThunk =>
  (dispatch) => {
    const { minDuration, maxDuration, upToDateInAdvance } = limits || {};
    const constsA2A = {
      minDuration: stepped(minDuration, 0.5, LAST_HOUR),
      maxDuration: stepped(maxDuration, 1),
      upToDateInAdvance: windowOf(upToDateInAdvance ?? undefined),
    };
    dispatch({ type: MapActionTypes.A2A_CONSTS, constsA2A });
  };
