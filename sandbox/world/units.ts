import type { Customer } from './customers';
import { openVehicles } from './doors';
import { allReservations, isLive } from './reservations';
import { metresBetween, nearest } from './town';
import type { Vehicle } from './vehicles';
import { stateOf, type World } from './world';

/** The models whose cars carry a Bluetooth unit: one among the one-way cars, one that is only booked. */
const MODELS = [1, 4];

export const hasUnit = ({ vType, model }: Vehicle) => vType === 1 && MODELS.includes(model.id);

/** The commands that a car's unit understands. */
export const COMMANDS = [
  'bleUnLock',
  'unlockDoorON',
  'unlockDoorOFF',
  'lockDoorON',
  'lockDoorOFF',
  'disableImmoblizer',
  'enableImmbolizer',
  'bleLock',
];

/** The command's text for this car, since each car has commands of its own. */
const commands = (set: 'A' | 'C', { id }: Vehicle) =>
  Object.fromEntries(
    COMMANDS.map((name, index) => [name, `${set}${index + 1}${id.toString(16).padStart(4, '0')}7F`.toUpperCase()]),
  );

/** What a phone needs to lock and unlock the car by Bluetooth. */
export const unitRecord = (vehicle: Vehicle, { pin }: Customer) => ({
  unitname: `TV-${vehicle.id}`,
  isBLE: true,
  blepincode: pin,
  numberOfChecksBLE: 2,
  numberOfConnectionReTries: 2,
  commandsMobile: commands('A', vehicle),
  commandsCould: commands('C', vehicle),
});

export type UnitReply = 'yes' | 'no' | 'odd' | 'empty' | 'silence' | 'twice' | 'stranger' | 'gone' | 'stuck';

/** How the phone's Bluetooth and the car's unit behave. */
export const bluetooth = stateOf(() => ({
  /** With "place" the unit is in reach when the customer stands beside the car. */
  reach: 'place' as 'place' | 'in' | 'out',
  adapter: 'on',
  permission: 'granted',
  forgotPhone: false,
  delay: 200,
  /**
   * "own": the car answers as it should. "second": it takes only the second list of commands. Any other value is its
   * answer to each command.
   */
  reply: 'own' as UnitReply | 'own' | 'second',
}));

const REACH = 40;

/** The nearest reserved car with a Bluetooth unit. */
function carNear(world: World): Vehicle | undefined {
  const cars = allReservations(world)
    .filter((one) => isLive(world, one) && hasUnit(one.vehicle))
    .map(({ vehicle }) => vehicle);
  return nearest(cars, world.position);
}

/** What the phone's Bluetooth finds at this moment. */
export function bluetoothScene(world: World) {
  const state = bluetooth(world);
  const car = carNear(world);
  const isBeside = !!car && metresBetween(car, world.position) <= REACH;
  const inReach = !!car && (state.reach === 'place' ? isBeside : state.reach === 'in');
  return { ...state, name: car ? `TV-${car.id}` : '', inReach };
}

/**
 * The commands that the units have got, the newest first, and the cars that have been greeted and take further
 * commands.
 */
export const unitCalls = stateOf(() => ({
  heard: [] as { vehicle?: number; command: string; reply: UnitReply }[],
  awake: new Set<number>(),
}));

/** Carries a command out, if the car was greeted before. */
function obey(world: World, { id }: Vehicle, command: string) {
  const { awake } = unitCalls(world);
  if (command === 'bleUnLock') awake.add(id);
  if (!awake.has(id)) return false;
  if (command === 'bleLock') awake.delete(id);
  if (command === 'unlockDoorON') openVehicles(world).add(id);
  if (command === 'lockDoorON') openVehicles(world).delete(id);
  return true;
}

function judge(world: World, car: Vehicle | undefined, command: string | undefined, hex: string): UnitReply {
  const { reply } = bluetooth(world);
  if (!car || !command || (reply === 'second' && hex.startsWith('A'))) return 'no';
  if (reply !== 'own' && reply !== 'second' && reply !== 'twice') return reply;
  if (!obey(world, car, command)) return 'no';
  return reply === 'twice' ? 'twice' : 'yes';
}

/** The answer of the car near the phone to a command. */
export function hear(world: World, hex: string): UnitReply {
  const car = carNear(world);
  const command = car && COMMANDS.find((name) => [commands('A', car)[name], commands('C', car)[name]].includes(hex));
  const reply = judge(world, car, command, hex);
  unitCalls(world).heard.unshift({ vehicle: car?.id, command: command ?? hex, reply });
  return reply;
}
