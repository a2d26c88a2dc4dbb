import type { ComponentType } from "react";
import type { LanguageStates } from "@/core/enums";
import { type SelectorName, useAppStore, useStore } from "@/core/store";
import { navigateTo } from "../navigation";

/**
 * Language data that a bundle could provide. No bundle does so yet, because the app uses the school's first
 * language. All members are therefore optional.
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

/** Passes the store's language data to a template. Data that no bundle provides is undefined. */
export function LanguageAdapterFunction(Template: ComponentType<LanguageProps>): ComponentType {
  const LanguageAdapter = () => <Template {...useLanguages()} />;
  return LanguageAdapter;
}
