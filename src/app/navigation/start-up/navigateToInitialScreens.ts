import { fetchStatus, navigatorScreens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import {
  checkForUpdate,
  entrance,
  getCurrentRouteName,
  getNavigationConfigs,
  leadOn,
  leadsOn,
  showFirst,
} from "@/navigation";
import { initDeepLinkListener } from "./launchLinks";
import { showUpdateAlert } from "./updateAlert";

/** An update that can wait is offered, but not before signing in where nothing is shown without it. */
function isUpdateOffered(store: AppStore): boolean {
  const { fetchStatus: status, appVersionConfig } = store.selectAppConfigData();
  const { isAppUpdateAvailable, isAppForceUpdateNeeded } = checkForUpdate(appVersionConfig);
  return (
    status === fetchStatus.SUCCESS &&
    isAppUpdateAvailable &&
    !isAppForceUpdateNeeded &&
    !getNavigationConfigs(store.selectSharedIsUserLoggedIn()).isUserLoggedInWithMandatory
  );
}

/** A learner who is signing in, or answers questions, goes on from there; only a closed door comes in between. */
function route(store: AppStore): void {
  const front = getCurrentRouteName();
  if (front === navigatorScreens.DEEPLINK_PUSH) return;
  if (!leadsOn(front) || !store.selectSharedIsUserLoggedIn()) {
    leadOn(front);
    return;
  }
  const first = entrance().whatComesFirst(front);
  if (first) showFirst(first);
}

/**
 * Sends the learner where they belong: at the start, and whenever their situation changes. What the store holds is
 * read at each step, since the link and the learner's answer take their time.
 */
export async function navigateToInitialScreens(store: AppStore): Promise<void> {
  initDeepLinkListener();
  const link = await entrance().takeLaunchLink();
  if (link) entrance().keepLink(link);
  if (isUpdateOffered(store)) showUpdateAlert(() => route(store));
  else route(store);
}
