import { countryTable } from "./countryTable";

export interface Country {
  /** Names by language code. */
  name: Readonly<Record<string, string>>;
  /** Two-letter code in upper case. */
  cca2: string;
  /** The flag as an emoji. */
  flag: string;
  /** Includes the leading "+". */
  callingCode: string;
  /** Format of a usual mobile number: a "#" for each digit, and spaces between the groups. */
  mask: string;
}

/**
 * Several countries can share a calling code. Numbers with such a code are assigned to the country that is in this
 * list.
 */
const leadingCountries = ["AU", "CW", "FI", "GB", "GP", "IT", "MA", "NO", "RE", "RU", "SH", "US"];

const flagOf = (cca2: string) =>
  String.fromCodePoint(...[...cca2].map((letter) => 0x1f1e6 + letter.charCodeAt(0) - 65));

export const countries: readonly Country[] = countryTable.map(([cca2, name, code, mask]) => ({
  name: { en: name },
  cca2,
  flag: flagOf(cca2),
  callingCode: `+${code}`,
  mask,
}));

export function findCountry(cca2: string | undefined): Country | undefined {
  const wanted = cca2?.toUpperCase();
  return countries.find((country) => country.cca2 === wanted);
}

/**
 * Finds the country of a phone number by its calling code. No calling code begins with another one, so all
 * countries in `found` have the same calling code.
 */
export function countryOf(fullNumber: string, preferred?: Country): Country | undefined {
  const fits = ({ callingCode }: Country) => fullNumber.startsWith(callingCode);
  if (preferred && fits(preferred)) return preferred;
  const found = countries.filter(fits);
  return found.find(({ cca2 }) => leadingCountries.includes(cca2)) ?? found[0];
}

const plain = (text: string) =>
  text
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .toLowerCase();

/** Finds countries by a part of their name, by their two-letter code or by the beginning of their calling code. */
export function searchCountries(text: string): readonly Country[] {
  const wanted = plain(text.trim());
  if (!wanted) return countries;
  const code = /^\+?\d+$/.test(wanted) && `+${wanted.replace("+", "")}`;
  return countries.filter(({ name, cca2, callingCode }) =>
    code ? callingCode.startsWith(code) : plain(name.en).includes(wanted) || cca2.toLowerCase() === wanted,
  );
}
