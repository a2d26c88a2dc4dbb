export type Table = Record<string, unknown>;

/** The data for a lookup: the current language, and the texts by language and namespace. */
export interface Texts {
  readonly language: string;
  readonly tables: Readonly<Record<string, Readonly<Record<string, Table>>>>;
}

/** Values for the placeholders by name. `count` also selects the plural form. */
export type TextValues = Readonly<Record<string, unknown>>;

const FALLBACK_LANGUAGE = "en";

const isTable = (value: unknown): value is Table => typeof value === "object" && value !== null;

/** Returns the value for a key or path such as "errorHead.timeOut". */
export const follow = (from: unknown, path: string): unknown =>
  path
    .split(".")
    .reduce<unknown>((at, name) => (isTable(at) && Object.hasOwn(at, name) ? at[name] : undefined), from);

/** Returns the text for a key, with its placeholders still in it. */
function storedText({ language, tables }: Texts, namespace: string, key: string, count: unknown) {
  // The texts of all languages only have a singular and a plural form, so the same rule works for every language.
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

/**
 * Returns the text for a key, or the key itself if no text exists. Placeholder values are inserted without escaping.
 */
export function lookUp(texts: Texts, namespace: string, key: string, values: TextValues = {}): string {
  return fill(storedText(texts, namespace, key, values.count) ?? key, values);
}
