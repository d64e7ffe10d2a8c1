import type { Adapter, Bluetooth, BluetoothUnit, Channel, Reply } from './bluetoothTypes';
import { wait } from './wait';

/** How the unit answers a command. */
export type Verdict =
  | 'yes'
  | 'no'
  /** An answer that means neither yes nor no. */
  | 'odd'
  | 'empty'
  | 'silence'
  | 'twice'
  /** Another device answers, and says yes. */
  | 'stranger'
  /** The connection breaks. */
  | 'gone'
  /** Sending the command never ends. */
  | 'stuck';

export type Answer = Verdict | { verdict: Verdict; delay: number };

/** How the phone's Bluetooth and the one car near it behave. */
export interface CarUnitScript {
  name: string;
  adapter: Adapter;
  inReach: boolean;
  /** The unit has forgotten the phone. */
  forgotPhone?: boolean;
  /** The phone goes on connecting for ever, as an iPhone does with a unit that is gone. */
  neverConnects?: boolean;
  /** How long a reply takes, in milliseconds. */
  delay: number;
  /** How the unit answers a command, which comes as hexadecimal text in upper case. */
  judge(command: string): Answer | Promise<Answer>;
}

const ID = 'C0:FF:EE:00:11:22';
const OTHER = 'C0:FF:EE:99:99:99';
const LOOK = 500;
const CONNECTION = 200;

const channels: Channel[] = [
  { service: 'fff0', id: 'fff1', writes: true, notifies: false },
  { service: 'fff0', id: 'fff2', writes: false, notifies: true },
];

const APPROVED = [0x01, 0x00, 0x7f];
const replies: Partial<Record<Verdict, Reply[]>> = {
  yes: [{ unit: ID, bytes: APPROVED }],
  no: [{ unit: ID, bytes: [0x01, 0x05, 0x7f] }],
  odd: [{ unit: ID, bytes: [0x01, 0x01, 0x7f] }],
  empty: [{ unit: ID, bytes: [] }],
  twice: [
    { unit: ID, bytes: APPROVED },
    { unit: ID, bytes: APPROVED },
  ],
  stranger: [{ unit: OTHER, bytes: APPROVED }],
};

const hex = (bytes: number[]) =>
  bytes
    .map((byte) => byte.toString(16).padStart(2, '0'))
    .join('')
    .toUpperCase();

function source<Event>() {
  const listeners = new Set<(event: Event) => void>();
  const listen = (listener: (event: Event) => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  return { listen, tell: (event: Event) => [...listeners].forEach((listener) => listener(event)) };
}

const never = () => new Promise<never>(() => {});

/** Plays a phone's Bluetooth with one car near it. The script is read at each step, so a change works at once. */
export function carUnit(read: () => CarUnitScript | Promise<CarUnitScript>) {
  const [found, gone] = [source<BluetoothUnit>(), source<string>()];
  const [state, heard] = [source<Adapter>(), source<Reply>()];
  let isHeld = false;
  /** Whether this run of the app may talk to the unit. One that another app holds must be connected first. */
  let isOpen = false;
  let sendsReplies = false;
  let scan = 0;

  const unitOf = ({ name }: CarUnitScript): BluetoothUnit => ({ id: ID, name, localName: name });
  const mustBeOpen = () => {
    if (!isOpen) throw new Error('Peripheral not connected');
  };
  const drop = () => {
    if (isHeld) gone.tell(ID);
    isHeld = isOpen = sendsReplies = false;
  };

  const phone: Bluetooth = {
    start: async () => {},
    async getState() {
      const { adapter } = await read();
      state.tell(adapter);
      return adapter;
    },
    async scan(seconds) {
      const own = (scan += 1);
      // As on a phone, a scan without an adapter never ends.
      if ((await read()).adapter !== 'on') return never();
      const look = async () => {
        for (let left = (seconds * 1000) / LOOK; left > 0 && own === scan; left -= 1) {
          const script = await read();
          // A connected unit doesn't make itself known to scans.
          if (script.inReach && !isHeld && own === scan) found.tell(unitOf(script));
          await wait(LOOK);
        }
      };
      void look();
    },
    stopScan: async () => void (scan += 1),
    async getConnected() {
      const script = await read();
      if (!script.inReach || script.adapter !== 'on') drop();
      return isHeld ? [unitOf(script)] : [];
    },
    async connect() {
      await wait(CONNECTION);
      const script = await read();
      if (script.forgotPhone)
        throw Object.assign(new Error('Peer removed pairing information'), { isPairingLost: true });
      if (script.neverConnects) return never();
      if (!script.inReach || script.adapter !== 'on') throw new Error('Device disconnected');
      isHeld = isOpen = true;
    },
    disconnect: async () => drop(),
    async getChannels() {
      mustBeOpen();
      return channels;
    },
    async startReplies() {
      mustBeOpen();
      sendsReplies = true;
    },
    async write(_unit, _channel, bytes) {
      mustBeOpen();
      const script = await read();
      if (!script.inReach || script.adapter !== 'on') {
        drop();
        throw new Error('Device disconnected');
      }
      const answer = await script.judge(hex(bytes));
      const { verdict, delay } = typeof answer === 'string' ? { verdict: answer, delay: script.delay } : answer;
      if (verdict === 'stuck') return never();
      if (verdict === 'gone') drop();
      void wait(delay).then(() => {
        if (sendsReplies) replies[verdict]?.forEach(heard.tell);
      });
    },
    onFound: found.listen,
    onDisconnected: gone.listen,
    onReply: heard.listen,
    onState: state.listen,
  };
  return { phone, drop, tellState: state.tell };
}
