import { bluetooth } from '../../platform/bluetooth';
import type { BluetoothUnit, Channel, Reply } from '../../platform/bluetoothTypes';
import { platformName } from '../../platform/device';
import { holdUnit, letUnitGo, startBluetooth, stopScan } from './central';
import { BLEEventKey as Key } from './eventKeys';
import { eventLog, type LoggedRide } from './eventLog';

/** The time limit for finding the unit, connecting to it and listening to it, all together. */
const TO_READY = 6000;
const SCAN_SECONDS = 5;

const APPROVED = 0x00;
const REFUSED = 0x05;

/** The unit's reply to a command. True: approved. False: refused. Null: any other reply. */
export type Approval = boolean | null;

/** The connection to a car's unit, which takes commands and replies to them. */
export interface Link {
  write(bytes: number[]): Promise<void>;
  /** All replies since the link was opened. */
  replies: Approval[];
  /** False when the unit is out of reach or the adapter is off. */
  isOpen: boolean;
  /** Called at each reply, and when the link breaks. */
  onNews?: () => void;
  /** Stops listening. The unit stays connected, so that the next link opens at once. */
  close(): void;
}

function approvalOf({ bytes }: Reply): Approval {
  const status = bytes.at(-2);
  if (status === APPROVED) return true;
  return status === REFUSED ? false : null;
}

/** The unit's name. An iPhone may remember an older one than the unit sends out. */
const nameOf = ({ name, localName }: BluetoothUnit) => (platformName === 'ios' ? (localName ?? name) : name);

const textOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Listens to a connected unit. `ends` collects the functions that stop this. */
function listenTo(unit: string, input: Channel, ends: (() => void)[]): Link {
  const link: Link = {
    replies: [],
    isOpen: true,
    write: (bytes) => bluetooth.write(unit, input, bytes),
    close: () => ends.splice(0).forEach((end) => end()),
  };
  const lose = () => {
    link.isOpen = false;
    link.onNews?.();
  };
  const hear = (reply: Reply) => {
    link.replies.push(approvalOf(reply));
    link.onNews?.();
  };
  ends.push(
    bluetooth.onReply((reply) => reply.unit === unit && hear(reply)),
    bluetooth.onDisconnected((id) => id === unit && lose()),
    bluetooth.onState((state) => state !== 'on' && lose()),
  );
  return link;
}

/**
 * Finds the car's unit by its name and opens a link to it: at once when the phone holds the unit, else after a scan.
 * Fails after six seconds, or when `wish` is aborted, and then leaves nothing running.
 */
export async function openLink(unitname: string, ride: LoggedRide, wish: AbortSignal): Promise<Link> {
  const ends: (() => void)[] = [];
  const over = new Promise<never>((_, fail) => {
    const end = () => fail(new Error(wish.aborted ? 'given up' : 'timeout'));
    const timer = setTimeout(end, wish.aborted ? 0 : TO_READY);
    wish.addEventListener('abort', end);
    ends.push(
      () => clearTimeout(timer),
      () => wish.removeEventListener('abort', end),
    );
  });
  const step = <Result>(call: Promise<Result>) => Promise.race([call, over]);
  const isWanted = (unit: BluetoothUnit) => !!unitname && nameOf(unit) === unitname;

  async function scan() {
    const log = eventLog(ride);
    const found = new Promise<BluetoothUnit>((tell) => {
      ends.push(bluetooth.onFound((unit) => isWanted(unit) && tell(unit)));
    });
    log.pushToEventLogs(Key.START_SCAN);
    try {
      await step(bluetooth.scan(SCAN_SECONDS));
      log.pushToEventLogs(Key.SCANNING);
    } catch (error) {
      log.pushToEventLogs(Key.SCAN_FAILED, 'error starting scan');
      throw error;
    } finally {
      log.send();
    }
    const unit = await step(found);
    void stopScan();
    return unit;
  }

  async function connect({ id }: BluetoothUnit) {
    const log = eventLog(ride);
    log.pushToEventLogs(Key.START_CONNECT_TO_DEVICE);
    try {
      await step(holdUnit(id));
      log.pushToEventLogs(Key.CONNECTED_TO_DEVICE);
    } catch (error) {
      log.pushToEventLogs(Key.CONNECTED_TO_DEVICE_FAILED, textOf(error));
      throw error;
    } finally {
      log.send();
    }
  }

  async function reach() {
    await step(startBluetooth());
    const known = (await step(bluetooth.getConnected().catch(() => []))).find(isWanted);
    // The phone may hold the unit for another app, so this one has to connect too.
    if (known) await step(holdUnit(known.id));
    const unit = known ?? (await scan());
    if (!known) await connect(unit);
    return unit.id;
  }

  try {
    const unit = await reach();
    const channels = await step(bluetooth.getChannels(unit));
    const input = channels.findLast(({ writes }) => writes);
    const output = channels.findLast(({ notifies }) => notifies);
    if (!input || !output) throw new Error('The unit takes no commands');
    const link = listenTo(unit, input, ends);
    await step(bluetooth.startReplies(unit, output));
    return link;
  } catch (error) {
    ends.forEach((end) => end());
    void stopScan();
    // iOS never gives up connecting by itself.
    await letUnitGo();
    throw error;
  }
}
