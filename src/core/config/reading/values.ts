import { isSwitchedOn } from "@/core/config-state";
import { isRecord, isUnsafeName, type PlainRecord } from "@/core/utils";

/** Validates a value. Returns undefined if the value has an unexpected type, so that the default applies. */
export type Read<Value = unknown> = (value: unknown) => Value | undefined;
type Readers = Readonly<Record<string, Read>>;

export const text: Read<string> = (value) => (typeof value === "string" && value ? value : undefined);

export const number: Read<number> = (value) => {
  const given = typeof value === "boolean" || text(value) ? Number(value) : value;
  return Number.isFinite(given) ? (given as number) : undefined;
};

/** Accepts only numbers above 0, for settings that are used as divisors or sizes. */
export const positive: Read<number> = (value) => {
  const given = number(value);
  return given !== undefined && given > 0 ? given : undefined;
};

export const flag: Read<boolean | number> = (value) => {
  if (typeof value === "boolean" || typeof value === "number") return value;
  return text(value) === undefined ? undefined : isSwitchedOn(value);
};

/** Accepts any value, so the code that reads the setting has to validate it. */
export const asGiven: Read = (value) => value ?? undefined;

export const oneOf =
  <Value extends string>(...known: Value[]): Read<Value> =>
  (value) =>
    known.find((one) => one === value);

/** Validates an array and removes the elements that `read` rejects. */
export const listOf =
  <Value>(read: Read<Value>): Read<Value[]> =>
  (value) =>
    Array.isArray(value) ? value.map(read).filter((element) => element !== undefined) : undefined;

/** Validates an object. `readers` validates members by name, `others` all remaining ones. */
export const recordOf =
  <Result = PlainRecord>(readers: Readers, others: Read = asGiven): Read<Result> =>
  (value) => {
    if (!isRecord(value)) return undefined;
    // All settings are validated at every start, so this is a loop instead of a slower `Object.fromEntries`.
    const result: PlainRecord = {};
    for (const name of Object.keys(value)) {
      if (isUnsafeName(name)) continue;
      const member = (Object.hasOwn(readers, name) ? readers[name] : others)(value[name]);
      if (member !== undefined) result[name] = member;
    }
    return result as Result;
  };

export const each = <Name extends string, Value>(read: Read<Value>, ...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, read])) as Record<Name, Read<Value>>;
