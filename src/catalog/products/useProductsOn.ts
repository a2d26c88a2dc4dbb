import { useEffect } from "react";
import { useAppStore } from "@/core/store";
import type { PageRoute } from "@/navigation";

/** A page that draws the school's products says so here: they are fetched whenever it is in front without them. */
export function useProductsOn(route?: PageRoute): void {
  const store = useAppStore();
  const screen = route?.name;
  useEffect(() => {
    if (screen) store.doShowProductsOn(screen);
  }, [store, screen]);
}
