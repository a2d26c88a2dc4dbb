import { flatten, isUnsafeName, unflatten } from "@/core/utils";
import type { Table } from "./lookup";

const isTable = (value: unknown): value is Table => typeof value === "object" && value !== null;

/** Lays a school's texts over the built-in ones, leaf by leaf. Flat keys such as "400.title" end up nested. */
export const mergeBaseAndCustomJson = (base: Table, custom?: Table): Table =>
  custom ? (unflatten({ ...flatten(base), ...flatten(custom) }) as Table) : base;

/** The two tables as one; where both hold a text, the later one's counts. */
export function mergeTables(held: Table, added: Table): Table {
  const merged = { ...held };
  for (const name of Object.keys(added)) {
    if (isUnsafeName(name)) continue;
    const [old, fresh] = [merged[name], added[name]];
    merged[name] = isTable(old) && isTable(fresh) ? mergeTables(old, fresh) : fresh;
  }
  return merged;
}
