import { type Country, countryOf, findCountry } from "./countries";

/** A phone number as it stands in the field. */
export interface Phone {
  country?: Country;
  /** Grouped, without the calling code. It begins with "+" only while no country fits what was typed. */
  number: string;
}

/** No number in the world is longer, its calling code included. */
const MOST_DIGITS = 15;

const digitsOf = (text: string) => text.replace(/\D/g, "");

/** Groups digits by a country's mask; what it has no place for follows at the end. */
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

/** What the field makes of a typed or pasted text. One that begins with "+" brings its own country. */
export function readPhone(text: string, country?: Country): Phone {
  const digits = digitsOf(text);
  if (!text.trim().startsWith("+")) return inCountry(country, digits);
  const found = countryOf(`+${digits}`, country);
  return found
    ? inCountry(found, digits.slice(found.callingCode.length - 1))
    : { country, number: `+${digits.slice(0, MOST_DIGITS)}` };
}

/**
 * The number after a change. Grouping it anew while a digit in its middle is mended would throw the caret to the end,
 * so that waits until the learner leaves the field.
 */
export function changePhone({ country, number }: Phone, text: string): Phone {
  const isAtEnd = text.startsWith(number) || number.startsWith(text);
  if (isAtEnd || text.trim().startsWith("+")) return readPhone(text, country);
  const hasRoom = digitsOf(text).length <= MOST_DIGITS;
  return { country, number: hasRoom ? text.replace(/[^\d ]/g, "") : number };
}

/** What stands in the field at first. A known number without a known calling code says nothing of its country. */
export function startingPhone(initialCountry?: string, defaultValue?: string): Phone {
  const initial = findCountry(initialCountry);
  if (!defaultValue) return { country: initial, number: "" };
  const known = readPhone(defaultValue, initial);
  const hasCode = defaultValue.trim().startsWith("+") && !known.number.startsWith("+");
  return hasCode ? known : { number: "" };
}

/** The number as it is dialled from anywhere: calling code, a blank, the number. */
export const fullNumberOf = ({ country, number }: Phone): string =>
  country && !number.startsWith("+") ? `${country.callingCode} ${number}` : number;
