type Value = string | number;

/** The parameters in a path pattern, for example `postId` in "/learn/newsfeed/[postId]". */
export type PathValues<Pattern extends string> = Pattern extends `${string}[${infer Name}]${infer Rest}`
  ? { [Key in Name]: Value } & PathValues<Rest>
  : unknown;

/** Returns a function that inserts the parameters into a path without encoding them. */
export const pathOf =
  <Pattern extends string>(pattern: Pattern) =>
  (...[values]: unknown extends PathValues<Pattern> ? [] : [PathValues<Pattern>]): string =>
    pattern.replace(/\[(\w+)\]/g, (_, name: string) => `${(values as Record<string, Value>)[name]}`);

/**
 * Builds a query string from the values that are neither undefined nor null. Returns an empty string if there are none.
 */
export function queryOf(values: Record<string, Value | boolean | undefined | null>): string {
  const given = Object.entries(values).filter(([, value]) => value !== undefined && value !== null);
  return given.length ? `?${given.map(([name, value]) => `${name}=${value}`).join("&")}` : "";
}
