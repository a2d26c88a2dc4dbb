export type PlainRecord = Record<string, unknown>;

/** Whether a value is a plain object. Arrays and instances of classes such as `FormData` are not plain objects. */
export function isRecord(value: unknown): value is PlainRecord {
  if (typeof value !== "object" || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

/** Returns the objects in a list from a response. The server may send null entries, or null instead of the list. */
export const entriesOf = <Entry>(list: readonly Entry[] | null | undefined): NonNullable<Entry>[] =>
  Array.isArray(list) ? list.filter((one): one is NonNullable<Entry> => isRecord(one)) : [];
