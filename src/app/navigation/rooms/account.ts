/*
 * Maps each account route to a function that returns its page. An imported page is therefore read
 * only when the function of its route is called, and not while this object is built.
 */
import {
  AffiliateDashboard as affiliateDashboard,
  BankDetails as bankDetails,
  PaymentHistory as paymentHistory,
  ProductLinks as productLinks,
} from "@/account/affiliate/page";
import downloadLocation from "@/account/download-location/page";
import invite from "@/account/invite/page";
import invoices from "@/account/invoices/page";
import modifyPassword from "@/account/modify-password/page";
import profileEdit from "@/account/profile-edit/page";
import schoolDetails from "@/account/school-details/page";
import settings from "@/account/settings/page";
import wallet from "@/account/wallet/page";
import { navigatorScreens as routes } from "@/core/constants";
import type { Pages } from "../pageProps";

/**
 * `satisfies` checks the entries against `Pages` but keeps the object's own type, so the type
 * still lists exactly the routes that have a page here.
 */
export const account = {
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
} satisfies Pages;
