/** A flattened object. Each key is the path to a value, such as `a.b[0].c`. */
export type PathMap = Record<string, unknown>;

type Holder = Record<string, unknown>;

const UNSAFE_NAMES = new Set(["__proto__", "constructor", "prototype"]);

/** Whether a name gives access to an object's prototype. Code that merges external data must skip such names. */
export const isUnsafeName = (name: string): boolean => UNSAFE_NAMES.has(name);

const isHolder = (value: unknown): value is Holder => typeof value === "object" && value !== null;

/**
 * Converts a nested object to a flat one. With `keepLists`, an array is a single value, otherwise each element has its
 * own path.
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

// Paths that set an array's `length` are ignored, because assigning a string to `length` would throw.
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
    if (!isHolder(next)) return; // "a.b" is dropped if "a" is a plain value
    place = next;
    member = name;
  }
  if (canHold(place, member)) place[member] = value;
}

/**
 * Converts a flat object back to a nested one. With `ground`, the values are written into that object. Later
 * paths override earlier ones, but "a.b" is dropped if "a" already has a plain value.
 */
export function unflatten(paths: unknown, ground?: unknown): unknown {
  if (!isHolder(paths) || Array.isArray(paths)) return paths;
  const root: Holder = ground ? { "": ground } : {};
  for (const path of Object.keys(paths)) store(root, path, paths[path]);
  return Object.hasOwn(root, "") ? root[""] : root;
}

/**
 * Returns the same as `unflatten(flatten(value))`, but faster: a deep copy in which a member named "a.b" has become a
 * member "b" of an object "a".
 */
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
