import { copyNested, flatten, unflatten } from "./flatten";

/**
 * Lays a custom record over a base, leaf by leaf: the base keeps every member that the custom record
 * does not name. With `keepLists` a custom list replaces the base's whole list, else element by
 * element. Without a custom record the base itself comes back, not a copy.
 */
export function mergeBaseAndCustomJson<Base extends object>(
  base: Base | null | undefined,
  custom: unknown,
  keepLists = false,
): Base {
  const given = base ?? ({} as Base);
  if (!custom) return given;
  return unflatten(flatten(custom, keepLists), copyNested(given, keepLists)) as Base;
}
