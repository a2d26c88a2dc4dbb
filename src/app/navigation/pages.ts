import { navigatorScreens as routes } from "@/core/constants";
import type { RegisteredRoute } from "@/navigation";
import { PellumoStartUpScreen } from "../institute/PellumoStartUpScreen";
import DeepLinkAndPush from "../shell/DeepLinkAndPush";
import { lazyPage, type Page, readyPage } from "./lazyPage";
import { loadEarly, loadLater } from "./loadLater";
import { classes, home, practise, store, tests } from "./rooms/catalog";

export type { Page };

type Room = Record<string, unknown>;
type Rooms = Awaited<ReturnType<typeof loadLater>>;

/** Pages of a room that comes after the first screen. */
const pagesOf =
  <Name extends keyof Rooms>(room: Name) =>
  (name: keyof ReturnType<Rooms[Name]>) =>
    lazyPage(async () => {
      const rooms: Record<Name, () => Room> = await loadLater();
      return { default: rooms[room]()[name as string] as Page };
    });

const account = pagesOf("account");
const auth = pagesOf("auth");
const browse = pagesOf("browse");
const checkout = pagesOf("checkout");
const communities = pagesOf("communities");
const discussions = pagesOf("discussions");
const newsfeed = pagesOf("newsfeed");
const player = pagesOf("player");
const shell = pagesOf("shell");
const product = pagesOf("product");
const support = pagesOf("support");
const exams = pagesOf("exams");
const emailAuth = auth("emailAuth");

