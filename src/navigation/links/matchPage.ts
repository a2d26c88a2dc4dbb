import { getCustomerConfig } from "@/core/config";
import { deviceType, navigatorScreens, OS, paymentType } from "@/core/constants";
import type { LinkParams } from "../plan/params";
import { getQueryParams } from "./linkText";
import { matchURI } from "./matchURI";
import { type LinkedScreen, linkedPages } from "./webPages";

const { COURSE_DETAILS, DEEPLINK_WEB, FAST_CHECKOUT } = navigatorScreens;

export interface DeepLinkTarget {
  screen: LinkedScreen;
  params: LinkParams;
}

/**
 * Removes everything before "learn" or "confirmations": "/school/learn/home" becomes "learn/home".
 * "confirmations" only counts if a token follows. Returns undefined for other paths.
 */
export function cutPath(path: string): string | undefined {
  const segments = path.split("/");
  const learn = segments.indexOf("learn");
  const start = learn >= 0 ? learn : segments.lastIndexOf("confirmations", -2);
  return start >= 0 ? segments.slice(start).join("/") : undefined;
}

export const isPasswordPath = (path: string): boolean => {
  const cut = cutPath(path);
  return cut?.startsWith("learn")
    ? /^learn\/(account\/)?reset-password(\/|$)/.test(cut)
    : path.split("/").includes("passwords");
};

/** Whether products are sold through the phone's app store. Links to the checkout then open the course's page. */
const sellsInStore = () =>
  OS === deviceType.DEVICE_IOS || Number(getCustomerConfig().PAYMENT_TYPE) === paymentType.IN_APP_PAYMENT;

/**
 * The screen for a path. If the link contains none of the parameters that this screen needs, the alternative screen
 * (`otherwise`) is returned.
 */
export function extractDeepLinkparams(cut: string, link: string): DeepLinkTarget | undefined {
  for (const { pattern, screen: own, needs = [], otherwise } of linkedPages) {
    const params = matchURI(pattern, `/${cut}`);
    if (!params) continue;
    const query = getQueryParams(link);
    const screen = otherwise && !needs.some((name) => query[name]) ? otherwise : own;
    if (screen === DEEPLINK_WEB) return { screen, params: { uri: link } };
    return { screen: screen === FAST_CHECKOUT && sellsInStore() ? COURSE_DETAILS : screen, params };
  }
  return undefined;
}
