export type { ValueOf } from "@/core/constants";

/** A table read with keys that it may lack. */
export type Lookup<K extends string | number, V> = Readonly<Record<K, V | undefined>>;

type TwoWay<T> = Readonly<T> & { readonly [value: number]: (keyof T & string) | undefined };

/** A table that also gives the member's name for a value: `T.FAILED` is 3, `T[3]` is "FAILED". */
export function twoWay<const T extends Record<string, number>>(table: T): TwoWay<T> {
  const names = Object.entries(table).map(([name, value]) => [value, name]);
  return Object.freeze({ ...table, ...Object.fromEntries(names) });
}
