/*
 * Maps each registered route to the steps that bring up its screen, or to a text that says why
 * there are none. `pictures.ts` loops over the entries and skips the texts. For a Way it first
 * applies the scene, the refused requests and the build settings, then signs in, and then follows
 * the link, searches, presses and scans, in that order. One test repeats the steps from the link
 * onwards for three window sizes, so they must still work after an earlier pass has already gone
 * through them.
 */
import { navigatorScreens as routes } from "../../src/core/constants/navigatorScreens";
import type { RegisteredRoute } from "../../src/navigation/plan/routes";

/** How to reach a screen: a link, and the controls to press afterwards. */
export interface Way {
  /** Path after "learn/" on the school's site. Without it, the app starts normally. */
  path?: string;
  /** Text to search for before anything is pressed. */
  search?: string;
  /**
   * Names of tabs, buttons or texts, pressed in this order. Each press waits until something with
   * the name is visible. A tab is preferred to a button and a button to plain text, first in the
   * app's own page and then in the last iframe. If several elements of one kind match, the last is
   * pressed. In the app's page the whole name must match, including upper and lower case.
   */
  press?: string[];
  /** Text of the QR code that the camera scans, if the screen needs one. */
  scan?: string;
  /** Paths of requests that must fail, because the screen opens from an error message. */
  refused?: string[];
  /** Who is signed in. By default that is the main demo learner. */
  as?: "visitor" | `${string}@lumen.school`;
  /**
   * Name of a prepared state of the sample school, applied before signing in. For the dark
   * pictures it is applied after "dark-colours", so it must work together with that scene.
   */
  scene?: string;
  /** Build settings that differ from those of the sample school. */
  build?: Record<string, string>;
}

/**
 * The video lesson from which many other screens open. Paths here have no leading slash, because
 * they are resolved against the site's `/learn/` address: a leading slash would drop `learn` from
 * the link. A path that starts with `../` leaves `learn` on purpose, as the one for confirmations
 * does.
 */
const film = "home/field-biology/section/10031/lesson/1003001";
/**
 * A post with a video. Play normally opens the embedded player. With "signed_url" and "tickets"
 * refused, the same press leads to an error with a TROUBLESHOOT button instead, which is how the
 * troubleshooting screen is reached.
 */
const post = "newsfeed/ninety-seconds-by-the-stream";
/**
 * This object has no declared type, so it is checked against Way only where the table uses it.
 */
const report = { path: "cells-practice", press: ["VIEW RESULT"] };
/** The number of replies to a question about the video. A press on this number opens the question. */
const REPLIES = "12";
/**
 * Leads to a screen that opens from More in the video lesson. The name must be the exact text
 * shown there, so a changed label breaks the entry.
 */
const fromMore = (name: string): Way => ({ path: film, press: ["More", name] });
/**
 * Builds the link to a lesson and the single press that starts it. The course follows from the
 * section number: sections below 10070 belong to field-biology, the rest to kitchen-chemistry. For
 * example, section 10031 with lesson 1003002 gives
 * `home/field-biology/section/10031/lesson/1003002`, while section 10073 gives a path under
 * `home/kitchen-chemistry`. A lesson of a third course can't be built here, because its section
 * would get one of these two names.
 */
const lesson = (section: number, id: number, press: string): Way => ({
  path: `home/${section < 10_070 ? "field-biology" : "kitchen-chemistry"}/section/${section}/lesson/${id}`,
  press: [press],
});
/**
 * The account for the four affiliate screens. As a constant it keeps its literal type, which the
 * `as` field needs: that field accepts only "visitor" or an account of the sample school's domain.
 */
const affiliate = "affiliate@lumen.school";

/**
 * How to reach the screen of each route. The type requires every route, so that no screen is forgotten. For a screen
 * that can't be reached in a browser, the value is a text with the reason.
 */
