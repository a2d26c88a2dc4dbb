import type { Bundle, PersistItem } from "@/core/store";

/** What is stored of a bundle's learner, as items that remove it. */
export function learnerKeys({ name, learnerState }: Bundle): PersistItem[] {
  if (!learnerState) return [];
  const keys = learnerState === "all" ? [`${name}:*`] : learnerState.stored;
  return keys.map((key) => ({ key }));
}
