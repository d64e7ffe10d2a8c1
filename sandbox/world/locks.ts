import { openVehicles } from './doors';
import { metresBetween } from './town';
import { fleet, type Vehicle } from './vehicles';
import { stateOf, type World } from './world';

const EBIKE = 5;
const REACH = 40;

/** What a lock answers, by the number of its kit. */
const CODES = { done: 0, lowEnergy: 1, motorFailure: 2, sensorFailure: 3, riding: 4, unknown: 5 };

/** How the phone and the locks of the e-bikes behave. */
export const lockScene = stateOf(() => ({
  /** Without the kit of the locks the phone leaves them to the server. */
  hasKit: true,
  /** "place": a lock hears whoever stands beside it. */
  reach: 'place' as 'place' | 'in' | 'out',
  reply: 'done' as keyof typeof CODES | 'silence',
}));

/** What the locks were told, the newest first. */
export const lockCalls = stateOf(() => [] as { vehicle: number; command: string; code: number | null }[]);

/** How a lock is found, and what it wants to hear. */
export const lockOf = ({ id }: Vehicle) => ({
  MACAddress: `C0:FF:EE:00:${id.toString(16).padStart(4, '0').replace(/^../, '$&:')}`.toUpperCase(),
  BleSecret: `secret-${id}`,
  BlePassword: `password-${id}`,
});

interface LockCall {
  command?: unknown;
  address?: unknown;
  secret?: unknown;
  password?: unknown;
}

function obey(world: World, bike: Vehicle, { command, secret, password }: LockCall) {
  const { BleSecret, BlePassword } = lockOf(bike);
  const { reply } = lockScene(world);
  if (secret !== BleSecret || password !== BlePassword) return CODES.unknown;
  if (reply === 'silence') return null;
  if (reply === 'done' && command === 'unlock') openVehicles(world).add(bike.id);
  if (reply === 'done' && command === 'lockUp') openVehicles(world).delete(bike.id);
  return CODES[reply];
}

/** What the lock at an address says: a number, or null when nothing is heard of it. */
export function tellLock(world: World, call: LockCall) {
  const { reach } = lockScene(world);
  const bike = fleet(world).vehicles.find((one) => one.vType === EBIKE && lockOf(one).MACAddress === call.address);
  const isNear = bike && (reach === 'place' ? metresBetween(bike, world.position) <= REACH : reach === 'in');
  if (!isNear) return null;
  if (call.command === 'find') return CODES.done;
  const code = obey(world, bike, call);
  lockCalls(world).unshift({ vehicle: bike.id, command: String(call.command), code });
  return code;
}
