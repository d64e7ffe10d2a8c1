import { oneWayKinds, type OneWayKind } from '../../data/tripState/oneWayKinds';
import type { RouteName } from '../../navigation/service';

/** The names by which reports call the vehicle card on which a registration began. */
const words: Record<OneWayKind['name'], string> = {
  car: 'car',
  moped: 'moped',
  kickScooter: 'kickScooter',
  bicycle: 'mobike',
  ebike: 'ebike',
  wind: 'ks_wind',
};

/** Types without an entry are all kinds of moped. */
const kindOf = (vType: number) => oneWayKinds[vType]?.name ?? 'moped';

export const sourcePage = (vType: number) => `VehicleCard(${words[kindOf(vType)]})`;

/**
 * The first page of a registration from a vehicle's card. For a moped it begins at once, for other vehicles with a page
 * that explains it.
 */
export const registrationRoute = (vType: number): RouteName =>
  kindOf(vType) === 'moped' ? 'longReg' : 'redirectToRegistration';
