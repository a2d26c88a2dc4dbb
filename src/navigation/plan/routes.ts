import { type RouteName, navigatorScreens as routes } from "@/core/constants";

/**
 * All routes that have a page. The stack registers its screens in this order. If sign-in is mandatory, the
 * app starts with the first route that visitors can open.
 */
export const registeredRoutes = [
  routes.STORE,
  routes.HOME,
  routes.NEWSFEED,
  routes.PRACTISE,
  routes.TESTS,
  routes.CLASSES,
  routes.VIEW_ALL_CATEGORIES,
  routes.CATGORY_FILTERED_PRODUCTS,
  routes.VIEW_ALL_ALERTS,
  routes.SIGNIN,
  routes.SIGN_IN_AUTH,
  routes.SIGN_UP_AUTH,
  routes.FORGOT_PASSWORD,
  routes.OTP_CONFIRM,
  routes.EMAIL_CONFIRM,
  routes.PROFILE_BUILDER,
  routes.RESET_PASSWORD,
  routes.SEGMENT,
  routes.SUPPORT_TICKETS,
  routes.SUPPORT_TICKET,
  routes.TROUBLESHOOT,
  routes.SETTINGS,
  routes.PROFILE_EDIT,
  routes.INVOICES,
  routes.MODIFY_PASSWORD,
  routes.DOWNLOAD_LOCATION,
  routes.WALLET,
  routes.QR_CODE_COMPONENT,
  routes.QR_PLAYER,
  routes.TEST_SOLUTION_PLAYER,
  routes.STANDALONE_PDF_PLAYER,
  routes.TEST_PLAYER,
  routes.ANSWER_EXPLANATION,
  routes.TEST_RESULT,
  routes.TEST_ANALYTICS,
  routes.SUPPLEMENTS_PLAYER,
  routes.SCHOOL_DETAILS,
  routes.CHECKOUT,
  routes.FAST_CHECKOUT,
  routes.PAYMENT_WEBVIEW,
  routes.SUBSCRIPTIONS,
  routes.SUBSCRIPTION_PLANS,
  routes.NEWSFEED_POSTS,
  routes.NEWSFEED_WIDGET_DASHBOARD,
  routes.NEWSFEED_POST_DETAILS,
  routes.NEWSFEED_ANSWER_EXPLANATION,
  routes.COURSE_DETAILS_SECTIONS,
  routes.COURSE_DETAILS_LESSONS,
  routes.NEWSFEED_BOOKMARKS,
  routes.NEWSFEED_LIKES,
  routes.VIDEO_VIEW_ALL,
  routes.COURSE_DETAILS,
  routes.LESSON_PLAYER,
  routes.NEWSFEED_EMBED_PLAYER,
  routes.LEGACY_PRODUCTS,
  routes.VIEW_ALL,
  routes.CATEGORIES,
  routes.INVITE,
  routes.STANDALONE_STH_PLAYER,
  routes.DISCUSSION,
  routes.DISCUSSION_DETAILS,
  routes.FAQ,
  routes.COURSE_REVIEW,
  routes.SCHOOL_REVIEW,
  routes.ADD_REVIEW,
  routes.ATTACHMENTS,
  routes.ATTACHMENTS_DOWNLOADS,
  routes.CERTIFICATES,
  routes.NOTES,
  routes.ADDRESS_FORM,
  routes.INSTITUTE_PAGE,
  routes.GLOBAL_SEARCH,
  routes.COMMUNITIES,
  routes.COMMUNITY_DASHBOARD,
  routes.COMMUNITY_POST_DETAILS,
  routes.COMMUNITY_MEMBERS,
  routes.COMMUNITY_LIKES,
  routes.COMMUNITY_BOOKMARKS,
  routes.APP_REFRESH_SCREEN,
  routes.DEEPLINK_PUSH,
  routes.DEEPLINK_WEB,
  routes.SCHOOL_LOCKED,
  routes.APP_UPDATE,
  routes.IN_APP_NOTIFICATIONS,
  routes.SYSTEM_CONFIGURATION_CHECK,
  routes.AFFILIATE_DASHBOARD,
  routes.BANK_DETAILS,
  routes.PRODUCTS_LINKS,
  routes.PAYMENT_HISTORY,
  routes.PELLUMO_STARTUP_SCREEN,
  routes.BATCH_DASHBOARD,
  routes.LIVE_WEBINAR,
  routes.SUPER_LIVE,
] as const satisfies readonly (keyof RouteParams)[];

export type RegisteredRoute = (typeof registeredRoutes)[number];

/** The name of a screen of the app or of the school's website. "" means that no page is open. */
export type ScreenName = RouteName | "";

/** All routes that can be opened: every page, and the dashboard that contains some of them. */
export type Route = RegisteredRoute | typeof routes.DASHBOARD;

const registered = new Set<string>(registeredRoutes);
export const isRegisteredRoute = (name: unknown): name is RegisteredRoute => registered.has(name as string);

export const isRoute = (name: unknown): name is Route => name === routes.DASHBOARD || isRegisteredRoute(name);

/** The screens that visitors can open if sign-in is mandatory. */
export const AuthenticationStackScreens: readonly RegisteredRoute[] = [
  routes.SIGNIN,
  routes.SIGN_IN_AUTH,
  routes.SIGN_UP_AUTH,
  routes.FORGOT_PASSWORD,
  routes.OTP_CONFIRM,
  routes.EMAIL_CONFIRM,
  routes.PROFILE_BUILDER,
  routes.RESET_PASSWORD,
  routes.SEGMENT,
  routes.APP_REFRESH_SCREEN,
  routes.DEEPLINK_PUSH,
];

export interface ScreenOptions {
  headerShown?: boolean;
  animation?: "none";
}

const still: ScreenOptions = { headerShown: false, animation: "none" };

/** Screens that open without an animation. All others use the stack's default options. */
export const navScreenConfig: Partial<Record<RegisteredRoute, ScreenOptions>> = {
  [routes.COURSE_DETAILS_SECTIONS]: still,
  [routes.NEWSFEED_EMBED_PLAYER]: still,
  [routes.NEWSFEED_ANSWER_EXPLANATION]: still,
  [routes.SEGMENT]: still,
};

export const getScreenOptions = (name: string): ScreenOptions =>
  navScreenConfig[name as RegisteredRoute] ?? {};
