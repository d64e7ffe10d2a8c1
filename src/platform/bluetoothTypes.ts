/** A device that the phone hears or holds. */
export interface BluetoothUnit {
  id: string;
  name?: string;
  /** The name that it sends out; iOS may keep an older one as `name`. */
  localName?: string;
}

/** A place in a unit where the phone can write, or which sends the phone something. */
export interface Channel {
  service: string;
  id: string;
  writes: boolean;
  notifies: boolean;
}

export interface Reply {
  unit: string;
  bytes: number[];
}

export type Adapter =
  'on' | 'off' | 'unauthorized' | 'unsupported' | 'unknown' | 'resetting' | 'turning_on' | 'turning_off';

/** Calls the listener at each event. Returns the function that ends this. */
type Listen<Event> = (listener: (event: Event) => void) => () => void;

/**
 * The phone's Bluetooth. Some of its promises never settle, such as a scan without an adapter or a write that wants a
 * pairing, so callers set a time limit to each.
 */
export interface Bluetooth {
  /** Has to be called once in a run, before anything else. */
  start(): Promise<void>;
  getState(): Promise<Adapter>;
  scan(seconds: number): Promise<void>;
  stopScan(): Promise<void>;
  /** Units that the phone holds connected, some of them perhaps for other apps. */
  getConnected(): Promise<BluetoothUnit[]>;
  /** Needed also for units that are connected already: without it, this app's other calls to them fail. */
  connect(unit: string): Promise<void>;
  disconnect(unit: string): Promise<void>;
  getChannels(unit: string): Promise<Channel[]>;
  startReplies(unit: string, channel: Channel): Promise<void>;
  write(unit: string, channel: Channel, bytes: number[]): Promise<void>;
  /** Tells of the same unit many times. */
  onFound: Listen<BluetoothUnit>;
  onDisconnected: Listen<string>;
  onReply: Listen<Reply>;
  onState: Listen<Adapter>;
}

/** The car's unit has forgotten the phone, which must forget it too before they can meet again. */
export const isPairingLost = (error: unknown) => !!(error as { isPairingLost?: boolean } | null)?.isPairingLost;
