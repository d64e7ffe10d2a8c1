import { firstSettings, type Settings } from '../settings';
import { fromWallClock, wallClock } from './clock';
import { firstCustomers, type Customer } from './customers';
import { seeded } from './random';

export interface Position {
  latitude: number;
  longitude: number;
}

/** The middle of the town, and where the customer stands at first. */
export const CENTRE: Position = { latitude: 32.065165, longitude: 34.783402 };

export interface Sms {
  phone: string;
  code: string;
  identity: string;
  text: string;
  time: number;
}

/** Everything the operator knows. It lives in memory and begins the same at each start. */
export interface World {
  now: () => number;
  random: () => number;
  settings: Settings;
  customers: Customer[];
  sms: Sms[];
  position: Position;
  /** Writes a time as the operator's clock shows it, without a zone. */
  date: (time?: number) => string;
  time: (date: unknown) => number;
  nextId: () => number;
}

export function createWorld(now: () => number): World {
  let id = 7000;
  const settings = firstSettings();
  const offset = () => settings.timezoneOffset.offset;
  return {
    now,
    random: seeded(7),
    settings,
    customers: firstCustomers(),
    sms: [],
    position: { ...CENTRE },
    date: (time = now()) => wallClock(time, offset()),
    time: (date) => fromWallClock(String(date ?? ''), offset()),
    nextId: () => ++id,
  };
}

/**
 * State that one family of calls keeps for itself: made when first asked for, gone with a reset.
 *
 *     const searches = stateOf(() => new Map<string, Search>());
 *     searches(world).get(…)
 */
export function stateOf<T>(create: (world: World) => T) {
  const states = new WeakMap<World, T>();
  return (world: World): T => {
    if (!states.has(world)) states.set(world, create(world));
    return states.get(world) as T;
  };
}
