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

/**
 * Whether to offer an optional update. `isUserLoggedInWithMandatory` is true if sign-in is mandatory and
 * nobody is signed in. The offer then waits until the learner has signed in.
 */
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

/**
 * Opens the screen that the learner has to see now. While the learner is signing in or answering the profile questions,
 * only a more urgent screen is opened, such as the one for a locked school.
 */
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
 * Opens the right screen when the app starts, and whenever the learner's status changes. The store is read at each
 * step, because its state can change while the launch link is read or the update alert is open.
 */
export async function navigateToInitialScreens(store: AppStore): Promise<void> {
  initDeepLinkListener();
  const link = await entrance().takeLaunchLink();
  if (link) entrance().keepLink(link);
  if (isUpdateOffered(store)) showUpdateAlert(() => route(store));
  else route(store);
}
