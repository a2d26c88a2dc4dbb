import { navigatorScreens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { getQueryParamsValue } from "@/core/utils";
import {
  getExchangeToken,
  getNavigationConfigs,
  navigateFromDashboard,
  navigationDeepLinkUrl,
  navigationState,
  resetNavigationState,
} from "@/navigation";
import { landingOf, type Visitor } from "./landing";
import { noteFollowed, takeLaunchLink } from "./launchLink";
import type { PageProps } from "./page";

type Navigation = PageProps["navigation"];

const INVALID_LINK_STAY = 2000;

const isSignedIn = (store: AppStore) => store.selectSharedIsUserLoggedIn();
const openStart = (store: AppStore) => resetNavigationState({ isUserLoggedIn: isSignedIn(store) });

const visitorOf = (store: AppStore): Visitor => ({
  isUserLoggedIn: isSignedIn(store),
  isGated: getNavigationConfigs(isSignedIn(store)).isUserLoggedInWithMandatory,
  learner: {
    userEmail: store.selectSharedUserEmail(),
    mobileNumber: store.selectSharedUserMobileNum(),
    userName: store.selectSharedUserName(),
    profilePic: store.selectSharedUserProfilePhoto(),
    authToken: store.selectSharedAuthToken(),
    userId: store.selectSharedUserId(),
    segmentId: store.selectSegmentId(),
  },
});

/** The page that offers the app to a learner hands their sign-in over in its link. */
function signInWith(link: string, store: AppStore): void {
  const token = getQueryParamsValue("is_download_app_page", link) && getExchangeToken(link);
  if (!token || isSignedIn(store)) return;
  void store.doSigninUser("", "", "", "", "", "", "", "", "", "", token);
}

/** Opens what a link leads to. False when it leads nowhere. */
function open(link: string, store: AppStore, navigation: Navigation): boolean {
  noteFollowed(link);
  signInWith(link, store);
  const visitor = visitorOf(store);
  // Opened now, it must not open again later. Where sign-in comes first it goes on waiting.
  if (navigationDeepLinkUrl.current === link && !visitor.isGated) navigationDeepLinkUrl.current = null;
  const landing = landingOf(link, visitor, Date.now());
  if (landing?.isInPlace) navigation.replace(landing.routeName, landing.params);
  else if (landing) navigateFromDashboard({ ...landing, isUserLoggedIn: visitor.isUserLoggedIn });
  return landing !== null;
}

/** Leaves the landing screen for where its link leads. Returns the way to give up. */
export function followLink(given: unknown, store: AppStore, navigation: Navigation): () => void {
  let progress: number = navigationState.NAVIGATING;
  let wait: ReturnType<typeof setTimeout> | undefined;
  const follow = (link: string | null) => {
    if (progress !== navigationState.NAVIGATING) return;
    if (!link?.trim()) openStart(store);
    else if (!open(link, store, navigation)) wait = setTimeout(() => openStart(store), INVALID_LINK_STAY);
  };

  // No link leads past the lock.
  if (store.selectSharedIsSchoolLocked())
    navigation.popTo(navigatorScreens.SCHOOL_LOCKED, { navigationId: Date.now() });
  else if (typeof given === "string" && given.trim()) follow(given);
  else void takeLaunchLink().then(follow);
  return () => {
    progress = navigationState.COMPLETED;
    clearTimeout(wait);
  };
}
