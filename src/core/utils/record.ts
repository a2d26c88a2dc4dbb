export type PlainRecord = Record<string, unknown>;

/** Whether a value is a record of its own: no text, no list, no form or file. */
export function isRecord(value: unknown): value is PlainRecord {
  if (typeof value !== "object" || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}
