import { openVehicles } from './doors';
import { metresBetween } from './town';
import { fleet, type Vehicle } from './vehicles';
import { stateOf, type World } from './world';

const EBIKE = 5;
const REACH = 40;

/** The numbers by which a lock answers. */
const CODES = { done: 0, lowEnergy: 1, motorFailure: 2, sensorFailure: 3, riding: 4, unknown: 5 };

/** How the phone and the locks of the e-bikes behave. */
export const lockScene = stateOf(() => ({
  /** Whether the phone has the kit for the locks. Without it the server moves them. */
  hasKit: true,
  /** With "place" a lock is in reach when the customer stands beside it. */
  reach: 'place' as 'place' | 'in' | 'out',
  reply: 'done' as keyof typeof CODES | 'silence',
}));

/** The commands that the locks have got, the newest first. */
export const lockCalls = stateOf(() => [] as { vehicle: number; command: string; code: number | null }[]);

/** The address and the keys of an e-bike's lock. */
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

/** Gives the lock at an address a command. Returns the number of its answer, or null when the lock is out of reach. */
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
