import { isUnsafeName } from "@/core/utils";
import { follow, type Table } from "./lookup";

const isTable = (value: unknown): value is Table => typeof value === "object" && value !== null;

const isText = (value: unknown) => typeof value === "string" || typeof value === "number";

/** Removes invalid entries from a school's texts: a text may only replace a text, and a group of texts only a group. */
export function readTexts(given: Table, builtIn: unknown): Table {
  const read: Table = {};
  for (const [name, value] of Object.entries(given)) {
    const replaced = follow(builtIn, name);
    if (isText(value) && !isTable(replaced)) read[name] = value;
    else if (isTable(value) && !isText(replaced)) {
      const inner = Array.isArray(value) ? value : readTexts(value, replaced);
      // An empty group of texts in a school's configuration removes the built-in group. A group that is only
      // empty because its entries were invalid must not do so, and is left out.
      if (Object.keys(inner).length > 0 || Object.keys(value).length === 0) read[name] = inner;
    }
  }
  return read;
}

/** Merges two groups of texts. The second one overrides the first. */
export function mergeTables(held: Table, added: Table): Table {
  const merged = { ...held };
  for (const name of Object.keys(added)) {
    if (isUnsafeName(name)) continue;
    const [old, fresh] = [merged[name], added[name]];
    merged[name] = isTable(old) && isTable(fresh) ? mergeTables(old, fresh) : fresh;
  }
  return merged;
}
