import { signIn } from "@/auth";
import { navigatorScreens } from "@/core/constants";
import type { AppStore } from "@/core/store";
import { getQueryParamsValue } from "@/core/utils";
import {
  entrance,
  getCurrentRouteName,
  getExchangeToken,
  getNavigationConfigs,
  getRouteBeneath,
  leadOn,
  navigateFromDashboard,
  navigationState,
  type PageProps,
  resetNavigationState,
  showFirst,
} from "@/navigation";
import { landingOf, type Visitor } from "./landing";

type Navigation = PageProps<"deeplinkPush">["navigation"];

const INVALID_LINK_STAY = 2000;

const isSignedIn = (store: AppStore) => store.selectSharedIsUserLoggedIn();

/** Opens the app's first screen, or a screen that has to come before it, such as a mandatory update. */
function openStart(store: AppStore): void {
  resetNavigationState({ isUserLoggedIn: isSignedIn(store) });
  leadOn(getCurrentRouteName());
}

const visitorOf = (store: AppStore): Visitor => ({
  isUserLoggedIn: isSignedIn(store),
  isGated: getNavigationConfigs(isSignedIn(store)).isUserLoggedInWithMandatory,
  learner: store.selectSignedInLearner(),
});

/**
 * Signs the learner in if the link contains an exchange token. The web page that offers the app for download adds this
 * token to its link.
 */
function signInWith(link: string, store: AppStore): void {
  const token = getQueryParamsValue("is_download_app_page", link) && getExchangeToken(link);
  if (!token || isSignedIn(store)) return;
  void signIn(store.doSigninUser, { exchangeToken: token });
}

/**
 * Opens the target of a link, or a screen that the learner has to see first, such as a mandatory update.
 * Returns false if the link has no valid target.
 */
function open(link: string, store: AppStore, navigation: Navigation): boolean {
  const { keepLink, noteFollowed, restart, whatComesFirst } = entrance();
  // If the app has asked the learner to close and reopen it, following a link counts as reopening: the app restarts and
  // then opens the link.
  if (getRouteBeneath() === navigatorScreens.APP_REFRESH_SCREEN) {
    keepLink(link);
    void restart();
    return true;
  }
  noteFollowed(link);
  signInWith(link, store);
  const visitor = visitorOf(store);
  const landing = landingOf(link, visitor, Date.now());
  const first = landing && whatComesFirst(landing.routeName);
  keepLink(first ? link : null);
  if (first) showFirst(first);
  // All web pages share one screen, so a further link replaces the page that is open.
  else if (landing?.isInPlace) navigation.popTo<string>(landing.routeName, landing.params);
  else if (landing) navigateFromDashboard({ ...landing, isUserLoggedIn: visitor.isUserLoggedIn });
  return landing !== null;
}

/**
 * Opens the target of the given link. If no link is given, opens the link that has started the app. Returns a function
 * that cancels a pending navigation.
 */
export function followLink(given: unknown, store: AppStore, navigation: Navigation): () => void {
  let progress: number = navigationState.NAVIGATING;
  let wait: ReturnType<typeof setTimeout> | undefined;
  const follow = (link: string | null) => {
    if (progress !== navigationState.NAVIGATING) return;
    if (!link?.trim()) openStart(store);
    else if (!open(link, store, navigation)) wait = setTimeout(() => openStart(store), INVALID_LINK_STAY);
  };

  if (typeof given === "string" && given.trim()) follow(given);
  else void entrance().takeLaunchLink().then(follow);
  return () => {
    progress = navigationState.COMPLETED;
    clearTimeout(wait);
  };
}
