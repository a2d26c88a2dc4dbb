import type { navigatorScreens as routes } from "@/core/constants";

declare global {
  interface RouteParams {
    [routes.APP_REFRESH_SCREEN]: undefined;
    /** The link that is to be followed; else the one that started the app. */
    [routes.DEEPLINK_PUSH]: { navigateUrl?: string };
    [routes.DEEPLINK_WEB]: { uri?: string };
    [routes.IN_APP_NOTIFICATIONS]: undefined;
    [routes.PELLUMO_STARTUP_SCREEN]: undefined;
    [routes.SCHOOL_LOCKED]: undefined;
  }
}
