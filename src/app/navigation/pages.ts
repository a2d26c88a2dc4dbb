import { navigatorScreens as routes } from "@/core/constants";
import type { RegisteredRoute } from "@/navigation";
import { PellumoStartUpScreen } from "../institute/PellumoStartUpScreen";
import DeepLinkAndPush from "../shell/DeepLinkAndPush";
import { ComingPage } from "./ComingPage";
import { lazyPage as lazy, type Page } from "./lazyPage";

export type { Page };

const emailAuth = lazy(() => import("@/auth/email-auth/page"));

/** The page of each route. A page's code is loaded when it is first opened. */
export const customisableNavigations: Partial<Record<RegisteredRoute, Page>> = {
  [routes.SIGNIN]: lazy(() => import("@/auth/chooser/page")),
  [routes.SIGN_IN_AUTH]: emailAuth,
  [routes.SIGN_UP_AUTH]: emailAuth,
  [routes.OTP_CONFIRM]: lazy(() => import("@/auth/otp-confirm/page")),
  [routes.EMAIL_CONFIRM]: lazy(() => import("@/auth/email-confirm/page")),
  [routes.FORGOT_PASSWORD]: lazy(() => import("@/auth/passwords/forgot/page")),
  [routes.RESET_PASSWORD]: lazy(() => import("@/auth/passwords/reset/page")),
  [routes.PROFILE_BUILDER]: lazy(() => import("@/auth/profile-builder/page")),
  [routes.APP_REFRESH_SCREEN]: lazy(() => import("../shell/AppRefreshRequired")),
  // On the way to every other page, and nothing that a learner should wait for.
  [routes.DEEPLINK_PUSH]: DeepLinkAndPush,
  [routes.DEEPLINK_WEB]: lazy(() => import("../shell/DeeplinkWebview")),
  [routes.PELLUMO_STARTUP_SCREEN]: PellumoStartUpScreen,
  [routes.SCHOOL_LOCKED]: lazy(() => import("../shell/SchoolLocked")),
  [routes.HOME]: lazy(() => import("@/catalog/home/page")),
  [routes.STORE]: lazy(() => import("@/catalog/store/page")),
  [routes.CLASSES]: lazy(() => import("@/catalog/classes/page")),
  [routes.TESTS]: lazy(() => import("@/catalog/tests/page")),
  [routes.PRACTISE]: lazy(() => import("@/catalog/practise/page")),
  [routes.IN_APP_NOTIFICATIONS]: lazy(() => import("../shell/notifications/page")),
  [routes.LESSON_PLAYER]: lazy(() => import("@/player/course-player/page")),
  [routes.STANDALONE_PDF_PLAYER]: lazy(() => import("@/player/media/pdf/page")),
  [routes.STANDALONE_STH_PLAYER]: lazy(() => import("@/player/media/packages/page")),
  [routes.LIVE_WEBINAR]: lazy(() => import("@/player/media/live/webinar/page")),
  [routes.SUPER_LIVE]: lazy(() => import("@/player/media/live/room/page")),
  [routes.APP_UPDATE]: lazy(() => import("@/account/app-update/page")),
};

export const pageOf = (route: RegisteredRoute): Page => customisableNavigations[route] ?? ComingPage;
