import { useEffect } from "react";
import { useAppStore } from "@/core/store";
import type { PageRoute } from "@/navigation";

/**
 * Registers the current screen as a screen that shows products. Whenever it is in front, missing or stale products are
 * fetched.
 */
export function useProductsOn(route?: PageRoute): void {
  const store = useAppStore();
  const screen = route?.name;
  useEffect(() => {
    if (screen) store.doShowProductsOn(screen);
  }, [store, screen]);
}
