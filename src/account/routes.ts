/*
 * Registers the account pages in the global `RouteParams` type, keyed by the route constants.
 * Pages marked `undefined` take no parameters. The import is for types only, so none of this
 * exists at run time.
 */
import type { navigatorScreens as routes } from "@/core/constants";

declare global {
  interface RouteParams {
    [routes.AFFILIATE_DASHBOARD]: undefined;
    [routes.APP_UPDATE]: undefined;
    [routes.BANK_DETAILS]: undefined;
    [routes.DOWNLOAD_LOCATION]: undefined;
    [routes.INVITE]: undefined;
    [routes.INVOICES]: undefined;
    [routes.MODIFY_PASSWORD]: undefined;
    [routes.PAYMENT_HISTORY]: undefined;
    [routes.PRODUCTS_LINKS]: undefined;
    [routes.PROFILE_EDIT]: undefined;
    /** The address of a web page. */
    [routes.SCHOOL_DETAILS]: { link: string };
    [routes.SETTINGS]: undefined;
    [routes.WALLET]: undefined;
  }
}