export const places: Record<RegisteredRoute, Way | string> = {
  [routes.STORE]: { press: ["Explore"] },
  [routes.HOME]: {},
  [routes.NEWSFEED]: { press: ["Feed"] },
  [routes.PRACTISE]: { path: "practise", scene: "study-tabs" },
  [routes.TESTS]: { path: "tests", scene: "study-tabs" },
  [routes.CLASSES]: { path: "classes", scene: "study-tabs" },
  [routes.VIEW_ALL_CATEGORIES]: { path: "categories" },
  [routes.CATGORY_FILTERED_PRODUCTS]: { press: ["Explore", "Living things"] },
  [routes.VIEW_ALL_ALERTS]: { path: "alerts" },
  [routes.SIGNIN]: { as: "visitor", press: ["Menu", "Sign in"] },
  [routes.SIGN_IN_AUTH]: { as: "visitor", path: "account/signin" },
  [routes.SIGN_UP_AUTH]: { as: "visitor", path: "account/signup" },
  [routes.FORGOT_PASSWORD]: { as: "visitor", path: "account/forgot-password" },
  [routes.OTP_CONFIRM]: "comes after signing in, where an address or a phone is still to be confirmed",
  [routes.EMAIL_CONFIRM]: { as: "link@lumen.school", path: "../confirmations/used-up" },
  [routes.PROFILE_BUILDER]: { path: "account/profile-fields" },
  [routes.RESET_PASSWORD]: { as: "visitor", path: "../passwords/101/edit?reset_password_token=reset-now" },
  [routes.SEGMENT]: { path: "segments" },
  [routes.SUPPORT_TICKETS]: { path: "support" },
  [routes.SUPPORT_TICKET]: { path: "support/57001" },
  [routes.TROUBLESHOOT]: { path: post, refused: ["signed_url", "tickets"], press: ["Play", "TROUBLESHOOT"] },
  [routes.SETTINGS]: { path: "account/settings" },
  [routes.PROFILE_EDIT]: { path: "account/profile" },
  [routes.INVOICES]: { path: "account/invoices" },
  [routes.MODIFY_PASSWORD]: { path: "account/settings", press: ["Reset Password"] },
  [routes.DOWNLOAD_LOCATION]: { path: "account/settings", press: ["Download Location"] },
  [routes.WALLET]: { path: "wallet" },
  [routes.QR_CODE_COMPONENT]: { press: ["Menu", "Qr Code"] },
  [routes.QR_PLAYER]: { press: ["Menu", "Qr Code"], scan: "leaf-5" },
  [routes.TEST_SOLUTION_PLAYER]: "opens from the bookmark of a question, which only a test can set",
  [routes.STANDALONE_PDF_PLAYER]: lesson(10_031, 1_003_002, "OPEN PDF"),
  [routes.TEST_PLAYER]: { path: "mock-test/6001" },
  [routes.ANSWER_EXPLANATION]: {
    path: "mock-test/6002",
    press: ["Next", "Explain the answer"],
    as: "manager@lumen.school",
  },
  [routes.TEST_RESULT]: report,
  [routes.TEST_ANALYTICS]: { path: "entrance-biology-series", press: ["VIEW ANALYTICS"] },
  [routes.SUPPLEMENTS_PLAYER]: { path: "supplements-player?supplementLessonId=5012" },
  [routes.SCHOOL_DETAILS]: "a tab of schools that ask for it by name",
  [routes.CHECKOUT]: "the shorter checkout stands in its place",
  [routes.FAST_CHECKOUT]: { path: "fast-checkout/1002" },
  [routes.PAYMENT_WEBVIEW]: { path: "fast-checkout/3002", press: ["PAY SECURELY"] },
  [routes.SUBSCRIPTIONS]: { path: "subscriptions", scene: "subscriptions" },
  [routes.SUBSCRIPTION_PLANS]: { path: "subscription-plans", scene: "subscriptions" },
  [routes.NEWSFEED_POSTS]: { press: ["Feed", "Articles"] },
  [routes.NEWSFEED_WIDGET_DASHBOARD]: { press: ["Today"], scene: "widget-tab" },
  [routes.NEWSFEED_POST_DETAILS]: { path: "newsfeed/which-cloud-is-this" },
  [routes.NEWSFEED_ANSWER_EXPLANATION]: {
    path: "newsfeed/question-41",
    press: ["The nucleus", "VIEW EXPLANATION"],
  },
  [routes.COURSE_DETAILS_SECTIONS]: { path: "newsfeed/playlists", scene: "course-playlists" },
  [routes.COURSE_DETAILS_LESSONS]: {
    path: "newsfeed/playlists",
    press: ["VIEW ALL"],
    scene: "course-playlists",
  },
  [routes.NEWSFEED_BOOKMARKS]: { path: "newsfeed/bookmarks" },
  [routes.NEWSFEED_LIKES]: { path: "newsfeed/likes" },
  [routes.VIDEO_VIEW_ALL]: { press: ["Feed", "Films", "View All"], scene: "live-films" },
  [routes.COURSE_DETAILS]: { path: "field-astronomy" },
  [routes.LESSON_PLAYER]: { path: film },
  [routes.NEWSFEED_EMBED_PLAYER]: { path: post, press: ["Play"] },
  [routes.LEGACY_PRODUCTS]: { press: ["OLD PURCHASES"], scene: "subscriptions" },
  [routes.VIEW_ALL]: { press: ["Explore", "View All"] },
  [routes.CATEGORIES]: { path: "categories?categoryId=61" },
  [routes.INVITE]: { path: "account/invite" },
  [routes.STANDALONE_STH_PLAYER]: lesson(10_032, 1_003_023, "OPEN"),
  [routes.DISCUSSION]: fromMore("All discussions"),
  [routes.DISCUSSION_DETAILS]: { path: film, press: ["Discussions", REPLIES] },
  [routes.FAQ]: fromMore("FAQs"),
  [routes.COURSE_REVIEW]: fromMore("VIEW ALL REVIEWS"),
  [routes.SCHOOL_REVIEW]: { press: ["schoolReview"], scene: "school-reviews" },
  [routes.ADD_REVIEW]: { path: film, press: ["More", "VIEW ALL REVIEWS", "Maya Fernandes", "EDIT"] },
  [routes.ATTACHMENTS]: fromMore("Attachments"),
  [routes.ATTACHMENTS_DOWNLOADS]: { path: film, press: ["attachments, The First Ninety Seconds"] },
  [routes.CERTIFICATES]: fromMore("Certificate"),
  [routes.NOTES]: fromMore("All Bookmarks"),
  [routes.ADDRESS_FORM]: { path: "account/address" },
  [routes.INSTITUTE_PAGE]: { path: "aboutus" },
  [routes.GLOBAL_SEARCH]: { path: "global-search" },
  [routes.COMMUNITIES]: { path: "communities" },
  [routes.COMMUNITY_DASHBOARD]: { path: "communities/night-sky-watchers" },
  [routes.COMMUNITY_POST_DETAILS]: { path: "communities/night-sky-watchers/8119" },
  [routes.COMMUNITY_MEMBERS]: { path: "communities/night-sky-watchers/all-members" },
  [routes.COMMUNITY_LIKES]: { path: "communities/likes" },
  [routes.COMMUNITY_BOOKMARKS]: { path: "communities/bookmarks" },
  [routes.APP_REFRESH_SCREEN]: "shown once, after the school has changed the way it sells",
  [routes.DEEPLINK_PUSH]: "every link passes it, and none stays",
  [routes.DEEPLINK_WEB]: { path: "pages/about" },
  [routes.SCHOOL_LOCKED]: { scene: "locked-school" },
  [routes.APP_UPDATE]: { scene: "forced-update" },
  [routes.IN_APP_NOTIFICATIONS]: { path: "notifications" },
  [routes.SYSTEM_CONFIGURATION_CHECK]: {
    path: film,
    refused: ["signed_url"],
    press: ["Play", "TROUBLESHOOT"],
  },
  [routes.AFFILIATE_DASHBOARD]: { path: "account/become-affiliate", as: affiliate },
  [routes.BANK_DETAILS]: { path: "account/affiliate-bank", as: affiliate },
  [routes.PRODUCTS_LINKS]: { path: "account/product-links", as: affiliate },
  [routes.PAYMENT_HISTORY]: { path: "account/payment-History", as: affiliate },
  [routes.PELLUMO_STARTUP_SCREEN]: {
    as: "visitor",
    build: { IS_PELLUMO_APP: "true", PELLUMO_DOMAIN: "institutes.test" },
  },
  [routes.BATCH_DASHBOARD]: {
    path: "global-search",
    search: "spring field",
    press: ["Spring Field School"],
  },
  [routes.LIVE_WEBINAR]: lesson(10_073, 1_007_209, "Join Now"),
  [routes.SUPER_LIVE]: lesson(10_073, 1_007_210, "Join Now"),
};
