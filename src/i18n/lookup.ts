export type Table = Record<string, unknown>;

/** Everything a lookup reads: the current language, and tables by language and namespace. */
export interface Texts {
  readonly language: string;
  readonly tables: Readonly<Record<string, Readonly<Record<string, Table>>>>;
}

/** Placeholder values by name. A `count` also picks the plural form. */
export type TextValues = Readonly<Record<string, unknown>>;

const FALLBACK_LANGUAGE = "en";

const isTable = (value: unknown): value is Table => typeof value === "object" && value !== null;

/** What stands under a key such as "errorHead.timeOut". */
export const follow = (from: unknown, path: string): unknown =>
  path
    .split(".")
    .reduce<unknown>((at, name) => (isTable(at) && Object.hasOwn(at, name) ? at[name] : undefined), from);

/** The text as stored, before its placeholders are filled. */
function storedText({ language, tables }: Texts, namespace: string, key: string, count: unknown) {
  // Tables hold English-style pairs whatever the language, so this one rule serves them all.
  const forms = typeof count === "number" && count !== 1 ? [`${key}_plural`, key] : [key];
  for (const code of [language, FALLBACK_LANGUAGE]) {
    for (const form of forms) {
      const text = follow(tables[code]?.[namespace], form);
      if (typeof text === "string" || typeof text === "number") return String(text);
    }
  }
  return undefined;
}

const fill = (text: string, values: TextValues) =>
  text.replace(/{{\s*([^{}]+?)\s*}}/g, (placeholder, name: string) => {
    const value = Object.hasOwn(values, name) ? (values[name] ?? "") : follow(values, name);
    return value === undefined ? placeholder : String(value);
  });

/** The text of a key, or the key itself when there is none. Values go in as they are, unescaped. */
export function lookUp(texts: Texts, namespace: string, key: string, values: TextValues = {}): string {
  return fill(storedText(texts, namespace, key, values.count) ?? key, values);
}
