import type { ComponentType } from "react";

// biome-ignore lint/suspicious/noExplicitAny: whoever draws an entry knows what its components take
type AnyComponent = ComponentType<any>;

/** What tells the components under one id apart, such as `{ kit, variant }`. */
export type Conditions = Readonly<Record<string, string>>;

export interface Registration {
  id: string;
  conditions: Conditions;
  /** A name that groups entries: "templates" for screens. */
  registry: string;
}

export interface Entry extends Registration {
  component: AnyComponent;
}

const entries = new Map<string, Entry[]>();

/** Components that are looked up by what a school chose, not by name. Entries last as long as the process. */
export const Registry = Object.freeze({
  /** What stands under an id, in any registry; nothing before the first entry. */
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

/** The entry with these conditions; where there is none, the id's first, so that a screen is never empty. */
function findEntry({ id, conditions, registry }: Registration): Entry | undefined {
  const offered = entries.get(id)?.filter((entry) => entry.registry === registry);
  return offered?.find((entry) => fits(entry.conditions, conditions)) ?? offered?.[0];
}

/** Draws the entry that fits with the given props, whatever their names. */
export function Registered({ entry, props }: { entry: Registration; props: object }) {
  const Found = findEntry(entry)?.component;
  return Found ? <Found {...props} /> : null;
}
