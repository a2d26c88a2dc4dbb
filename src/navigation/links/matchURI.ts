/**
 * The values that a path gives to a pattern such as "learn/newsfeed/:postId", or nothing when it does not match. Each
 * value is one segment; letter case and a last "/" make no difference.
 */
export function matchURI(pattern: string, path: string): Record<string, string> | undefined {
  const expected = pattern.split("/");
  const given = path.replace(/\/$/, "").split("/");
  const matches = (part: string, index: number) =>
    part.startsWith(":") ? given[index] !== "" : part.toLowerCase() === given[index].toLowerCase();
  if (given.length !== expected.length || !expected.every(matches)) return undefined;
  const values = expected.map((part, index) => [part, given[index]]).filter(([part]) => part[0] === ":");
  return Object.fromEntries(values.map(([part, value]) => [part.slice(1), value]));
}
