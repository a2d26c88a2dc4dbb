const valueIn = /^\[(\w+)\]$/;

/**
 * Matches a path against a pattern such as "/learn/newsfeed/[postId]", and returns the values of the parameters in
 * square brackets. Undefined if the path doesn't match. Each value is one segment. Letter case and a trailing "/" are
 * ignored.
 */
export function matchURI(pattern: string, path: string): Record<string, string> | undefined {
  const expected = pattern.split("/");
  const given = path.replace(/\/$/, "").split("/");
  const matches = (part: string, index: number) =>
    valueIn.test(part) ? given[index] !== "" : part.toLowerCase() === given[index].toLowerCase();
  if (given.length !== expected.length || !expected.every(matches)) return undefined;
  const values = expected.flatMap((part, index) => {
    const name = valueIn.exec(part)?.[1];
    return name ? [[name, given[index]]] : [];
  });
  return Object.fromEntries(values);
}
