import { wait } from '../../platform/wait';
import { within } from '../../platform/within';
import type { BleObject } from '../../store';
import { BLEEventKey as Key } from './eventKeys';
import { eventLog, type EventLog, type LoggedRide } from './eventLog';
import type { Link } from './link';

const PAUSE = 150;
const TO_WRITE = 3000;
const TO_REPLY = 3000;
const ATTEMPTS = 2;

/** The failure when both lists of commands have failed. Then the server has to move the doors. */
export const TRY_OTA = 'TRY_OTA';

export type Direction = 'lock' | 'unlock';

/** The commands in their order. Their names are the server's. */
const listFor = (direction: Direction) => [
  'bleUnLock',
  `${direction}DoorON`,
  `${direction}DoorOFF`,
  direction === 'unlock' ? 'disableImmoblizer' : 'enableImmbolizer',
  'bleLock',
];

function toBytes(hex: unknown) {
  if (typeof hex !== 'string' || !/^([\da-f]{2})+$/i.test(hex)) throw new Error('BLE: No such command');
  return hex.match(/../g)!.map((pair) => parseInt(pair, 16));
}

export const writeData = (link: Link, hex: unknown) => within(TO_WRITE, link.write(toBytes(hex)));

/** Waits until the unit has sent this many replies since the link was opened, or the link is lost. */
const untilReplies = (link: Link, count: number) =>
  within(
    TO_REPLY,
    new Promise<void>((done) => {
      link.onNews = () => {
        if (link.replies.length >= count || !link.isOpen) done();
      };
      link.onNews();
    }),
  );

async function checkIfDeviceResponded(link: Link, before: number) {
  await untilReplies(link, before + 1).catch(() => {
    throw new Error('BLE: Device didnt responded');
  });
  const approved = link.replies[before];
  if (approved === undefined) throw new Error('BLE: Device disconnected');
  if (approved === false) throw new Error('BLE: Device responded false 05');
  if (approved === null) throw new Error('false');
}

interface CommandRun {
  link: Link;
  log: EventLog;
  label: 'commandsMobile' | 'commandsCould';
  attempts: number;
}

/** Only a reply to the command itself counts. */
async function runCommand({ link, log, label, attempts }: CommandRun, name: string, hex: unknown) {
  const before = link.replies.length;
  for (let attempt = 1; ; attempt += 1) {
    log.pushToEventLogs(name + Key.COMMAND_SENT, `(${label} Attempt ${attempt}/${attempts})`);
    const heard = link.replies.length;
    try {
      await writeData(link, hex);
      await checkIfDeviceResponded(link, heard);
    } catch (error) {
      await wait(PAUSE);
      if (attempt < attempts && link.isOpen) continue;
      log.pushToEventLogs(
        name + Key.COMMAND_RECEIVE + Key.FAILED,
        error instanceof Error ? error.message : String(error),
      );
      throw error;
    }
    log.pushToEventLogs(name + Key.COMMAND_RECEIVE + Key.SUCCESS);
    // Waits for the replies to repeated commands, which would pass for replies to the next command.
    await Promise.all([wait(PAUSE), untilReplies(link, before + attempt).catch(() => undefined)]);
    return;
  }
}

async function runList(run: CommandRun, commands: BleObject['commandsMobile'], direction: Direction) {
  try {
    for (const name of listFor(direction)) await runCommand(run, name, commands?.[name]);
  } catch (error) {
    run.log.pushToEventLogs(Key.CAR_OPENED_FAILED);
    run.log.send();
    throw error;
  }
}

const attemptsOf = ({ numberOfChecksBLE }: BleObject) => Number(numberOfChecksBLE ?? ATTEMPTS);

/**
 * Locks or unlocks the car by its unit: first with one set of commands, then with the other. Succeeds only when the
 * unit has approved each of them. Otherwise it fails with "TRY_OTA".
 */
export async function processArrayOfCommands(link: Link, ble: BleObject, direction: Direction, ride: LoggedRide) {
  const log = eventLog(ride);
  const attempts = attemptsOf(ble);
  log.pushToEventLogs(Key.START_PROCESS_OF_COMMANDS);
  try {
    if (!(attempts >= 1)) throw new Error('BLE: No attempts');
    try {
      await runList({ link, log, label: 'commandsMobile', attempts }, ble.commandsMobile, direction);
    } catch {
      log.pushToEventLogs(Key.TRYING_COULD_COMMANDS);
      await runList({ link, log, label: 'commandsCould', attempts }, ble.commandsCould, direction);
    }
  } catch {
    log.pushToEventLogs(Key.BOTH_FAILED_MOVE_TO_OTA);
    log.send();
    throw new Error(TRY_OTA);
  }
  log.pushToEventLogs(Key.CAR_OPENED_SUCCESSFULLY);
  log.send();
}
