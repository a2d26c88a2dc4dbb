/*
 * Maps the routes for app-wide states, notifications and web links to functions that return their
 * pages.
 */
import appUpdate from "@/account/app-update/page";
import { navigatorScreens as routes } from "@/core/constants";
import refreshRequired from "../../shell/AppRefreshRequired";
import webLink from "../../shell/DeeplinkWebview";
import notifications from "../../shell/notifications/page";
import schoolLocked from "../../shell/SchoolLocked";
import type { Pages } from "../pageProps";

export const shell = {
  [routes.APP_REFRESH_SCREEN]: () => refreshRequired,
  [routes.DEEPLINK_WEB]: () => webLink,
  [routes.SCHOOL_LOCKED]: () => schoolLocked,
  [routes.IN_APP_NOTIFICATIONS]: () => notifications,
  // This page belongs to the account feature, although its route is listed with those of the
  // shell.
  [routes.APP_UPDATE]: () => appUpdate,
} satisfies Pages;
