import { navigatorScreens as routes } from "@/core/constants";
import type { RegisteredRoute } from "@/navigation";
import { PellumoStartUpScreen } from "../institute/PellumoStartUpScreen";
import DeepLinkAndPush from "../shell/DeepLinkAndPush";
import { ComingPage } from "./ComingPage";
import { lazyPage as lazy, type Page } from "./lazyPage";

export type { Page };

type Room = Record<string, unknown>;

/** Pages of a room whose code comes with the first of them. */
const pagesOf =
  <Pages extends Room>(load: () => Promise<Pages>) =>
  (name: keyof Pages) =>
    lazy(async () => ({ default: (await load())[name] as Page }));

const auth = pagesOf(() => import("./rooms/auth"));
const catalog = pagesOf(() => import("./rooms/catalog"));
const discussions = pagesOf(() => import("./rooms/discussions"));
const player = pagesOf(() => import("./rooms/player"));
const product = pagesOf(() => import("./rooms/product"));
const emailAuth = auth("emailAuth");

/** The page of each route. A page's code is loaded when it is first opened. */
export const customisableNavigations: Partial<Record<RegisteredRoute, Page>> = {
  [routes.SIGNIN]: auth("chooser"),
  [routes.SIGN_IN_AUTH]: emailAuth,
  [routes.SIGN_UP_AUTH]: emailAuth,
  [routes.OTP_CONFIRM]: auth("otpConfirm"),
  [routes.EMAIL_CONFIRM]: auth("emailConfirm"),
  [routes.FORGOT_PASSWORD]: auth("forgotPassword"),
  [routes.RESET_PASSWORD]: auth("resetPassword"),
  [routes.PROFILE_BUILDER]: auth("profileBuilder"),
  [routes.APP_REFRESH_SCREEN]: lazy(() => import("../shell/AppRefreshRequired")),
  // On the way to every other page, and nothing that a learner should wait for.
  [routes.DEEPLINK_PUSH]: DeepLinkAndPush,
  [routes.DEEPLINK_WEB]: lazy(() => import("../shell/DeeplinkWebview")),
  [routes.PELLUMO_STARTUP_SCREEN]: PellumoStartUpScreen,
  [routes.SCHOOL_LOCKED]: lazy(() => import("../shell/SchoolLocked")),
  [routes.HOME]: catalog("home"),
  [routes.STORE]: catalog("store"),
  [routes.CLASSES]: catalog("classes"),
  [routes.TESTS]: catalog("tests"),
  [routes.PRACTISE]: catalog("practise"),
  [routes.IN_APP_NOTIFICATIONS]: lazy(() => import("../shell/notifications/page")),
  [routes.LESSON_PLAYER]: player("coursePlayer"),
  [routes.STANDALONE_PDF_PLAYER]: player("documents"),
  [routes.STANDALONE_STH_PLAYER]: player("packages"),
  [routes.LIVE_WEBINAR]: player("webinar"),
  [routes.SUPER_LIVE]: player("liveRoom"),
  [routes.QR_CODE_COMPONENT]: player("scanner"),
  [routes.QR_PLAYER]: player("scannedContent"),
  [routes.COURSE_REVIEW]: product("courseReviews"),
  [routes.ADD_REVIEW]: product("addReview"),
  [routes.FAQ]: product("faq"),
  [routes.SCHOOL_REVIEW]: product("schoolReviews"),
  [routes.DISCUSSION]: discussions("allDiscussions"),
  [routes.DISCUSSION_DETAILS]: discussions("thread"),
  [routes.NOTES]: discussions("allNotes"),
  [routes.APP_UPDATE]: lazy(() => import("@/account/app-update/page")),
};

export const pageOf = (route: RegisteredRoute): Page => customisableNavigations[route] ?? ComingPage;
