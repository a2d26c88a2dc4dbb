import { pickInterval } from "./interval";
import type { FilledKey, Namespace, TextKey } from "./keys";
import { lookUp, type TextValues } from "./lookup";
import { currentTexts, isBuiltInNamespace } from "./texts";

/** A lookup with a default namespace. Only keys of other namespaces need a prefix. */
export interface Translate<Name extends Namespace = "translation"> {
  (key: TextKey<Name>, values?: TextValues): string;
  /** Texts with placeholders require values. */
  (key: FilledKey<Name>, values: TextValues): string;
}

const isNamespace = (name: string): boolean => {
  const { language, tables } = currentTexts();
  return isBuiltInNamespace(name) || Object.hasOwn(tables[language] ?? {}, name);
};

function textIn(namespace: string, key: string, values?: TextValues): string {
  const end = key.indexOf(":");
  const prefix = key.slice(0, Math.max(end, 0));
  return prefix && isNamespace(prefix)
    ? lookUp(currentTexts(), prefix, key.slice(end + 1), values)
    : lookUp(currentTexts(), namespace, key, values);
}

export const translateIn =
  <Name extends Namespace>(namespace: Name): Translate<Name> =>
  (key, values) =>
    textIn(namespace, key, values);

/**
 * Looks up a text in the default namespace. If `count` is given, other values are ignored, and the text can
 * have alternatives for certain counts (see `pickInterval`).
 */
const translate: Translate = (key, values) => {
  const count = values?.count;
  if (count === undefined || count === null) return textIn("translation", key, values);
  const interval = textIn("translation", `${key}_interval`, { count });
  return pickInterval(interval, Number(count)) ?? textIn("translation", key, { count });
};

/** Returns texts for code outside components. Components use `useTranslation`. */
export const I18n = {
  t: translate,
  /** Uses the namespace "common" if the key has none. */
  getValue: translateIn("common"),
};
