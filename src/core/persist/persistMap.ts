import type { Bundle } from "@/core/store";

export interface PersistEntry {
  reducer: string;
  version: Bundle["persistVersion"];
  func: Bundle["persistFunc"];
  isLearners: boolean;
}

/**
 * Returns, for each action type, the store bundles that write to the storage after such an action, in the
 * order in which they joined.
 */
export function createPersistMap(bundles: readonly Bundle[]): Map<string, PersistEntry[]> {
  const map = new Map<string, PersistEntry[]>();
  for (const { name, persistActions = [], persistVersion, persistFunc, learnerState } of bundles) {
    for (const type of persistActions) {
      const entry = {
        reducer: name,
        version: persistVersion,
        func: persistFunc,
        isLearners: Boolean(learnerState),
      };
      map.set(type, [...(map.get(type) ?? []), entry]);
    }
  }
  return map;
}
