import { copyNested, flatten, unflatten } from "./flatten";

/**
 * Merges custom settings into default ones. Defaults stay where there is no custom value. With `keepLists`, a custom
 * array replaces the whole default array, otherwise arrays are merged by element. Without custom settings, the default
 * object itself is returned, not a copy.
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
