import { refuse } from '../../call';
import { REFUSED } from '../../refusals';
import { RENTAL } from '../../world/hubs';
import type { World } from '../../world/world';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const LATE = 15 * MINUTE;
/** How far a phone may be off when its clocks change that night. */
const CLOCK_CHANGE = HOUR;

interface Window {
  start: number;
  end: number;
}

function latestStart({ now, settings }: World) {
  const { amount, type } = settings.createAndEditA2A.upToDateInAdvance;
  const date = new Date(now());
  if (type === 'months') date.setUTCMonth(date.getUTCMonth() + amount);
  else date.setUTCDate(date.getUTCDate() + amount);
  return date.getTime();
}

function checkLength({ start, end }: Window, shortest: number, longest: number) {
  const length = end - start;
  if (!(length >= shortest - CLOCK_CHANGE && length <= longest + CLOCK_CHANGE)) refuse(REFUSED.badDates);
}

/** Refuses a trip that begins in the past or too far ahead. */
function checkStart(world: World, start: number, latest: number) {
  if (start < world.now() - LATE || start > latest) refuse(REFUSED.badDates);
}

/** Refuses a trip that is too long: its days, and 23 hours on top. The start of a running trip lies in the past. */
export function checkTrip(world: World, window: Window, isUnderWay = false) {
  const { minDuration, maxDuration } = world.settings.createAndEditA2A;
  checkLength(window, minDuration * HOUR, maxDuration * DAY + 23 * HOUR);
  if (!isUnderWay) checkStart(world, window.start, latestStart(world));
}

export function checkRental(world: World, window: Window, isUnderWay = false) {
  checkLength(window, RENTAL.mindays * DAY, RENTAL.maxdays * DAY);
  if (!isUnderWay) checkStart(world, window.start, world.now() + RENTAL.advancedays * DAY);
}
