import { type ComponentType, lazy } from "react";
import { navigatorScreens } from "@/core/constants";
import type { RegisteredRoute } from "@/navigation";
import { ComingPage } from "./ComingPage";

// biome-ignore lint/suspicious/noExplicitAny: the navigator hands every page its own route
export type Page = ComponentType<any>;

const { APP_REFRESH_SCREEN, APP_UPDATE, DEEPLINK_PUSH, DEEPLINK_WEB, SCHOOL_LOCKED } = navigatorScreens;

/** The page of each route. A page's code is loaded when it is first opened. */
export const customisableNavigations: Partial<Record<RegisteredRoute, Page>> = {
  [APP_REFRESH_SCREEN]: lazy(() => import("../shell/AppRefreshRequired")),
  [APP_UPDATE]: lazy(() => import("@/account/app-update/page")),
  [DEEPLINK_PUSH]: lazy(() => import("../shell/DeepLinkAndPush")),
  [DEEPLINK_WEB]: lazy(() => import("../shell/DeeplinkWebview")),
  [SCHOOL_LOCKED]: lazy(() => import("../shell/SchoolLocked")),
  [SIGNIN]: lazy(() => import("@/auth/chooser/page")),
  [SIGN_IN_AUTH]: emailAuth,
  [SIGN_UP_AUTH]: emailAuth,
};

export const pageOf = (route: RegisteredRoute): Page => customisableNavigations[route] ?? ComingPage;
