const pad = (value: number) => String(value).padStart(2, '0');

/** The operator's wall clock: dates travel as texts without a zone. */
export function wallClock(time: number, offsetHours: number) {
  const at = new Date(time + offsetHours * 3600_000);
  const day = `${at.getUTCFullYear()}-${pad(at.getUTCMonth() + 1)}-${pad(at.getUTCDate())}`;
  return `${day}T${pad(at.getUTCHours())}:${pad(at.getUTCMinutes())}:${pad(at.getUTCSeconds())}`;
}

/** Reads "2030-05-01 14:30" or "2030-05-01T14:30:00" on the same clock; no date gives NaN. */
export function fromWallClock(text: string, offsetHours: number) {
  const parts = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d))?)?/.exec(text);
  if (!parts) return NaN;
  const [year, month, day, hour = 0, minute = 0, second = 0] = parts.slice(1).map((part) => Number(part ?? 0));
  return Date.UTC(year, month - 1, day, hour, minute, second) - offsetHours * 3600_000;
}
