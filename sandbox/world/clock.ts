const HOUR = 3600_000;
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The operator's wall clock: dates travel as texts without a zone. */
export const wallClock = (time: number, offsetHours: number) =>
  new Date(time + offsetHours * HOUR).toISOString().slice(0, 19);

/**
 * Reads "2030-05-01 14:30", "2030-05-01T14:30:00" and "May 01 2030  14:30" on the same clock, and
 * dates that name their zone; anything else gives NaN.
 */
export function fromWallClock(text: string, offsetHours: number) {
  if (/T.*(Z|[+-]\d\d:\d\d)$/.test(text)) return Date.parse(text);
  const numeric = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d))?/.exec(text);
  const worded = /^([A-Z][a-z]{2}) (\d\d) (\d{4})\s+(\d\d):(\d\d)/.exec(text.trim());
  const [year, month, day, hour, minute] = numeric
    ? numeric.slice(1)
    : worded
      ? [worded[3], MONTHS.indexOf(worded[1]) + 1, worded[2], worded[4], worded[5]]
      : [];
  return Date.UTC(Number(year), Number(month) - 1, Number(day), Number(hour ?? 0), Number(minute ?? 0)) - offsetHours * HOUR;
}
