/*
 * Connects the account routes with their pages. `RouteParams` tells the type checker which
 * parameters each route takes, and `pages` maps the same routes to functions that return the page.
 * A new route needs an entry in both.
 */
import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "@/navigation";
import {
  AffiliateDashboard as affiliateDashboard,
  BankDetails as bankDetails,
  PaymentHistory as paymentHistory,
  ProductLinks as productLinks,
} from "./affiliate/page";
import appUpdate from "./app-update/page";
import downloadLocation from "./download-location/page";
import invite from "./invite/page";
import invoices from "./invoices/page";
import modifyPassword from "./modify-password/page";
import profileEdit from "./profile-edit/page";
import schoolDetails from "./school-details/page";
import settings from "./settings/page";
import wallet from "./wallet/page";

/**
 * Interfaces of the same name merge, so this adds the account routes to the global `RouteParams`
 * instead of replacing what is declared elsewhere.
 */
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
    /**
     * The only route here with parameters of its own: `link` is required.
     */
    [routes.SCHOOL_DETAILS]: { link: string };
    [routes.SETTINGS]: undefined;
    [routes.WALLET]: undefined;
  }
}

/**
 * `satisfies` checks the map against `Pages` but keeps its exact keys in the type, which an
 * annotation would widen to those of `Pages`.
 */
export const pages = {
  [routes.WALLET]: () => wallet,
  [routes.SETTINGS]: () => settings,
  [routes.PROFILE_EDIT]: () => profileEdit,
  [routes.MODIFY_PASSWORD]: () => modifyPassword,
  [routes.INVOICES]: () => invoices,
  [routes.INVITE]: () => invite,
  [routes.DOWNLOAD_LOCATION]: () => downloadLocation,
  [routes.SCHOOL_DETAILS]: () => schoolDetails,
  [routes.AFFILIATE_DASHBOARD]: () => affiliateDashboard,
  [routes.BANK_DETAILS]: () => bankDetails,
  [routes.PRODUCTS_LINKS]: () => productLinks,
  [routes.PAYMENT_HISTORY]: () => paymentHistory,
  [routes.APP_UPDATE]: () => appUpdate,
} satisfies Pages;
