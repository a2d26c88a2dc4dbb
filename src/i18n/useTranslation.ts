import { useMemo, useSyncExternalStore } from "react";
import type { Namespace } from "./keys";
import { currentTexts, watchTexts } from "./texts";
import { type Translate, translateIn } from "./translate";

/**
 * A screen's texts, drawn again when they change. Bare keys are read in the namespace named, or in
 * the first of several; keys of any other carry its name: `t("common:signIn")`.
 */
export function useTranslation<Name extends Namespace = "translation">(
  namespaces?: Name | readonly [Name, ...Namespace[]],
): { t: Translate<Name> } {
  const texts = useSyncExternalStore(watchTexts, currentTexts, currentTexts);
  const first = (typeof namespaces === "string" ? namespaces : namespaces?.[0]) ?? ("translation" as Name);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `t` tells memoised children that texts changed.
  return useMemo(() => ({ t: translateIn(first) }), [first, texts]);
}
