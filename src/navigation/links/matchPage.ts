import { getCustomerConfig } from "@/core/config";
import { deviceType, navigatorScreens, OS, paymentType } from "@/core/constants";
import { isRegisteredRoute } from "../plan/routes";
import { matchURI } from "./matchURI";
import { fixedPaths, pathPatterns, webOnlyPatterns } from "./patterns";
import { webRouteScreens } from "./webRoutes";

const { COURSE_DETAILS, DEEPLINK_WEB, FAST_CHECKOUT } = navigatorScreens;

/** Where a link leads: a route and what its screen reads. */
export interface DeepLinkTarget {
  screen: string;
  params: Record<string, unknown>;
}

/** The part of a path that names a page of the classroom or confirms an e-mail address. */
export function cutPath(path: string): string | undefined {
  const learn = path.indexOf("/learn");
  const start = learn >= 0 ? learn : path.lastIndexOf("/confirmations/");
  return start >= 0 ? path.slice(start + 1) : undefined;
}

export const isPasswordPath = (path: string): boolean =>
  path.includes("/learn") ? /\/learn\/(account\/)?reset-password/.test(path) : path.includes("/passwords");

export const isUrlNeedToNavigateToWebView = (cut: string): boolean =>
  webOnlyPatterns.some((pattern) => matchURI(pattern, cut));

/** Pages whose path holds no values. */
const screensByPath = new Map(
  Object.entries(webRouteScreens)
    .filter(([pattern]) => !pattern.includes("["))
    .map(([pattern, screen]) => [pattern.slice(1).toLowerCase(), screen]),
);

function fixedScreen(cut: string): string | undefined {
  const own = fixedPaths.find(([pattern]) => matchURI(pattern, cut));
  if (own) return own[1];
  const page = screensByPath.get(cut.replace(/\/$/, "").toLowerCase());
  // The classroom has pages that the app has not.
  return page && (isRegisteredRoute(page) ? page : DEEPLINK_WEB);
}

/** The phone's store sells from the course's own page. */
const sellsInStore = () =>
  OS === deviceType.DEVICE_IOS || Number(getCustomerConfig().PAYMENT_TYPE) === paymentType.IN_APP_PAYMENT;

/** What a cut path alone leads to. */
export function extractDeepLinkparams(cut: string, link: string): DeepLinkTarget | undefined {
  const fixed = isUrlNeedToNavigateToWebView(cut) ? DEEPLINK_WEB : fixedScreen(cut);
  if (fixed) return { screen: fixed, params: fixed === DEEPLINK_WEB ? { uri: link } : {} };
  for (const [pattern, screen] of pathPatterns) {
    const params = matchURI(pattern, cut);
    if (params)
      return { screen: screen === FAST_CHECKOUT && sellsInStore() ? COURSE_DETAILS : screen, params };
  }
  return undefined;
}
