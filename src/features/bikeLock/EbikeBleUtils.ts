import type { EbikeLock, LockManager, LockResult } from '../../platform/lockKit';
import { within } from '../../platform/within';
import type { LockKeys } from './lockKeys';

/** The time limit for calls to the kit, which may answer late or never. */
const PATIENCE = 15_000;

/** How moving a lock ended, by the kit's number. The operator is told it in these words. */
export const unlockStatusEnums = ['Success', 'LowEnergy', 'MotorFailure', 'SensorFailure', 'riding', 'unknown reason'];
const UNKNOWN = 5;

async function quietly(work: () => unknown) {
  try {
    await work();
  } catch (error) {
    console.warn('The lock of the e-bike', error);
  }
}

/** One lock, which the maker's kit finds and moves. Only `enableBluetooth` may fail. */
export class EbikeBleUtils {
  device: EbikeLock | null = null;

  constructor(public manager: LockManager | null = null) {}

  enableBluetooth = () => this.manager?.enableBle();

  /** Whether the lock is near. Undefined when the phone lacks the kit. */
  async findDeviceById({ MACAddress, BleSecret, BlePassword }: LockKeys) {
    if (!this.manager) return undefined;
    try {
      const device = await within(PATIENCE, this.manager.findDeviceById(MACAddress));
      if (!device) return false;
      this.device = device;
      void quietly(() => device.setupSecurity(BleSecret, BlePassword));
      return true;
    } catch (error) {
      console.warn('device not found', error);
      return false;
    }
  }

  unlock = () => this.move((device) => device.unlock(0, 0, 0));
  lockUp = () => this.move((device) => device.lockUp(0, 0));

  getLockState = async () => this.device?.getLockState().catch((error: unknown) => error);

  lockActionResult = (code: unknown) => (typeof code === 'number' && code in unlockStatusEnums ? code : UNKNOWN);

  terminate() {
    const { device } = this;
    if (device) void quietly(() => device.terminate());
  }

  reset() {
    if (this.device) this.manager = this.device = null;
  }

  private async move(command: (device: EbikeLock) => Promise<LockResult>) {
    if (!this.device) return undefined;
    try {
      return this.lockActionResult((await within(PATIENCE, command(this.device))).val.code);
    } catch (error) {
      console.warn('The lock gave no answer', error);
      return UNKNOWN;
    }
  }
}
