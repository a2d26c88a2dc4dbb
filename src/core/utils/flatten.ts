/** A nested record laid out as paths to leaf values: `a.b[0].c`. */
export type PathMap = Record<string, unknown>;

type Holder = Record<string, unknown>;

const UNSAFE_NAMES = new Set(["__proto__", "constructor", "prototype"]);

/** True for member names that reach an object's prototype. Merges of outside data skip them. */
export const isUnsafeName = (name: string): boolean => UNSAFE_NAMES.has(name);

const isHolder = (value: unknown): value is Holder => typeof value === "object" && value !== null;

/**
 * Lays a nested record out as a path map. With `keepLists` a list is one leaf, otherwise each
 * element has a path of its own.
 */
export function flatten(data: unknown, keepLists = false): PathMap {
  const paths: PathMap = {};
  const walk = (value: unknown, path: string): void => {
    if (!isHolder(value) || (keepLists && Array.isArray(value))) {
      paths[path] = value;
    } else if (Array.isArray(value)) {
      value.forEach((element, position) => {
        walk(element, `${path}[${position}]`);
      });
      if (value.length === 0) paths[path] = [];
    } else {
      const names = Object.keys(value).filter((name) => !isUnsafeName(name));
      for (const name of names) walk(value[name], path ? `${path}.${name}` : name);
      if (names.length === 0 && path) paths[path] = {};
    }
  };
  walk(data, "");
  return paths;
}

interface Token {
  name: string;
  isPosition: boolean;
}

const tokensOf = (path: string): Token[] =>
  Array.from(path.matchAll(/\.?([^.[\]]+)|\[(\d+)\]/g), ([, name, position]) => ({
    name: position ?? name,
    isPosition: position !== undefined,
  }));

// A list's length is no member of the data, and writing text there throws.
const canHold = (place: Holder, name: string): boolean => !(Array.isArray(place) && name === "length");

function store(root: Holder, path: string, value: unknown): void {
  const tokens = tokensOf(path);
  if (tokens.some(({ name }) => isUnsafeName(name))) return;
  let place = root;
  let member = "";
  for (const { name, isPosition } of tokens) {
    if (!canHold(place, member)) return;
    if (!Object.hasOwn(place, member) || !place[member]) place[member] = isPosition ? [] : {};
    const next = place[member];
    if (!isHolder(next)) return; // a leaf higher up the path wins
    place = next;
    member = name;
  }
  if (canHold(place, member)) place[member] = value;
}

/** Rebuilds the nested record of a path map, on top of `ground` if given. Later paths win over earlier ones. */
export function unflatten(paths: unknown, ground?: unknown): unknown {
  if (!isHolder(paths) || Array.isArray(paths)) return paths;
  const root: Holder = ground ? { "": ground } : {};
  for (const path of Object.keys(paths)) store(root, path, paths[path]);
  return Object.hasOwn(root, "") ? root[""] : root;
}

/** What `unflatten` makes of a flattened record, without the way there: a fresh record whose names are no paths. */
export function copyNested<Value>(value: Value, keepLists = false): Value {
  if (!isHolder(value) || (keepLists && Array.isArray(value))) return value;
  if (Array.isArray(value)) return value.map((element) => copyNested(element)) as Value;
  const copy: Holder = {};
  for (const name of Object.keys(value)) {
    const member = copyNested(value[name], keepLists);
    if (/[.[\]]/.test(name)) store({ "": copy }, name, member);
    else if (!isUnsafeName(name)) copy[name] = member;
  }
  return copy as Value;
}
