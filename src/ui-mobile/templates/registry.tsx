import type { ComponentType } from "react";

// biome-ignore lint/suspicious/noExplicitAny: the code that renders an entry knows the props of its component
type AnyComponent = ComponentType<any>;

/** Distinguishes components with the same id, for example by pricing model (`kit`) and `variant`. */
export type Conditions = Readonly<Record<string, string>>;

export interface Registration {
  id: string;
  conditions: Conditions;
  /** Name of the group that contains the component, such as "templates" for the layouts of screens. */
  registry: string;
}

export interface Entry extends Registration {
  component: AnyComponent;
}

const entries = new Map<string, Entry[]>();

/** Components that are looked up by the layout that a school has chosen. Entries are never removed. */
export const Registry = Object.freeze({
  get: (id: string): readonly Entry[] | undefined => entries.get(id),
  register(component: AnyComponent, registration: Registration): void {
    entries.set(registration.id, [...(entries.get(registration.id) ?? []), { ...registration, component }]);
  },
});

const fits = (offered: Conditions, wanted: Conditions) => {
  const names = Object.keys(wanted);
  return (
    names.length === Object.keys(offered).length && names.every((name) => offered[name] === wanted[name])
  );
};

/**
 * Finds the entry with these conditions. Without a match, returns the first entry with this id, so that a screen is
 * never empty.
 */
function findEntry({ id, conditions, registry }: Registration): Entry | undefined {
  const offered = entries.get(id)?.filter((entry) => entry.registry === registry);
  return offered?.find((entry) => fits(entry.conditions, conditions)) ?? offered?.[0];
}

export function Registered({ entry, props }: { entry: Registration; props: object }) {
  const Found = findEntry(entry)?.component;
  return Found ? <Found {...props} /> : null;
}
