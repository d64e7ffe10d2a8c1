import { MAIN_EDITION } from '../../../core/editions';
import { RegionId } from '../../../core/operatorNumbers';
import { bundleId } from '../../../platform/device';
import type { CountryCode } from './countries';

const HOME_REGIONS: number[] = [RegionId.dorvia, RegionId.quarvel];

const isHome = (region?: number | null) => HOME_REGIONS.includes(Number(region));

/** Whose numbers a newly opened page expects. */
export function expectedCountry(region?: number | null): { text: string; country: CountryCode } {
  if (bundleId === MAIN_EDITION || isHome(region)) return { text: '972', country: 'IL' };
  if (region === RegionId.ostrel) return { text: '356', country: 'MT' };
  if (region === RegionId.quenza) return { text: '34', country: 'ES' };
  return { text: '49', country: 'DE' };
}

/** The flag that is shown until the customer chooses: both islands show the same. */
export function firstFlag(region?: number | null): CountryCode {
  if (isHome(region)) return 'IL';
  return region === RegionId.ostrel || region === RegionId.quenza ? 'ES' : 'DE';
}
