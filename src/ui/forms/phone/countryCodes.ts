import { type CountryCode, getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/min';
import type { FilterOption } from '../../../config/options';
import { COUNTRIES } from './countryNames';

/** The countries that have both a name and a numbering plan, by name, as "United States (+1)". */
export const countryCodeChoices: readonly FilterOption[] = Object.keys(COUNTRIES)
  .filter((code) => isSupportedCountry(code))
  .map((code) => ({ value: code, title: `${COUNTRIES[code]} (+${getCountryCallingCode(code)})` }));

export function isCountry(code: string): code is CountryCode {
  return countryCodeChoices.some(({ value }) => value === code);
}
