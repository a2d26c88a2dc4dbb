import { isUnsafeName } from "@/core/utils";
import { follow, type Table } from "./lookup";

const isTable = (value: unknown): value is Table => typeof value === "object" && value !== null;

const isText = (value: unknown) => typeof value === "string" || typeof value === "number";

/**
 * A school's texts without what nobody could read: in the place of a built-in text only another text counts, in that of a
 * table only another table.
 */
export function readTexts(given: Table, builtIn: unknown): Table {
  const read: Table = {};
  for (const [name, value] of Object.entries(given)) {
    const replaced = follow(builtIn, name);
    if (isText(value) && !isTable(replaced)) read[name] = value;
    else if (isTable(value) && !isText(replaced)) {
      const inner = Array.isArray(value) ? value : readTexts(value, replaced);
      // An empty table empties the built-in one, so that only a school may write it.
      if (Object.keys(inner).length > 0 || Object.keys(value).length === 0) read[name] = inner;
    }
  }
  return read;
}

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
