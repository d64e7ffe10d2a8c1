/** A smaller difference may come from the answer's time on the way. */
const PRECISION = 20_000;

let ahead = 0;

/** Learns the time from the `Date` header of an answer that comes straight from a server, not from a cache. */
export function learnTime(header: unknown) {
  const found = Date.parse(String(header)) - Date.now();
  if (Math.abs(found - ahead) > PRECISION) ahead = Math.abs(found) > PRECISION ? found : 0;
}

/** By how much the servers' clock is ahead of the phone's, in milliseconds. */
export const clockError = () => ahead;

/** The time of day as the servers know it, also on a phone whose clock is wrong. */
export const trueTime = () => Date.now() + ahead;
