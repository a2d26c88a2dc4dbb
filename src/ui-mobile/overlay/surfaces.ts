import { useEffect, useId, useSyncExternalStore } from "react";

// Toasts and snackbars in the app would be hidden behind an open modal. They are therefore rendered by the surface that
// was opened last.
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

/**
 * Whether the calling component belongs to the surface that was opened last. A surface is the app itself or a modal.
 */
export function useIsTopSurface(): boolean {
  const id = useId();
  useEffect(() => {
    replace([...surfaces, id]);
    return () => replace(surfaces.filter((other) => other !== id));
  }, [id]);
  return useSyncExternalStore(subscribe, top, top) === id;
}
