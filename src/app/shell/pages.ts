/*
 * Maps routes to functions that return their page components, and adds the parameters of these and
 * other routes to the global `RouteParams`.
 */
import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "@/navigation";
import refreshRequired from "./AppRefreshRequired";
import webLink from "./DeeplinkWebview";
import notifications from "./notifications/page";
import schoolLocked from "./SchoolLocked";

declare global {
  interface RouteParams {
    [routes.APP_REFRESH_SCREEN]: undefined;
    /** The link to open. If it is missing, the link that started the app is opened. */
    [routes.DEEPLINK_PUSH]: { navigateUrl?: string };
    [routes.DEEPLINK_WEB]: { uri?: string };
    [routes.IN_APP_NOTIFICATIONS]: undefined;
    [routes.PELLUMO_STARTUP_SCREEN]: undefined;
    [routes.SCHOOL_LOCKED]: undefined;
  }
}

/**
 * `satisfies` checks the map against `Pages` but keeps its exact keys in the type. `DEEPLINK_PUSH`
 * and `PELLUMO_STARTUP_SCREEN` have parameters above but no page here.
 */
export const pages = {
  [routes.APP_REFRESH_SCREEN]: () => refreshRequired,
  [routes.DEEPLINK_WEB]: () => webLink,
  [routes.SCHOOL_LOCKED]: () => schoolLocked,
  [routes.IN_APP_NOTIFICATIONS]: () => notifications,
} satisfies Pages;
