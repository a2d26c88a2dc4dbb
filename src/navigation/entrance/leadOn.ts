import { navigatorScreens } from "@/core/constants";
import { back } from "@/platform/back";
import { parseDeeplink } from "../links/parseDeeplink";
import type { ScreenName } from "../plan/routes";
import { getCurrentRouteName, getRouteBeneath, navigateBack, replace } from "../service";
import { entrance } from "./entrance";
import { type FirstScreen, isSignInScreen } from "./screenBefore";

const { DEEPLINK_PUSH, SIGNIN } = navigatorScreens;

const isThere = ({ routeName }: FirstScreen, place = "") =>
  routeName === place || (routeName === SIGNIN && isSignInScreen(place));

/**
 * Replaces the current screen with the given one. If the given screen is already open below the current one, goes
 * back to it instead, so that the text that the learner has typed there is kept.
 */
export function showFirst(first: FirstScreen): void {
  if (isThere(first, getRouteBeneath())) navigateBack();
  else replace(first.routeName, first.params);
}

/**
 * Opens the screen that the learner has to see before `wanted`, such as the sign-in. If there is none, opens
 * the link that had to wait for such a screen. Returns false if nothing was opened.
 */
export function leadOn(wanted: ScreenName): boolean {
  const { getWaitingLink, takeLink, whatComesFirst } = entrance();
  const link = getWaitingLink();
  const first = whatComesFirst((link && parseDeeplink(link)?.screen) || wanted);
  if (first) {
    const isNews = !isThere(first, getCurrentRouteName());
    if (isNews) showFirst(first);
    return isNews;
  }
  if (!link) return false;
  takeLink();
  replace(DEEPLINK_PUSH, { navigateUrl: link });
  return true;
}

/**
 * The default action of the hardware back key: goes back one screen. If the screen below can't be shown until the
 * learner has completed the current one, for example a mandatory sign-in, closes the app instead.
 */
export function goBack(): boolean {
  const beneath = getRouteBeneath();
  const first = beneath && entrance().whatComesFirst(beneath);
  if (!first || !isThere(first, getCurrentRouteName())) return navigateBack();
  back.exitApp();
  return true;
}
