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

/** Puts it in the place of the screen in front. One that is open beneath keeps what the learner has typed. */
export function showFirst(first: FirstScreen): void {
  if (isThere(first, getRouteBeneath())) navigateBack();
  else replace(first.routeName, first.params);
}

/**
 * Opens the screen that the learner has to see before `wanted`, or else the link that waits for them. False when
 * neither is due or the screen is open already.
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

/** The back key, where no page has a use for it: one screen back, but never past what comes first. */
export function goBack(): boolean {
  const beneath = getRouteBeneath();
  const first = beneath && entrance().whatComesFirst(beneath);
  if (!first || !isThere(first, getCurrentRouteName())) return navigateBack();
  back.exitApp();
  return true;
}
