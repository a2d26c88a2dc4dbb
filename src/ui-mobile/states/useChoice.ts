import { useCallback, useLayoutEffect, useRef, useState } from "react";

const positionOf = (wish: number | undefined, count: number) =>
  Number.isInteger(wish) && Number(wish) >= 0 && Number(wish) < count ? Number(wish) : -1;

/** The selected position, -1 for none. It follows the default whenever that changes. */
export function useChoice(count: number, defaultValue?: number) {
  const [index, setIndex] = useState(() => positionOf(defaultValue, count));
  const latest = useRef(index);
  const set = useCallback((next: number) => {
    latest.current = next;
    setIndex(next);
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the learner chose outlives other items
  useLayoutEffect(() => set(positionOf(defaultValue, count)), [defaultValue]);
  return { index, set, get: () => latest.current };
}
