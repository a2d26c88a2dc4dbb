import { navigatorScreens } from "@/core/constants";
import { buildValues } from "@/platform/build";
import { AuthenticationStackScreens, type RegisteredRoute } from "../plan/routes";
import { getQueryParams, type LinkValues, pathIn, withoutFragment } from "./linkText";
import { cutPath, type DeepLinkTarget, extractDeepLinkparams, isPasswordPath } from "./matchPage";

const { COURSE_DETAILS, DEEPLINK_WEB, FAST_CHECKOUT, HOME, LESSON_PLAYER, RESET_PASSWORD, SIGNIN } =
  navigatorScreens;

/** The URL that opens the start page of the multi-institute app. */
const startAddress = buildValues.PELLUMO_DOMAIN && `https://${buildValues.PELLUMO_DOMAIN}/startup`;

const wholeNumber = (value: unknown) => Number.parseInt(String(value || 0), 10);

/**
 * Adds the link's query parameters to the screen that matches its path. Some query parameters open a different screen
 * instead.
 */
export function extractDeepLinkQueryParams(query: LinkValues, match: DeepLinkTarget): DeepLinkTarget {
  const isEmpty = Object.keys(query).length === 0;
  if (isEmpty || (match.screen === LESSON_PLAYER && query.testSeries)) return match;
  const params = { ...match.params, ...query };
  if (query.testSeries) return { screen: LESSON_PLAYER, params };
  // Except at the checkout, a `code` parameter is the referral code of an invitation to sign up.
  if (match.screen !== FAST_CHECKOUT && query.code) return { screen: SIGNIN, params: query };
  // For a web page, `uri` is always the link itself, even if the query contains another `uri`.
  const { uri } = match.params;
  return { screen: match.screen, params: uri ? { ...params, uri } : params };
}

function parsePage(cut: string, link: string, query: string): DeepLinkTarget | null {
  const match = extractDeepLinkparams(cut, link);
  if (!match) return null;
  const { screen, params } = extractDeepLinkQueryParams(getQueryParams(link), match);
  return {
    screen: query.startsWith("testSeries=1") ? COURSE_DETAILS : screen,
    params: {
      ...params,
      sectionId: wholeNumber(params.sectionId),
      lessonId: wholeNumber(params.lessonId),
      feedId: wholeNumber(params.feedId),
      origDeeplinkUri: link,
    },
  };
}

/**
 * Whether a link is a web address or one of the app's own links. Scripts, files and links to other apps may
 * contain a path that looks like one of the school's pages.
 */
function isPageAddress(link: string): boolean {
  // Matches any characters before the colon, because browsers also run "javascript:" if the word contains a line break.
  const scheme = /^([^/?#]*?):/.exec(link)?.[1].trim().toLowerCase();
  return (
    scheme === undefined || ["http", "https", buildValues.APP_PACKAGE_NAME?.toLowerCase()].includes(scheme)
  );
}

/** The screen that a link from outside the app opens. Null if the link opens no screen. */
export function parseDeeplink(link?: string | null): DeepLinkTarget | null {
  if (!link || !isPageAddress(link)) return null;
  const pieces = withoutFragment(link).split("?");
  if (startAddress && pieces.includes(startAddress)) return { screen: HOME, params: {} };
  const path = pathIn(link);
  const query = pieces[1] ?? "";
  const cut = cutPath(path);
  if (cut?.startsWith("learn/fast-checkout/") && query.includes("is_web_payment"))
    return { screen: DEEPLINK_WEB, params: { uri: link } };
  if (isPasswordPath(path)) return { screen: RESET_PASSWORD, params: { uri: link } };
  if (cut) return parsePage(cut, link, query);
  return link.startsWith("http") ? { screen: DEEPLINK_WEB, params: { uri: link } } : null;
}

/** Whether a link opens a screen that visitors can see even if sign-in is mandatory. */
export function checkForAuthStackScreens(link?: string | null): boolean {
  if (!link) {
    console.log("checkForAuthStackScreens ==== No Initial url");
    return false;
  }
  const path = pathIn(link);
  if (isPasswordPath(path)) return true;
  const screen = extractDeepLinkparams(cutPath(path) ?? path, link)?.screen;
  return AuthenticationStackScreens.includes(screen as RegisteredRoute);
}
