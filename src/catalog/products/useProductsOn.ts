import { useEffect } from "react";
import { useAppStore } from "@/core/store";
import type { PageRoute } from "@/navigation";

/**
 * Registers the current screen as one that shows products. The products are fetched whenever this screen is in
 * front and they are missing or stale.
 */
export function useProductsOn(route?: PageRoute): void {
  const store = useAppStore();
  const screen = route?.name;
  useEffect(() => {
    if (screen) store.doShowProductsOn(screen);
  }, [store, screen]);
}
