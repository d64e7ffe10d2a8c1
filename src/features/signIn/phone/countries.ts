import english from 'i18n-iso-countries/langs/en.json';
import spanish from 'i18n-iso-countries/langs/es.json';
import hebrew from 'i18n-iso-countries/langs/he.json';
import { getCountries, getCountryCallingCode, isSupportedCountry, type CountryCode } from 'libphonenumber-js';

export type { CountryCode };

export interface Country {
  code: CountryCode;
  name: string;
  /** The calling code, with its plus sign. */
  callingCode: string;
}

const FIRST: string[] = ['IL', 'ES'];
const LEFT_OUT: string[] = ['PS', 'IR', 'IQ'];

/** The flag for a calling code that several countries share. */
const SHARED: Record<string, CountryCode> = {
  1: 'US',
  7: 'RU',
  39: 'IT',
  44: 'GB',
  47: 'NO',
  61: 'AU',
  212: 'MA',
  262: 'RE',
  290: 'SH',
  358: 'FI',
  590: 'GP',
  599: 'CW',
};

/** The countries' names in all languages of the app, for the search. The list itself is in English. */
const names: Partial<Record<string, string | string[]>>[] = [english.countries, hebrew.countries, spanish.countries];
const namesOf = (code: string) => names.flatMap((inOne) => inOne[code] ?? []);

export const callingCodeOf = (code: CountryCode) => `+${getCountryCallingCode(code)}`;

/** The country with this calling code. The plus sign may be missing. */
export function countryByCallingCode(text: string): CountryCode | undefined {
  const digits = text.replace(/\D/g, '');
  return SHARED[digits] ?? getCountries().find((code) => getCountryCallingCode(code) === digits);
}

const rank = ({ code }: Country) => (FIRST.includes(code) ? FIRST.indexOf(code) : FIRST.length);

/** All countries that can be chosen: first those where the operator works, then the others by name. */
const all: Country[] = Object.keys(english.countries)
  .filter((code): code is CountryCode => isSupportedCountry(code) && !LEFT_OUT.includes(code))
  .map((code) => ({ code, name: namesOf(code)[0], callingCode: callingCodeOf(code) }))
  .sort((one, other) => rank(one) - rank(other) || one.name.localeCompare(other.name));

/** The countries that match a search by name, country code or calling code. */
export function findCountries(typed: string) {
  const search = typed.trim().toLowerCase();
  if (!search) return all;
  return all.filter(
    ({ code, callingCode }) =>
      namesOf(code).some((name) => name.toLowerCase().includes(search)) ||
      callingCode.slice(1).startsWith(search.replace('+', '')),
  );
}
