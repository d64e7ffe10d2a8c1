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

/** When a rental ends that was to end on some day: within the hub's days, at the time of day when it began. */
export function endOfRental(wished: Date, start: Date, hub: Partial<Hub>): Date {
  const { shortest, longest } = hubLimits(hub);
  const begin = dayjs(start);
  const days = dayjs(wished).diff(begin, 'day');
  if (days < shortest) return begin.add(shortest, 'day').toDate();
  if (days > longest) return begin.add(longest, 'day').toDate();
  return dayjs(wished).hour(begin.hour()).minute(begin.minute()).toDate();
}
