type Value = string | number;

/** The values that a path pattern asks for. */
export type PathValues<Pattern extends string> = Pattern extends `${string}[${infer Name}]${infer Rest}`
  ? { [Key in Name]: Value } & PathValues<Rest>
  : unknown;

/** Makes the builder that puts a page's values into its path, as they are. */
export const pathOf =
  <Pattern extends string>(pattern: Pattern) =>
  (...[values]: unknown extends PathValues<Pattern> ? [] : [PathValues<Pattern>]): string =>
    pattern.replace(/\[(\w+)\]/g, (_, name: string) => `${(values as Record<string, Value>)[name]}`);

/** A query of the values that are given, in their order; empty without any. */
export function queryOf(values: Record<string, Value | boolean | undefined | null>): string {
  const given = Object.entries(values).filter(([, value]) => value !== undefined && value !== null);
  return given.length ? `?${given.map(([name, value]) => `${name}=${value}`).join("&")}` : "";
}
