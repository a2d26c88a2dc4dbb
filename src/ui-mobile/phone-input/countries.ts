import { countryTable } from "./countryTable";

export interface Country {
  /** By language code. */
  name: Readonly<Record<string, string>>;
  /** Two letters, in capitals. */
  cca2: string;
  /** As an emoji. */
  flag: string;
  /** With its leading "+". */
  callingCode: string;
  /** A "#" for each digit of a usual mobile number, with blanks between the groups. */
  mask: string;
}

/** Where several countries share a calling code, a number alone counts as one of this. */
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

/** The country in which a number with its calling code is reached. No calling code begins another. */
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

/** Finds countries by any part of the name, by the two letters or by the calling code. */
export function searchCountries(text: string): readonly Country[] {
  const wanted = plain(text.trim());
  if (!wanted) return countries;
  const code = /^\+?\d+$/.test(wanted) && `+${wanted.replace("+", "")}`;
  return countries.filter(({ name, cca2, callingCode }) =>
    code ? callingCode.startsWith(code) : plain(name.en).includes(wanted) || cca2.toLowerCase() === wanted,
  );
}
