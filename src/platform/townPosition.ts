import type { Coordinates, PositionService } from './positionService';
import { sandboxAddress } from './sandboxAddress';
import { within } from './within';

const POLL_INTERVAL = 3000;
const LAST_KNOWN_TIMEOUT = 2000;
const METRES_PER_DEGREE = 111_320;

/** Where the local operator says the customer stands; null when it refuses. */
export async function askTown(): Promise<Coordinates | null> {
  const answer = await fetch(`${sandboxAddress}/sandbox/position`);
  return answer.ok ? answer.json() : null;
}

function metresBetween(a: Coordinates, b: Coordinates) {
  const narrowing = Math.cos((a.latitude * Math.PI) / 180);
  return METRES_PER_DEGREE * Math.hypot(a.latitude - b.latitude, (a.longitude - b.longitude) * narrowing);
}

/** The position in the local operator's town, which is made up. */
export const townPosition: PositionService = {
  isSwitchedOn: async () => true,

  getLatest: (timeout) => within(timeout, askTown()),

  getLastKnown: () => within(LAST_KNOWN_TIMEOUT, askTown()),

  watch(distance, listener) {
    let last: Coordinates | undefined;
    const poll = async () => {
      const position = await askTown().catch(() => null);
      if (!position || (last && metresBetween(last, position) < distance)) return;
      last = position;
      listener(position);
    };
    poll();
    const timer = setInterval(poll, POLL_INTERVAL);
    return () => clearInterval(timer);
  },
};
