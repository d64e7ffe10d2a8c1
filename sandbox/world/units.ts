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

/** Each car understands its own commands only. */
const commands = (set: 'A' | 'C', { id }: Vehicle) =>
  Object.fromEntries(
    COMMANDS.map((name, index) => [name, `${set}${index + 1}${id.toString(16).padStart(4, '0')}7F`.toUpperCase()]),
  );

/** What a phone needs to open and lock the car by itself. */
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
  /** "place": the unit hears whoever stands beside the car. */
  reach: 'place' as 'place' | 'in' | 'out',
  adapter: 'on',
  permission: 'granted',
  forgotPhone: false,
  delay: 200,
  /** "own": as the car judges; "second": it takes only the second list of commands; else it does nothing. */
  reply: 'own' as UnitReply | 'own' | 'second',
}));

const REACH = 40;

/** The reserved car with a unit that the customer is nearest to. */
function carNear(world: World): Vehicle | undefined {
  const cars = allReservations(world)
    .filter((one) => isLive(world, one) && hasUnit(one.vehicle))
    .map(({ vehicle }) => vehicle);
  return nearest(cars, world.position);
}

/** What the phone's Bluetooth sees at this moment. */
export function bluetoothScene(world: World) {
  const state = bluetooth(world);
  const car = carNear(world);
  const isBeside = !!car && metresBetween(car, world.position) <= REACH;
  const inReach = !!car && (state.reach === 'place' ? isBeside : state.reach === 'in');
  return { ...state, name: car ? `TV-${car.id}` : '', inReach };
}

/** What the units heard, the newest first, and which of them are ready for more than a greeting. */
export const unitCalls = stateOf(() => ({
  heard: [] as { vehicle?: number; command: string; reply: UnitReply }[],
  awake: new Set<number>(),
}));

/** The car does as it is told, once it was greeted. */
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

/** What the car near the phone answers to a command. */
export function hear(world: World, hex: string): UnitReply {
  const car = carNear(world);
  const command = car && COMMANDS.find((name) => [commands('A', car)[name], commands('C', car)[name]].includes(hex));
  const reply = judge(world, car, command, hex);
  unitCalls(world).heard.unshift({ vehicle: car?.id, command: command ?? hex, reply });
  return reply;
}
