const patterns = new Map<string, RegExp>();

function compile(pattern: string): RegExp {
  const source = pattern
    .replace(/\/$/, "")
    .split(/(\/:\w+)/)
    .map((part) => (part.startsWith("/:") ? "/[^/]+" : part.replace(/[.*+?^${}()|[\]\\]/g, "\\$&")))
    .join("");
  return new RegExp(`^${source}/?$`, "i");
}

/** Whether a pattern such as "https://host/posts/:id" matches the whole URL. A trailing "/" is ignored. */
export function matchURI(pattern: string, url: string): boolean {
  const known = patterns.get(pattern) ?? compile(pattern);
  patterns.set(pattern, known);
  return known.test(url);
}
