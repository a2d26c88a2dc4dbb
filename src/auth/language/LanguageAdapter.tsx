/*
 * Wraps a template component so that it receives its language data and callbacks from the app
 * store. The hook first narrows the selector names to those that the store has, then reads them
 * and pairs the result with the store's optional switch actions and a navigation function that
 * does nothing.
 */
import type { ComponentType } from "react";
import type { LanguageStates } from "@/core/enums";
import { type SelectorName, useAppStore, useStore } from "@/core/store";
import { navigateTo } from "../navigation";

/**
 * Data of the language settings. Most members are undefined, because the app always uses the school's first
 * language and therefore has no store bundle for languages.
 */
export interface LanguageData {
  languageList?: readonly unknown[];
  languageFetchStatus?: number;
  languageError?: unknown;
  languageState?: LanguageStates;
  sharedIsUserLoggedIn?: boolean;
  currentLanguage?: unknown;
  userLanguageId?: number | null;
}

type Switch = (...choice: unknown[]) => unknown;

export interface LanguageCallbacks {
  onSwitchLanguage?: Switch;
  onUserLanguageSwitch?: Switch;
  goTo: (...target: unknown[]) => null;
}

export interface LanguageProps {
  data: LanguageData;
  callbacks: LanguageCallbacks;
}

const selectors = [
  "selectLanguageList",
  "selectLanguageFetchStatus",
  "selectLanguageError",
  "selectLanguageState",
  "selectSharedIsUserLoggedIn",
  "selectCurrentLanguage",
  "selectUserLanguageId",
];

function useLanguages(): LanguageProps {
  const store = useAppStore();
  // A name that the store lacks is dropped before the store is read, so its member in the data
  // stays undefined.
  const known = selectors.filter((name) => name in store) as SelectorName[];
  const data = useStore(...known) as LanguageData;
  const { doSwitchLanguage, doUserLanguageSwitch } = store as object as Partial<Record<string, Switch>>;
  return {
    data,
    callbacks: {
      onSwitchLanguage: doSwitchLanguage,
      onUserLanguageSwitch: doUserLanguageSwitch,
      goTo: navigateTo,
    },
  };
}

export function LanguageAdapterFunction(Template: ComponentType<LanguageProps>): ComponentType {
  // A new component type is created here on each call. Call the function outside rendering,
  // because React would otherwise remount the template whenever the type changes.
  const LanguageAdapter = () => <Template {...useLanguages()} />;
  return LanguageAdapter;
}