/** The page of each route. A page's code is loaded when it is first opened. */
export const customisableNavigations: Record<RegisteredRoute, Page> = {
  [routes.SIGNIN]: auth("chooser"),
  [routes.SIGN_IN_AUTH]: emailAuth,
  [routes.SIGN_UP_AUTH]: emailAuth,
  [routes.OTP_CONFIRM]: auth("otpConfirm"),
  [routes.EMAIL_CONFIRM]: auth("emailConfirm"),
  [routes.FORGOT_PASSWORD]: auth("forgotPassword"),
  [routes.RESET_PASSWORD]: auth("resetPassword"),
  [routes.PROFILE_BUILDER]: auth("profileBuilder"),
  [routes.APP_REFRESH_SCREEN]: shell("refreshRequired"),
  // On the way to every other page, and nothing that a learner should wait for.
  [routes.DEEPLINK_PUSH]: DeepLinkAndPush,
  [routes.DEEPLINK_WEB]: shell("webLink"),
  [routes.PELLUMO_STARTUP_SCREEN]: PellumoStartUpScreen,
  [routes.SCHOOL_LOCKED]: shell("schoolLocked"),
  [routes.HOME]: readyPage(() => home),
  [routes.STORE]: readyPage(() => store),
  [routes.CLASSES]: readyPage(() => classes),
  [routes.TESTS]: readyPage(() => tests),
  [routes.PRACTISE]: readyPage(() => practise),
  [routes.NEWSFEED]: newsfeed("home"),
  [routes.NEWSFEED_POSTS]: newsfeed("posts"),
  [routes.NEWSFEED_POST_DETAILS]: newsfeed("postDetails"),
  [routes.NEWSFEED_BOOKMARKS]: newsfeed("bookmarks"),
  [routes.NEWSFEED_EMBED_PLAYER]: newsfeed("embeddedPlayer"),
  [routes.NEWSFEED_ANSWER_EXPLANATION]: newsfeed("explanation"),
  [routes.NEWSFEED_LIKES]: newsfeed("likes"),
  [routes.VIDEO_VIEW_ALL]: newsfeed("liveVideos"),
  [routes.NEWSFEED_WIDGET_DASHBOARD]: newsfeed("widgetDashboard"),
  [routes.LEGACY_PRODUCTS]: browse("legacyProducts"),
  [routes.VIEW_ALL_CATEGORIES]: browse("allCategories"),
  [routes.VIEW_ALL_ALERTS]: browse("allAlerts"),
  [routes.VIEW_ALL]: browse("allProducts"),
  [routes.CATGORY_FILTERED_PRODUCTS]: browse("categoryProducts"),
  [routes.CATEGORIES]: browse("allCategoryProducts"),
  [routes.IN_APP_NOTIFICATIONS]: shell("notifications"),
  [routes.LESSON_PLAYER]: player("coursePlayer"),
  [routes.STANDALONE_PDF_PLAYER]: player("documents"),
  [routes.STANDALONE_STH_PLAYER]: player("packages"),
  [routes.LIVE_WEBINAR]: player("webinar"),
  [routes.SUPER_LIVE]: player("liveRoom"),
  [routes.QR_CODE_COMPONENT]: player("scanner"),
  [routes.QR_PLAYER]: player("scannedContent"),
  [routes.TEST_PLAYER]: exams("player"),
  [routes.TEST_SOLUTION_PLAYER]: exams("player"),
  [routes.TEST_RESULT]: exams("report"),
  [routes.TEST_ANALYTICS]: exams("analytics"),
  [routes.ANSWER_EXPLANATION]: exams("explanation"),
  [routes.SUPPLEMENTS_PLAYER]: exams("supplements"),
  [routes.COURSE_DETAILS]: product("productDetails"),
  [routes.COURSE_DETAILS_SECTIONS]: product("courseSections"),
  [routes.COURSE_DETAILS_LESSONS]: product("courseLessons"),
  [routes.CERTIFICATES]: product("certificates"),
  [routes.ATTACHMENTS]: product("attachments"),
  [routes.ATTACHMENTS_DOWNLOADS]: product("attachmentDownloads"),
  [routes.COURSE_REVIEW]: product("courseReviews"),
  [routes.ADD_REVIEW]: product("addReview"),
  [routes.FAQ]: product("faq"),
  [routes.SCHOOL_REVIEW]: product("schoolReviews"),
  [routes.WALLET]: account("wallet"),
  [routes.SUPPORT_TICKETS]: support("tickets"),
  [routes.SUPPORT_TICKET]: support("ticket"),
  [routes.TROUBLESHOOT]: support("troubleshoot"),
  [routes.SYSTEM_CONFIGURATION_CHECK]: support("systemCheck"),
  [routes.SETTINGS]: account("settings"),
  [routes.PROFILE_EDIT]: account("profileEdit"),
  [routes.MODIFY_PASSWORD]: account("modifyPassword"),
  [routes.INVOICES]: account("invoices"),
  [routes.INVITE]: account("invite"),
  [routes.DOWNLOAD_LOCATION]: account("downloadLocation"),
  [routes.SCHOOL_DETAILS]: account("schoolDetails"),
  [routes.AFFILIATE_DASHBOARD]: account("affiliateDashboard"),
  [routes.BANK_DETAILS]: account("bankDetails"),
  [routes.PRODUCTS_LINKS]: account("productLinks"),
  [routes.PAYMENT_HISTORY]: account("paymentHistory"),
  [routes.FAST_CHECKOUT]: checkout("fastCheckout"),
  [routes.CHECKOUT]: checkout("checkout"),
  [routes.PAYMENT_WEBVIEW]: checkout("paymentForm"),
  [routes.COMMUNITIES]: communities("list"),
  [routes.COMMUNITY_DASHBOARD]: communities("dashboard"),
  [routes.COMMUNITY_POST_DETAILS]: communities("post"),
  [routes.COMMUNITY_MEMBERS]: communities("members"),
  [routes.COMMUNITY_LIKES]: communities("likes"),
  [routes.COMMUNITY_BOOKMARKS]: communities("bookmarks"),
  [routes.DISCUSSION]: discussions("allDiscussions"),
  [routes.DISCUSSION_DETAILS]: discussions("thread"),
  [routes.NOTES]: discussions("allNotes"),
  [routes.APP_UPDATE]: shell("appUpdate"),
  [routes.GLOBAL_SEARCH]: lazyPage(async () => ({ default: (await loadEarly()).search() })),
  [routes.INSTITUTE_PAGE]: browse("institutePage"),
  [routes.BATCH_DASHBOARD]: browse("batchDashboard"),
  [routes.SEGMENT]: browse("segment"),
  [routes.ADDRESS_FORM]: checkout("addressForm"),
  [routes.SUBSCRIPTIONS]: checkout("subscriptions"),
  [routes.SUBSCRIPTION_PLANS]: checkout("subscriptionPlans"),
};

export const pageOf = (route: RegisteredRoute): Page => customisableNavigations[route];
