import { oneWayKinds, type OneWayKind } from '../../data/tripState/oneWayKinds';
import type { RouteName } from '../../navigation/service';

/** How reports name the card that a registration began at. */
const words: Record<OneWayKind['name'], string> = {
  car: 'car',
  moped: 'moped',
  kickScooter: 'kickScooter',
  bicycle: 'mobike',
  ebike: 'ebike',
  wind: 'ks_wind',
};

/** Types that came later are all kinds of moped. */
const kindOf = (vType: number) => oneWayKinds[vType]?.name ?? 'moped';

export const sourcePage = (vType: number) => `VehicleCard(${words[kindOf(vType)]})`;

/** Whoever wants a moped knows what is asked for; the others are told first. */
export const registrationRoute = (vType: number): RouteName =>
  kindOf(vType) === 'moped' ? 'longReg' : 'redirectToRegistration';
