export type PlainRecord = Record<string, unknown>;

/** Whether a value is a record of its own: no text, no list, no form or file. */
export function isRecord(value: unknown): value is PlainRecord {
  if (typeof value !== "object" || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

/** The records of an answer's list. The platform may leave a place in it empty, or send none at all. */
export const entriesOf = <Entry>(list: readonly Entry[] | null | undefined): NonNullable<Entry>[] =>
  Array.isArray(list) ? list.filter((one): one is NonNullable<Entry> => isRecord(one)) : [];
