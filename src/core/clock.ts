import dayjs, { type Dayjs, type ManipulateType } from 'dayjs';

import { trueTime } from './trueTime';

/** The booking step in minutes. */
export const INTERVAL = 15;

const MINIMAL_LEAD = 6;
const MINIMAL_RIDE = 59;
const DEFAULT_RIDE_HOURS = 3;

const phoneOffset = dayjs().utcOffset();
let ahead = 0;

/** Sets the operator's offset from UTC in minutes; all bookings run on the operator's wall clock. */
export function setTimeOffset(operatorOffset: number) {
  ahead = operatorOffset - phoneOffset;
}

const now = () => dayjs(trueTime()).add(ahead, 'minute');

/** The operator's time: its date and clock fields, read in the phone's zone, are the operator's. */
export const getCurrent = (): Date => now().toDate();

const upToStep = (minute: number) => Math.ceil(minute / INTERVAL) * INTERVAL;

function earliestDeparture(): Dayjs {
  const current = now();
  const mark = current.minute(upToStep(current.minute()));
  return mark.diff(current, 'minute') < MINIMAL_LEAD ? mark.add(INTERVAL, 'minute') : mark;
}

export interface BookingWindow {
  amount: number;
  type: string;
}

type Instant = Date | string | number;

const days = (a: Instant, b: Instant) => dayjs(a).diff(b, 'day');
const minutes = (a: Instant, b: Instant) => dayjs(a).diff(b, 'minute');

export const validator = {
  roundedUp: () => upToStep(now().minute()),

  departureMinDateTime: (): Date => earliestDeparture().toDate(),

  departureMinMoment: (): Dayjs => earliestDeparture(),

  returnDateTime: (hours = DEFAULT_RIDE_HOURS): Date => earliestDeparture().add(hours, 'hour').toDate(),

  departureMaxDateTime: ({ amount, type }: BookingWindow): Date => {
    const current = now();
    return current
      .minute(upToStep(current.minute()))
      .add(amount, type as ManipulateType)
      .subtract(1, 'day')
      .toDate();
  },

  validateDeparture(departure: Instant, ending: Instant) {
    const current = getCurrent();
    const fromNow = days(departure, current);
    if (fromNow === 0) return minutes(departure, current) >= 0;
    return fromNow > 0 && days(ending, departure) >= 0;
  },

  validateReturnDate(departure: Instant, ending: Instant) {
    const current = getCurrent();
    const fromNow = days(ending, current);
    const length = days(ending, departure);
    if (fromNow < 0) return false;
    if (fromNow > 0 && length !== 0) return length > 0;
    return minutes(ending, current) >= 0 && minutes(ending, departure) >= MINIMAL_RIDE;
  },
};
