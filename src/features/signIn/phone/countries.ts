import english from 'i18n-iso-countries/langs/en.json';
import spanish from 'i18n-iso-countries/langs/es.json';
import hebrew from 'i18n-iso-countries/langs/he.json';
import { getCountries, getCountryCallingCode, isSupportedCountry, type CountryCode } from 'libphonenumber-js';

export type { CountryCode };

export interface Country {
  code: CountryCode;
  name: string;
  /** With its plus sign. */
  callingCode: string;
}

const FIRST: string[] = ['IL', 'ES'];
const LEFT_OUT: string[] = ['PS', 'IR', 'IQ'];

/** Whose flag stands for a calling code that several countries share. */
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

/** The list is in English; a search may be in any language of the app. */
const names: Partial<Record<string, string | string[]>>[] = [english.countries, hebrew.countries, spanish.countries];
const namesOf = (code: string) => names.flatMap((inOne) => inOne[code] ?? []);

export const callingCodeOf = (code: CountryCode) => `+${getCountryCallingCode(code)}`;

/** The country whose calling code this is, written with or without its plus sign. */
export function countryByCallingCode(text: string): CountryCode | undefined {
  const digits = text.replace(/\D/g, '');
  return SHARED[digits] ?? getCountries().find((code) => getCountryCallingCode(code) === digits);
}

const rank = ({ code }: Country) => (FIRST.includes(code) ? FIRST.indexOf(code) : FIRST.length);

/** All that can be picked: where the operator works first, then by name. */
const all: Country[] = Object.keys(english.countries)
  .filter((code): code is CountryCode => isSupportedCountry(code) && !LEFT_OUT.includes(code))
  .map((code) => ({ code, name: namesOf(code)[0], callingCode: callingCodeOf(code) }))
  .sort((one, other) => rank(one) - rank(other) || one.name.localeCompare(other.name));

/** The countries that a search means: by any of their names, by code or by calling code. */
export function findCountries(typed: string) {
  const search = typed.trim().toLowerCase();
  if (!search) return all;
  return all.filter(
    ({ code, callingCode }) =>
      namesOf(code).some((name) => name.toLowerCase().includes(search)) ||
      callingCode.slice(1).startsWith(search.replace('+', '')),
  );
}
