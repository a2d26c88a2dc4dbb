import { isUnsafeName } from "@/core/utils";
import type { Table } from "./lookup";

const isTable = (value: unknown): value is Table => typeof value === "object" && value !== null;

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
