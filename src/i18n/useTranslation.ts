import { useMemo, useSyncExternalStore } from "react";
import type { Namespace } from "./keys";
import { currentTexts, watchTexts } from "./texts";
import { type Translate, translateIn } from "./translate";

/**
 * Returns the function that looks up texts. The component renders again when the texts change. Keys without a prefix
 * belong to the given namespace, or to the first one if several are given. Keys of all other namespaces need a prefix:
 * `t("common:signIn")`.
 */
export function useTranslation<Name extends Namespace = "translation">(
  namespaces?: Name | readonly [Name, ...Namespace[]],
): { t: Translate<Name> } {
  const texts = useSyncExternalStore(watchTexts, currentTexts, currentTexts);
  const first = (typeof namespaces === "string" ? namespaces : namespaces?.[0]) ?? ("translation" as Name);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `t` tells memoised children that texts changed.
  return useMemo(() => ({ t: translateIn(first) }), [first, texts]);
}
