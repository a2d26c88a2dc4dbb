import { type Country, countryOf, findCountry } from "./countries";

/** A phone number as the field shows it. */
export interface Phone {
  country?: Country;
  /**
   * The digits in groups, without the calling code. The text only begins with "+" if no country has the typed calling
   * code.
   */
  number: string;
}

/** The maximum length of phone numbers worldwide, including the calling code. */
const MOST_DIGITS = 15;

const digitsOf = (text: string) => text.replace(/\D/g, "");

/** Groups digits by a country's mask. Digits that don't fit into the mask are added at the end. */
function group(digits: string, mask: string): string {
  const groups: string[] = [];
  let rest = digits;
  for (const { length } of mask.split(" ")) {
    groups.push(rest.slice(0, length));
    rest = rest.slice(length);
  }
  return groups.filter(Boolean).join(" ") + rest;
}

const inCountry = (country: Country | undefined, digits: string): Phone => ({
  country,
  number: group(digits.slice(0, MOST_DIGITS + 1 - (country?.callingCode.length ?? 1)), country?.mask ?? ""),
});

/** Reads a typed or pasted text. If the text begins with "+", its calling code determines the country. */
export function readPhone(text: string, country?: Country): Phone {
  const digits = digitsOf(text);
  if (!text.trim().startsWith("+")) return inCountry(country, digits);
  const found = countryOf(`+${digits}`, country);
  return found
    ? inCountry(found, digits.slice(found.callingCode.length - 1))
    : { country, number: `+${digits.slice(0, MOST_DIGITS)}` };
}

/**
 * Returns the number after an edit. An edit in the middle of the number doesn't group the digits again, because the
 * cursor would jump to the end. The field groups them when it loses the focus.
 */
export function changePhone({ country, number }: Phone, text: string): Phone {
  const isAtEnd = text.startsWith(number) || number.startsWith(text);
  if (isAtEnd || text.trim().startsWith("+")) return readPhone(text, country);
  const hasRoom = digitsOf(text).length <= MOST_DIGITS;
  return { country, number: hasRoom ? text.replace(/[^\d ]/g, "") : number };
}

/**
 * The initial value of the field. If `defaultValue` doesn't begin with the calling code of a country, the number's
 * country is uncertain, and the field stays empty.
 */
export function startingPhone(initialCountry?: string, defaultValue?: string): Phone {
  const initial = findCountry(initialCountry);
  if (!defaultValue) return { country: initial, number: "" };
  const known = readPhone(defaultValue, initial);
  const hasCode = defaultValue.trim().startsWith("+") && !known.number.startsWith("+");
  return hasCode ? known : { number: "" };
}

export const fullNumberOf = ({ country, number }: Phone): string =>
  country && !number.startsWith("+") ? `${country.callingCode} ${number}` : number;
