/** What a lock says of a command; its code is 0 when the lock has done it. */
export interface LockResult {
  val: { code: unknown };
}

/** The lock of an e-bike, as its maker's kit gives it. The app sets all its numbers to 0. */
export interface EbikeLock {
  setupSecurity(secret: string, password: string): unknown;
  unlock(a: number, b: number, c: number): Promise<LockResult>;
  lockUp(a: number, b: number): Promise<LockResult>;
  getLockState(): Promise<unknown>;
  terminate(): unknown;
}

export interface LockManager {
  /** Switches the phone's Bluetooth on. */
  enableBle(): unknown;
  findDeviceById(address: string): Promise<EbikeLock | null | undefined>;
}

export interface LockAccess {
  address: string;
  secret?: string;
  password?: string;
}

export type LockCommand = 'find' | 'unlock' | 'lockUp' | 'getLockState';

/** The code with which a lock answers a command, or null when it is silent. */
type Answers = (command: LockCommand, access: LockAccess) => Promise<number | null> | number | null;

const never = () => new Promise<never>(() => {});

/** Plays the kit with locks that answer as they are told. */
export const lockKit = (ask: Answers): LockManager => ({
  enableBle: () => undefined,
  async findDeviceById(address) {
    if ((await ask('find', { address })) === null) return null;
    let access: LockAccess = { address };
    const send = (command: LockCommand) => async () => {
      const code = await ask(command, access);
      return code === null ? never() : { val: { code } };
    };
    return {
      setupSecurity: (secret, password) => {
        access = { address, secret, password };
      },
      unlock: send('unlock'),
      lockUp: send('lockUp'),
      getLockState: send('getLockState'),
      terminate: () => {
        access = { address };
      },
    };
  },
});
