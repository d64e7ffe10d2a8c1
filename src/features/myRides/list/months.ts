import type { ReservationSummary } from '../../../data';

export interface Month {
  /** The year and month, such as "2026-05". */
  key: string;
  data: ReservationSummary[];
}

const MONTH = 7;

/** Sorts rides by their start and gathers them by month. Rides without a start are left out. */
export function groupByDate(rides: ReservationSummary[], order: 'asc' | 'desc' = 'desc'): Month[] {
  const way = order === 'asc' ? 1 : -1;
  const months = new Map<string, ReservationSummary[]>();
  const sorted = rides
    .filter(({ startDate }) => startDate)
    .sort((a, b) => way * (a.startDate < b.startDate ? -1 : Number(a.startDate > b.startDate)));
  for (const ride of sorted) {
    const key = ride.startDate.slice(0, MONTH);
    months.set(key, [...(months.get(key) ?? []), ride]);
  }
  return [...months].map(([key, data]) => ({ key, data }));
}
