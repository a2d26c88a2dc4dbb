import { useCallback, useLayoutEffect, useRef, useState } from "react";

const positionOf = (wish: number | undefined, count: number) =>
  Number.isInteger(wish) && Number(wish) >= 0 && Number(wish) < count ? Number(wish) : -1;

/** Stores the selected index, or -1 if nothing is selected. A new `defaultValue` replaces the selection. */
export function useChoice(count: number, defaultValue?: number) {
  const [index, setIndex] = useState(() => positionOf(defaultValue, count));
  const latest = useRef(index);
  const set = useCallback((next: number) => {
    latest.current = next;
    setIndex(next);
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the selection must not be reset when the items change
  useLayoutEffect(() => set(positionOf(defaultValue, count)), [defaultValue]);
  return { index, set, get: () => latest.current };
}
