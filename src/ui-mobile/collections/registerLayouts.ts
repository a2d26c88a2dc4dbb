import type { ComponentType } from "react";
import { Registry } from "@/ui-mobile/templates";

// biome-ignore lint/suspicious/noExplicitAny: the callers decide the type of the items
type Layout = ComponentType<any>;

const REGISTRY = "organisms";

/**
 * Registers the layouts of a component once. Returns a function that finds a layout by its name, or the first layout if
 * the name is unknown.
 */
export function registerLayouts(id: string, layouts: Record<string, Layout>) {
  const names = Object.keys(layouts);
  if (!Registry.get(id)) {
    for (const variant of names)
      Registry.register(layouts[variant], { id, conditions: { variant }, registry: REGISTRY });
  }
  return (variant?: string) => ({
    id,
    registry: REGISTRY,
    conditions: { variant: names.find((name) => name === variant) ?? names[0] },
  });
}
