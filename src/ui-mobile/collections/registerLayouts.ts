import type { ComponentType } from "react";
import { Registry } from "@/ui-mobile/templates";

// biome-ignore lint/suspicious/noExplicitAny: what the items are is the caller's matter
type Layout = ComponentType<any>;

const REGISTRY = "organisms";

/** Registers the layouts of an organism, once, and gives the rule that finds one: an unknown name gets the first. */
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
