import { navigatorScreens } from "@/core/constants";
import { isSchoolPage, type PageLearner, setExtraParamsForNativeWebView } from "@/core/webview";
import { placeHolderCourseId } from "@/courses";
import {
  type DeepLinkTarget,
  isOwnLink,
  isSignInScreen,
  type LinkedRoute,
  type LinkParams,
  parseDeeplink,
} from "@/navigation";

const {
  COURSE_DETAILS,
  DASHBOARD,
  DEEPLINK_WEB,
  EMAIL_CONFIRM,
  LESSON_PLAYER,
  NEWSFEED_DETAILS,
  NEWSFEED_POST_DETAILS,
  OTP_CONFIRM,
  SIGN_UP_AUTH,
  SIGNIN,
} = navigatorScreens;

export interface Visitor {
  isUserLoggedIn: boolean;
  /** True if sign-in is mandatory and nobody is signed in. In this case, the navigator has no screen for web pages. */
  isGated: boolean;
  learner: PageLearner;
}

export interface Landing {
  routeName: LinkedRoute | typeof DASHBOARD;
  params: LinkParams;
  /**
   * True if the target replaces `DeepLinkAndPush`, the screen that resolves links. All other targets open above the
   * dashboard.
   */
  isInPlace: boolean;
}

/** Adds the learner's session to the URL of a page on the school's own site, so that the page opens signed in. */
export function withLearner(address: string, learner: PageLearner): string {
  if (!isSchoolPage(address)) return address;
  const [page, ...place] = address.split("#");
  const { userEmail, mobileNumber, userName, profilePic, authToken, userId, segmentId } = learner;
  const extended = setExtraParamsForNativeWebView(
    page.includes("?") ? page : `${page}?`,
    userEmail,
    mobileNumber,
    userName,
    profilePic,
    authToken,
    userId,
    segmentId,
    "",
  );
  return [extended, ...place].join("#");
}

/**
 * The screen for confirming an e-mail address sends a request to the host in the link, so only links to the school's
 * own hosts may open it. Any other confirmation link opens as a web page.
 */
function targetOf(link: string): DeepLinkTarget | null {
  const target = parseDeeplink(link);
  if (target?.screen !== EMAIL_CONFIRM || isOwnLink(link)) return target;
  return link.startsWith("http") ? { screen: DEEPLINK_WEB, params: { uri: link } } : null;
}

/**
 * If the learner is signed in, removes the segment (such as an exam or a year) from a link to a sign-in
 * screen. Otherwise anybody could move learners to another segment by sending them such a link.
 */
function paramsFor({ screen, params }: DeepLinkTarget, { isUserLoggedIn }: Visitor): LinkParams {
  if (!isUserLoggedIn || !isSignInScreen(screen)) return params;
  const { segmentId, segment, segmentPath, path, ...others } = params;
  return others;
}

/** Returns the screen that a link opens, or null if the link has no valid target. */
export function landingOf(link: string, visitor: Visitor, now: number): Landing | null {
  const target = targetOf(link);
  if (!target) return null;
  const params: LinkParams = { ...paramsFor(target, visitor), navigationId: now };
  const over = (routeName: LinkedRoute, own = params): Landing => ({
    routeName,
    params: own,
    isInPlace: false,
  });
  // A link can't choose which screen of the dashboard is opened.
  const dashboard: Landing = { routeName: DASHBOARD, params: { navigationId: now }, isInPlace: false };
  switch (target.screen) {
    case DEEPLINK_WEB: {
      const uri = withLearner(String(params.uri), visitor.learner);
      return { ...over(DEEPLINK_WEB, { ...params, uri }), isInPlace: !visitor.isGated };
    }
    case SIGNIN:
      return visitor.isUserLoggedIn ? over(SIGNIN) : { ...over(SIGN_UP_AUTH), isInPlace: true };
    case OTP_CONFIRM:
      // A signed-in learner has nothing to confirm.
      return visitor.isUserLoggedIn ? dashboard : over(OTP_CONFIRM);
    case DASHBOARD:
      return dashboard;
    case NEWSFEED_DETAILS:
      return over(NEWSFEED_POST_DETAILS);
    case COURSE_DETAILS:
    case LESSON_PLAYER:
      return over(target.screen, { ...params, courseId: params.courseId || placeHolderCourseId });
    default:
      return over(target.screen);
  }
}
