/** The keys that lead to a value inside a document. */
type Path = readonly string[];
type Holder = Record<string, unknown>;

/**
 * Returns an object or array unchanged. If the value is the JSON text of an object or array, it is parsed. Returns
 * undefined for all other values.
 */
function holderIn(value: unknown): Holder | undefined {
  const inner = typeof value === "string" && /^[[{]/.test(value) ? JSON.parse(value) : value;
  return typeof inner === "object" && inner !== null ? inner : undefined;
}

interface Place {
  path: Path;
  isHolder: boolean;
}

const placesIn = (value: unknown, path: Path = []): Place[] => {
  const members = Object.entries(holderIn(value) ?? {});
  return [
    { path, isHolder: members.length > 0 },
    ...members.flatMap(([name, member]) => placesIn(member, [...path, name])),
  ];
};

function put(value: unknown, [name, ...rest]: Path, replacement: unknown): unknown {
  const holder = holderIn(value);
  if (name === undefined || !holder) return replacement;
  const changed = Array.isArray(holder) ? [...holder] : { ...holder };
  (changed as Holder)[name] = put(holder[name], rest, replacement);
  return typeof value === "string" ? JSON.stringify(changed) : changed;
}

const SHARES = 6;

/**
 * Generates copies of a document in which some values are replaced by `replacement`. To be quick, each copy replaces
 * many values at once: either some of the texts, numbers and booleans, or all objects and arrays at the same depth.
 * Different depths need different copies, because replacing an object also removes the objects inside it.
 */
export function* brokenCopies<Document>(
  document: Document,
  replacement: unknown,
  isFixed: (path: string) => boolean,
): Generator<Document> {
  const groups = new Map<string, Path[]>();
  placesIn(document).forEach(({ path, isHolder }, position) => {
    if (path.length === 0 || isFixed(path.join("."))) return;
    const group = isHolder ? `depth ${path.length}` : `share ${position % SHARES}`;
    groups.set(group, [...(groups.get(group) ?? []), path]);
  });
  for (const paths of groups.values())
    yield paths.reduce<unknown>((copy, path) => put(copy, path, replacement), document) as Document;
}
