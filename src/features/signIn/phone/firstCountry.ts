import { MAIN_EDITION } from '../../../core/editions';
import { bundleId } from '../../../platform/device';
import type { CountryCode } from './countries';

const HOME_REGIONS = [101, 200];
const OSTREL = 3;
const QUENZA = 4;

const isHome = (region?: number | null) => HOME_REGIONS.includes(Number(region));

/** Whose numbers a newly opened page expects. */
export function expectedCountry(region?: number | null): { text: string; country: CountryCode } {
  if (bundleId === MAIN_EDITION || isHome(region)) return { text: '972', country: 'IL' };
  if (region === OSTREL) return { text: '356', country: 'MT' };
  if (region === QUENZA) return { text: '34', country: 'ES' };
  return { text: '49', country: 'DE' };
}

/** The flag that is shown until the customer chooses: both islands show the same. */
export function firstFlag(region?: number | null): CountryCode {
  if (isHome(region)) return 'IL';
  return region === OSTREL || region === QUENZA ? 'ES' : 'DE';
}
