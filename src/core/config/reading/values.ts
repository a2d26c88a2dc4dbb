import { isSwitchedOn } from "@/core/config-state";
import { isRecord, isUnsafeName, type PlainRecord } from "@/core/utils";

/** Reads one value. Of another kind than its readers count on it is nothing, so that their default counts. */
export type Read<Value = unknown> = (value: unknown) => Value | undefined;
type Readers = Readonly<Record<string, Read>>;

export const text: Read<string> = (value) => (typeof value === "string" && value ? value : undefined);

export const number: Read<number> = (value) => {
  const given = typeof value === "boolean" || text(value) ? Number(value) : value;
  return Number.isFinite(given) ? (given as number) : undefined;
};

/** For numbers that something is divided by, or laid out with. */
export const positive: Read<number> = (value) => {
  const given = number(value);
  return given !== undefined && given > 0 ? given : undefined;
};

export const flag: Read<boolean | number> = (value) => {
  if (typeof value === "boolean" || typeof value === "number") return value;
  return text(value) === undefined ? undefined : isSwitchedOn(value);
};

/** What only its own reader understands, if anyone reads it at all. */
export const asGiven: Read = (value) => value ?? undefined;

export const oneOf =
  <Value extends string>(...known: Value[]): Read<Value> =>
  (value) =>
    known.find((one) => one === value);

/** A list without the elements that are of another kind. */
export const listOf =
  <Value>(read: Read<Value>): Read<Value[]> =>
  (value) =>
    Array.isArray(value) ? value.map(read).filter((element) => element !== undefined) : undefined;

/** A record whose members have readers by name; `others` reads the rest. */
export const recordOf =
  <Result = PlainRecord>(readers: Readers, others: Read = asGiven): Read<Result> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    // The whole configuration passes here at every start, so no lists are made on the way.
    const result: PlainRecord = {};
    for (const name of Object.keys(value)) {
      if (isUnsafeName(name)) continue;
      const member = (Object.hasOwn(readers, name) ? readers[name] : others)(value[name]);
      if (member !== undefined) result[name] = member;
    }
    return result as Result;
  };

/** One reader for many names. */
export const each = <Name extends string, Value>(read: Read<Value>, ...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, read])) as Record<Name, Read<Value>>;
