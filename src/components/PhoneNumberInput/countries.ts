import { plain } from '../../utils/wording';
import countries from './countries.json';

export type Country = {
  /** Two-letter country code (ISO 3166-1). */
  cca2: string;
  name: string;
  callingCode: string[];
};

export const findCountry = (cca2: string): Country | undefined => countries.find((country) => country.cca2 === cca2);

/** Returns the countries whose name contains the text or whose calling code starts with it. Ignores accents. */
export function searchCountries(text: string): Country[] {
  const wanted = plain(text.trim());
  const code = wanted.replace(/^\+/, '');
  return countries.filter(
    ({ name, callingCode }) => plain(name).includes(wanted) || callingCode.some((one) => code !== '' && one.startsWith(code)),
  );
}

export const initialOf = ({ name }: Country) => plain(name).charAt(0).toUpperCase();

/** Converts the two letters of the country code into a flag emoji. */
export const flagOf = ({ cca2 }: Country) => String.fromCodePoint(...[...cca2].map((letter) => (letter.codePointAt(0) ?? 0) + 0x1f1a5));
