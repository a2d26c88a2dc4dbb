import { fetchStatus } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { I18n } from "@/i18n";
import { showToast } from "@/ui-mobile/overlay";

type Refreshed = Pick<
  AppStore,
  "doClearCache" | "doFetchSchoolConfigData" | "selectSchoolConfigData" | "selectIsOnline"
>;

function outcomeOf(store: Refreshed): string | undefined {
  const status = store.selectSchoolConfigData().fetchStatus;
  if (status === fetchStatus.SUCCESS) return I18n.t("common:cacheCleared");
  // Signing in or out has everything fetched once more.
  if (status !== fetchStatus.FAILED) return undefined;
  const advice = store.selectIsOnline() ? "common:tryAgainLater" : "common:pleaseCheckInternetConnection";
  return `${I18n.t("common:failedToLoad")}. ${I18n.t(advice)}`;
}

/** Has everything fetched anew and says how it went: by the school's configuration, which no stored answer replaces. */
export async function refresh(store: Refreshed): Promise<void> {
  await store.doClearCache();
  await store.doFetchSchoolConfigData();
  const outcome = outcomeOf(store);
  if (outcome) showToast(outcome);
}
