/** Converts a value from the server's response, such as 5 or "5", to a number. Invalid values become 0. */
export function toNumber(value: unknown): number {
  const number = Number(value);
  return Number.isFinite(number) ? number : 0;
}

/** Parses an integer, for example from a route parameter. Anything invalid becomes 0. */
export const toInteger = (value: unknown): number => Number.parseInt(String(value), 10) || 0;

export const round2 = (value: number) => Math.round((value + Number.EPSILON) * 100) / 100;

/** Returns a fraction from 0 to 1, or 0 if the whole is 0. */
export const ratio = (part: number, whole: number) => (whole ? part / whole : 0);

export const sumOf = <Item>(items: readonly Item[], read: (item: Item) => number) =>
  items.reduce((sum, item) => sum + read(item), 0);
