import { VehicleType } from '../../core/operatorNumbers';
import type { RouteName } from '../../navigation/service';

/** How reports name the card that a registration began at, and the route that registers for such a vehicle. */
const byType: Record<number, { word: string; route: RouteName }> = {
  [VehicleType.car]: { word: 'car', route: 'redirectToRegistration' },
  [VehicleType.moped]: { word: 'moped', route: 'longReg' },
  [VehicleType.kickScooter]: { word: 'kickScooter', route: 'shortRegistrationWithDL' },
  [VehicleType.bicycle]: { word: 'mobike', route: 'shortRegistrationWithDL' },
  [VehicleType.ebike]: { word: 'ebike', route: 'shortRegistrationWithDL' },
  [VehicleType.wind]: { word: 'ks_wind', route: 'shortRegistrationWithDL' },
};

/** Later types are all kinds of moped. */
export const sourcePage = (vType: number) => `VehicleCard(${(byType[vType] ?? byType[VehicleType.moped]).word})`;

export function registrationRoute(vType: number) {
  if (!byType[vType]) throw new Error(`Nobody registers for vehicles of type ${vType}`);
  return byType[vType].route;
}
