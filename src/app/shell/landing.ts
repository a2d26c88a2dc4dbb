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
  /** Signed out where sign-in is mandatory: the screen for web pages is not there then. */
  isGated: boolean;
  learner: PageLearner;
}

export interface Landing {
  routeName: LinkedRoute | typeof DASHBOARD;
  params: LinkParams;
  /** The screen takes the landing screen's place; all others open over the dashboard. */
  isInPlace: boolean;
}

/** A page of the school's own site opens signed in. */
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

/** A confirmation is fetched from where it leads, so a stranger's link is a web page like any other. */
function targetOf(link: string): DeepLinkTarget | null {
  const target = parseDeeplink(link);
  if (target?.screen !== EMAIL_CONFIRM || isOwnLink(link)) return target;
  return link.startsWith("http") ? { screen: DEEPLINK_WEB, params: { uri: link } } : null;
}

/** Anybody can write a link, so it brings only those into a part of the school who have not signed in yet. */
function paramsFor({ screen, params }: DeepLinkTarget, { isUserLoggedIn }: Visitor): LinkParams {
  if (!isUserLoggedIn || !isSignInScreen(screen)) return params;
  const { segmentId, segment, segmentPath, path, ...others } = params;
  return others;
}

/** The screen on which a link ends, or nothing when it leads nowhere. */
export function landingOf(link: string, visitor: Visitor, now: number): Landing | null {
  const target = targetOf(link);
  if (!target) return null;
  const params: LinkParams = { ...paramsFor(target, visitor), navigationId: now };
  const over = (routeName: LinkedRoute, own = params): Landing => ({
    routeName,
    params: own,
    isInPlace: false,
  });
  // Which screen opens in it is not for a link to say.
  const dashboard: Landing = { routeName: DASHBOARD, params: { navigationId: now }, isInPlace: false };
  switch (target.screen) {
    case DEEPLINK_WEB: {
      const uri = withLearner(String(params.uri), visitor.learner);
      return { ...over(DEEPLINK_WEB, { ...params, uri }), isInPlace: !visitor.isGated };
    }
    case SIGNIN:
      return visitor.isUserLoggedIn ? over(SIGNIN) : { ...over(SIGN_UP_AUTH), isInPlace: true };
    case OTP_CONFIRM:
      // A signed-in learner has nothing left to confirm.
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
