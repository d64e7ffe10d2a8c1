import dayjs from 'dayjs';

import type { Hub } from '../../store';

const SHORTEST = 7;
const LONGEST = 30;

/** The days of a rental at a hub: the fewest, the most, and how far ahead it may begin. */
export const hubLimits = ({ mindays, maxdays, advancedays }: Partial<Hub>) => ({
  shortest: Number(mindays) || SHORTEST,
  longest: Number(maxdays) || LONGEST,
  ahead: Number(advancedays) || 0,
});

/**
 * The end of a rental, when the customer wishes this day: within the hub's limits, and at the time of day at which it
 * begins.
 */
export function endOfRental(wished: Date, start: Date, hub: Partial<Hub>): Date {
  const { shortest, longest } = hubLimits(hub);
  const begin = dayjs(start);
  const days = dayjs(wished).diff(begin, 'day');
  if (days < shortest) return begin.add(shortest, 'day').toDate();
  if (days > longest) return begin.add(longest, 'day').toDate();
  return dayjs(wished).hour(begin.hour()).minute(begin.minute()).toDate();
}
