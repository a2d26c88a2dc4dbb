import { useEffect, useId, useSyncExternalStore } from "react";

// The ids of all mounted `MessageSurface` components. The app contains one, and each open modal contains
// another. Only the last one renders toasts and snackbars, because an open modal hides everything behind it.
let surfaces: readonly string[] = [];
const listeners = new Set<() => void>();

function replace(next: readonly string[]): void {
  surfaces = next;
  for (const listener of [...listeners]) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

const top = () => surfaces[surfaces.length - 1];

/** Whether the calling `MessageSurface` is the one that was mounted last. */
export function useIsTopSurface(): boolean {
  const id = useId();
  useEffect(() => {
    replace([...surfaces, id]);
    return () => replace(surfaces.filter((other) => other !== id));
  }, [id]);
  return useSyncExternalStore(subscribe, top, top) === id;
}
