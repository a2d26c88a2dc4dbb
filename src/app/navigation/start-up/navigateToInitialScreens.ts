import type { AppConfigInitialData } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { fetchStatus, navigatorScreens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { getCurrentRouteName, getNavigationConfigs, navigationDeepLinkUrl, replace } from "@/navigation";
import { checkForUpdate } from "./checkForUpdate";
import { handleOpenURL, initDeepLinkListener, takeLaunchLink } from "./launchLinks";
import {
  requiredScreen,
  type Situation,
  type StartUpTarget,
  type Surroundings,
  startUpTarget,
} from "./startUpTarget";
import { showUpdateAlert } from "./updateAlert";

const { APP_UPDATE, DEEPLINK_PUSH, SCHOOL_LOCKED } = navigatorScreens;

const readSituation = (store: AppStore): Situation => ({
  isSchoolLocked: store.selectSharedIsSchoolLocked(),
  isProfileBuildPending: store.selectSharedIsProfileBuildPending(),
  isSegmentSelectionPending: store.selectSegmentSelectionPending(),
  userLoginStatus: store.selectUserLoginStatus(),
  userSegmentId: store.selectUserSegmentId(),
});

const readSurroundings = (store: AppStore, launchLink: string | null): Surroundings => ({
  plan: getNavigationConfigs(store.selectSharedIsUserLoggedIn()),
  school: getCustomerConfig(),
  launchLink,
  pendingLink: navigationDeepLinkUrl.current,
  now: Date.now(),
});

/** A screen that is in front already stays as it is, with what the learner has typed. */
function open({ routeName, params, opensPendingLink }: StartUpTarget): void {
  if (opensPendingLink) navigationDeepLinkUrl.current = null;
  if (routeName === DEEPLINK_PUSH || routeName !== getCurrentRouteName()) replace(routeName, params);
}

/** A link waits while something else has to be seen first. Only a locked school opens none, also later. */
function openLaunchLink(store: AppStore, url: string): void {
  const first = requiredScreen(readSituation(store), readSurroundings(store, url));
  if (!first) handleOpenURL({ url });
  else if (first.routeName !== SCHOOL_LOCKED) navigationDeepLinkUrl.current = url;
}

const updateIn = ({ fetchStatus: status, appVersionConfig }: AppConfigInitialData) =>
  status === fetchStatus.SUCCESS
    ? checkForUpdate(appVersionConfig)
    : { isAppUpdateAvailable: false, isAppForceUpdateNeeded: false };

/**
 * Sends the learner where they belong: at the start, and whenever their situation changes. What the store holds is
 * read at each step, since the link and the learner's answer take their time.
 */
export async function navigateToInitialScreens(store: AppStore): Promise<void> {
  initDeepLinkListener();
  const link = await takeLaunchLink(store.selectSharedIsUserLoggedIn);
  if (!link) return;
  if (link.url && link.isNew) openLaunchLink(store, link.url);
  const goOn = () => {
    const target = startUpTarget(readSituation(store), readSurroundings(store, link.url));
    if (target) open(target);
  };
  const { isAppUpdateAvailable, isAppForceUpdateNeeded } = updateIn(store.selectAppConfigData());
  if (isAppForceUpdateNeeded) open({ routeName: APP_UPDATE, params: {} });
  else if (isAppUpdateAvailable) showUpdateAlert(goOn);
  else goOn();
}
