import { VehicleType } from '../../core/operatorNumbers';
import type { RouteName } from '../../navigation/service';

/** How reports name the card that a registration began at. */
const words: Record<number, string> = {
  [VehicleType.car]: 'car',
  [VehicleType.moped]: 'moped',
  [VehicleType.kickScooter]: 'kickScooter',
  [VehicleType.bicycle]: 'mobike',
  [VehicleType.ebike]: 'ebike',
  [VehicleType.wind]: 'ks_wind',
};

/** Later types are all kinds of moped. */
export const sourcePage = (vType: number) => `VehicleCard(${words[vType] ?? words[VehicleType.moped]})`;

/** Whoever wants a moped knows what is asked for; the others are told first. */
export function registrationRoute(vType: number): RouteName {
  if (!words[vType]) throw new Error(`Nobody registers for vehicles of type ${vType}`);
  return vType === VehicleType.moped ? 'longReg' : 'redirectToRegistration';
}
