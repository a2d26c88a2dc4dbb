import { useMemo, useSyncExternalStore } from "react";
import type { Namespace } from "./keys";
import { currentTexts, watchTexts } from "./texts";
import { type Translate, translateIn } from "./translate";

/**
 * Returns the lookup for a component, which renders again when the texts change. Keys without a prefix belong to the
 * given namespace. If several namespaces are given, they belong to the first one. All other keys need a prefix:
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
