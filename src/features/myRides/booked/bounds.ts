import dayjs, { type ConfigType } from 'dayjs';

import { validator, type BookingWindow } from '../../../core/clock';
import type { ReservationDetails } from '../../../data';

export interface Limits {
  /** In hours. */
  minDurationA2a: number;
  /** In days. */
  maxDurationA2a: number;
  upToDateInAdvance: BookingWindow;
}

type Booking = Pick<ReservationDetails, 'a2aMidTerm' | 'mid'> & { startDate?: ConfigType; endDate?: ConfigType };

const SHORTEST_RENTAL = 3;
const LONGEST_RENTAL = 30;

const earlier = (one: dayjs.Dayjs, other: dayjs.Dayjs) => (one.isBefore(other) ? one : other);
const later = (one: dayjs.Dayjs, other: dayjs.Dayjs) => (one.isAfter(other) ? one : other);

/**
 * The earliest and the latest time at which a booking may end. Its present end is always allowed, since a search offers
 * slightly more than a change.
 */
function returnBounds({ a2aMidTerm, mid, startDate, endDate }: Booking, limits: Limits) {
  const [start, end] = [dayjs(startDate), dayjs(endDate)];
  const earliest = a2aMidTerm
    ? start.add(mid?.mindays || SHORTEST_RENTAL, 'day')
    : start.add(limits.minDurationA2a, 'hour');
  const latest = start.add(a2aMidTerm ? mid?.maxdays || LONGEST_RENTAL : limits.maxDurationA2a, 'day');
  return { minimumDate: earlier(earliest, end).toDate(), maximumDate: later(latest, end).toDate() };
}

function departureBounds({ endDate }: Booking, { maxDurationA2a, upToDateInAdvance }: Limits) {
  const longest = dayjs(endDate).subtract(maxDurationA2a, 'day');
  return {
    minimumDate: later(longest, dayjs(validator.departureMinDateTime())).toDate(),
    maximumDate: validator.departureMaxDateTime(upToDateInAdvance),
  };
}

export const pickerBounds = (booking: Booking, isReturn: boolean, limits: Limits) =>
  isReturn ? returnBounds(booking, limits) : departureBounds(booking, limits);
