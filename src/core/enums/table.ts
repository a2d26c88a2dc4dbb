export type { ValueOf } from "@/core/constants";

/** An object in which a key may be missing, so that reading it can result in undefined. */
export type Lookup<K extends string | number, V> = Readonly<Record<K, V | undefined>>;

type TwoWay<T> = Readonly<T> & { readonly [value: number]: (keyof T & string) | undefined };

/** An object that also maps each value to its name: `T.FAILED` is 3, `T[3]` is "FAILED". */
export function twoWay<const T extends Record<string, number>>(table: T): TwoWay<T> {
  const names = Object.entries(table).map(([name, value]) => [value, name]);
  return Object.freeze({ ...table, ...Object.fromEntries(names) });
}
