import { pickInterval } from "./interval";
import type { FilledKey, Namespace, TextKey } from "./keys";
import { lookUp, type TextValues } from "./lookup";
import { currentTexts, isBuiltInNamespace } from "./texts";

/** A lookup bound to a namespace: its keys need no prefix, those of other namespaces do. */
export interface Translate<Name extends Namespace = "translation"> {
  (key: TextKey<Name>, values?: TextValues): string;
  /** A text with placeholders doesn't go without values. */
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

/** With a count, an interval text such as "nothing for 0" goes first, and no other value is passed on. */
const translate: Translate = (key, values) => {
  const count = values?.count;
  if (count === undefined || count === null) return textIn("translation", key, values);
  const interval = textIn("translation", `${key}_interval`, { count });
  return pickInterval(interval, Number(count)) ?? textIn("translation", key, { count });
};

/** The texts for code outside screens. Screens use `useTranslation`. */
export const I18n = {
  t: translate,
  /** Looks in "common" unless the key names a namespace. */
  getValue: translateIn("common"),
};
