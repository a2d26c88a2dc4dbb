const valueIn = /^\[(\w+)\]$/;

/**
 * The values that a path gives to a pattern such as "/learn/newsfeed/[postId]", or nothing when it does not match. Each
 * value is one segment; letter case and a last "/" make no difference.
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
