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
  // The learner has signed in or out meanwhile. The configuration is then fetched again, without a message.
  if (status !== fetchStatus.FAILED) return undefined;
  const advice = store.selectIsOnline() ? "common:tryAgainLater" : "common:pleaseCheckInternetConnection";
  return `${I18n.t("common:failedToLoad")}. ${I18n.t(advice)}`;
}

/**
 * Refetches all data and shows whether this has succeeded. Only the request for the school's configuration is checked,
 * because this request never falls back to a cached response.
 */
export async function refresh(store: Refreshed): Promise<void> {
  await store.doClearCache();
  await store.doFetchSchoolConfigData();
  const outcome = outcomeOf(store);
  if (outcome) showToast(outcome);
}
