import { MAIN_EDITION } from '../../../core/editions';
import { RegionId } from '../../../core/operatorNumbers';
import { bundleId } from '../../../platform/device';
import type { CountryCode } from './countries';

const HOME_REGIONS: number[] = [RegionId.dorvia, RegionId.quarvel];

const isHome = (region?: number | null) => HOME_REGIONS.includes(Number(region));

const home = { text: '972', country: 'IL' } as const;
const germany = { text: '49', country: 'DE' } as const;

interface Expected {
  text: string;
  country: CountryCode;
}

/** The country whose numbers a new page expects. It may differ between a login and a registration. */
export function expectedCountry(region?: number | null, isForNewcomers = false): Expected {
  if (bundleId === MAIN_EDITION || isHome(region)) return home;
  if (region === RegionId.ostrel) return { text: '356', country: 'MT' };
  if (region === RegionId.quenza) return { text: '34', country: 'ES' };
  return isForNewcomers ? home : germany;
}

/** The flag that is shown until the customer chooses one. Both islands show the same. */
export function firstFlag(region?: number | null, isForNewcomers = false): CountryCode {
  if (region === RegionId.ostrel || region === RegionId.quenza) return 'ES';
  return isHome(region) || isForNewcomers ? 'IL' : 'DE';
}
