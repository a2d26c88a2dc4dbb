/*
 * Holds one table of the website's pages and derives from it the list of patterns that links can
 * open. The table keeps its literal types, so that other modules can read route names and path
 * parameters from it at compile time. When the module loads, the entries and the further paths go
 * through `linkTo`, which settles the screen for links, and are then sorted. The sort, not the
 * place in the table, puts "/learn/support/new" before "/learn/support/[ticketId]", so a link to
 * the former isn't taken for a ticket named "new".
 */
import { navigatorScreens as screens } from "@/core/constants";
import type { LinkedRoute } from "../plan/params";

/**
 * Link target for pages whose own screen isn't opened by links. Such an entry names both screens:
 * `testResult` has `TEST_RESULT` as its second element, which is the screen registered for the
 * path, and this one as its third, which is what a link to the path opens.
 */
const WEB = screens.DEEPLINK_WEB;
/** Marks a page whose pattern isn't used for links, because the pattern of another page matches the same links. */
const NOT_LINKED = null;

/** The screens that links can name. For `NEWSFEED_DETAILS`, the app opens `NEWSFEED_POST_DETAILS`. */
export type LinkedScreen = LinkedRoute | typeof screens.NEWSFEED_DETAILS | typeof screens.DASHBOARD;

/**
 * The number of elements tells the three forms apart, so a new form needs a length of its own and
 * a branch in `linkTo`. The pattern and the page's own screen have to stay in the first two places
 * in every form, because `webRouteScreens` is built from exactly these two. In the form with three
 * elements the own screen may be any string, since links never open it. That admits names such as
 * "embedForms", which aren't among the navigator's screens. In the other forms links do open it,
 * so it has to be a `LinkedScreen`.
 */
type Page =
  | readonly [pattern: `/${string}`, screen: LinkedScreen]
  /** Links open the screen in `linked` instead of `screen`. With `NOT_LINKED`, the pattern isn't used for links. */
  | readonly [pattern: `/${string}`, screen: string, linked: LinkedScreen | typeof NOT_LINKED]
  /** Links open the screen in `otherwise` if they contain none of the parameters in `needs`. */
  | readonly [pattern: `/${string}`, screen: LinkedScreen, needs: readonly string[], otherwise: LinkedScreen];

/**
 * All pages of the school's website: the path, with parameters in square brackets, and the app's screen for
 * it. Links to a page open its screen, unless the entry has another target. A few of the screens exist only
 * on the website, not in the app.
 */
export const webPages = {
  signin: ["/learn/account/signin", screens.SIGN_IN_AUTH],
  signup: ["/learn/account/signup", screens.SIGN_UP_AUTH],
  store: ["/learn", screens.STORE, screens.HOME],
  home: ["/learn/home", screens.HOME],
  classes: ["/learn/classes", screens.CLASSES],
  practise: ["/learn/practise", screens.PRACTISE],
  tests: ["/learn/tests", screens.TESTS],
  myEnrollments: ["/learn/my-enrollments", screens.HOME],
  lessonPlayer: ["/learn/player", screens.LESSON_PLAYER, ["productSeo", "courseId"], screens.HOME],
  testPlayer: ["/learn/mock-test/[id]", screens.TEST_PLAYER],
  checkout: ["/learn/fast-checkout/[courseId]", screens.FAST_CHECKOUT],
  solutionPlayer: ["/learn/mock-test/[id]/report/solutions", screens.TEST_SOLUTION_PLAYER, WEB],
  testResult: ["/learn/mock-test/[id]/report", screens.TEST_RESULT, WEB],
  sectionReport: ["/learn/mock-test/[id]/report/sections", screens.TEST_RESULT, WEB],
  questionReport: ["/learn/mock-test/[id]/report/questions", screens.TEST_RESULT, WEB],
  offlineQuizReport: ["/learn/mock-test/[id]/report/offline", screens.TEST_RESULT, WEB],
  detailedSectionReport: ["/learn/mock-test/[id]/report/sections/[sectionId]", screens.TEST_RESULT, WEB],
  topicComparisonReport: ["/learn/mock-test/[id]/report/topics", screens.TEST_RESULT, WEB],
  difficultyLevelComparisonReport: ["/learn/mock-test/[id]/report/difficulty", screens.TEST_RESULT, WEB],
  scoreAndTimeAnalyticsReport: ["/learn/mock-test/[id]/report/score-and-time", screens.TEST_RESULT, WEB],
  testReportCertificate: ["/learn/mock-test/[id]/report/certificate", screens.TEST_RESULT, WEB],
  courseSales: ["/learn/[productSeo]", screens.COURSE_DETAILS],
  courseDashboard: ["/learn/home/[productSeo]", screens.COURSE_DETAILS],
  bundleCourseSales: ["/learn/[productSeo]/[subProductSeo]", screens.COURSE_DETAILS],
  bundleCourseDashboard: ["/learn/home/[productSeo]/[subProductSeo]", screens.COURSE_DETAILS],
  newsfeed: ["/learn/newsfeed/categories/All", screens.NEWSFEED_POSTS],
  newsfeedCategory: ["/learn/newsfeed/categories/[category]", screens.NEWSFEED_POSTS, NOT_LINKED],
  newsfeedBookmarks: ["/learn/newsfeed/bookmarks", screens.NEWSFEED_BOOKMARKS],
  newsfeedLikes: ["/learn/newsfeed/likes", screens.NEWSFEED_LIKES],
  newsfeedDetails: ["/learn/newsfeed/[postId]", screens.NEWSFEED_DETAILS],
  newsfeedPostType: ["/learn/newsfeed/[postId]/[postContentType]", screens.NEWSFEED_DETAILS],
  viewAll: ["/learn/view-all", screens.HOME],
  paymentStatus: ["/learn/paymentStatusDisplay", screens.PAYMENTSTATUSDISPLAY, WEB],
  allDiscussion: ["/learn/discussions", screens.DISCUSSION, ["productSeo", "courseId", "postId"], WEB],
  discussion: ["/learn/home/discussion/[discussionId]", screens.DISCUSSION_DETAILS, WEB],
  myAddress: ["/learn/account/address", screens.ADDRESS_FORM],
  otp: ["/learn/account/otp", screens.OTP_CONFIRM],
  forgotPassword: ["/learn/account/forgot-password", screens.FORGOT_PASSWORD],
  settings: ["/learn/account/settings", screens.SETTINGS],
  affiliate: ["/learn/account/become-affiliate", screens.AFFILIATE_DASHBOARD],
  profileEdit: ["/learn/account/profile", screens.PROFILE_EDIT],
  invoices: ["/learn/account/invoices", screens.INVOICES],
  supportList: ["/learn/support", screens.SUPPORT_TICKETS],
  supportTicket: ["/learn/support/[ticketId]", screens.SUPPORT_TICKET],
  supportReply: ["/learn/support/[ticketId]/reply", screens.SUPPORT_TICKET],
  raiseTicket: ["/learn/support/new", screens.RAISE_TICKET, screens.SUPPORT_TICKETS],
  demandsList: ["/learn/demands", screens.DEMAND_TICKETS, WEB],
  demandDetails: ["/learn/demands/[demandId]", screens.DEMAND_DETAILS, WEB],
  demandReply: ["/learn/demands/[demandId]/reply", screens.DEMAND_DETAILS, WEB],
  raiseDemand: ["/learn/demands/new", screens.RAISE_DEMAND, WEB],
  reviews: ["/learn/home/[productSeo]/reviews", screens.COURSE_REVIEW, WEB],
  addReview: ["/learn/home/[productSeo]/reviews/new", screens.ADD_REVIEW, WEB],
  allBookmarks: ["/learn/bookmarks", screens.NOTES, ["productSeo", "courseId"], WEB],
  resetPassword: ["/learn/account/reset-password", screens.RESET_PASSWORD],
  testSeriesAnalytics: ["/learn/home/[productSeo]/test-analytics", screens.TEST_ANALYTICS, WEB],
  testSeriesSectionAnalytics: [
    "/learn/home/[productSeo]/test-analytics/[sectionId]",
    screens.TEST_ANALYTICS,
    WEB,
  ],
  coursesSearch: ["/learn/search", screens.HOME],
  emailVerification: ["/learn/account/email-verification", screens.EMAIL_VERIFICATION, WEB],
  signupByInvite: ["/learn/account/invite-signup", screens.SIGN_UP_AUTH],
  inviteAndEarn: ["/learn/account/invite", screens.INVITE],
  wallet: ["/learn/wallet", screens.WALLET],
  categories: ["/learn/categories", screens.CATEGORIES, ["categoryId"], screens.VIEW_ALL_CATEGORIES],
  liveAlert: ["/learn/alerts/[alertId]", screens.LIVE_ALERT, WEB],
  viewAllAlerts: ["/learn/alerts", screens.VIEW_ALL_ALERTS],
  profileFields: ["/learn/account/profile-fields", screens.PROFILE_BUILDER],
  segment: ["/learn/segments", screens.SEGMENT],
  segmentBoard: ["/learn/segments/[customSegmentSlug]", screens.SEGMENT_BOARD, WEB],
  subscription: ["/learn/subscription-plans", screens.SUBSCRIPTION_PLANS],
  subscriptionDetail: ["/learn/subscription-plans/[planId]", screens.SUBSCRIPTION_PLANS, WEB],
  subscriptions: ["/learn/subscriptions", screens.SUBSCRIPTIONS],
  languageList: ["/learn/languages", screens.LANGUAGE_LIST, WEB],
  communities: ["/learn/communities", screens.COMMUNITIES],
  communityDashboard: ["/learn/communities/[communityTitle]", screens.COMMUNITY_DASHBOARD],
  communityPostDetails: ["/learn/communities/[communityTitle]/[postId]", screens.COMMUNITY_POST_DETAILS],
  communityAllMembers: ["/learn/communities/[communityTitle]/all-members", screens.COMMUNITY_MEMBERS],
  communityBookmarks: ["/learn/communities/bookmarks", screens.COMMUNITY_BOOKMARKS],
  communityLikes: ["/learn/communities/likes", screens.COMMUNITY_LIKES],
  contentPreview: ["/learn/content-preview", screens.CONTENT_PREVIEW, WEB],
  globalSearch: ["/learn/global-search", screens.GLOBAL_SEARCH],
  searchRedirect: ["/learn/search-redirect", "searchRedirect", WEB],
  institutePage: ["/learn/aboutus", screens.INSTITUTE_PAGE],
  affiliateBankForm: ["/learn/account/affiliate-bank", screens.BANK_DETAILS],
  affiliateDashboard: ["/learn/account/become-affiliate", screens.AFFILIATE_DASHBOARD],
  reports: ["/learn/reports", screens.TESTS],
  enrollments: ["/learn/enrollments", screens.LEGACY_PRODUCTS, screens.HOME],
  productLinks: ["/learn/account/product-links", screens.PRODUCTS_LINKS],
  paymentHistory: ["/learn/account/payment-History", screens.PAYMENT_HISTORY],
  courseAnalytics: ["/learn/home/[productSeo]/analytics", screens.COURSE_ANALYTICS, WEB],
  favourites: ["/learn/favourites", screens.FAVOURITES, WEB],
  fastCheckout: ["/learn/fast-checkout/[courseId]", screens.FAST_CHECKOUT],
  customPageDetails: ["/learn/pages/[pageName]", screens.CUSTOM_PAGE_DETAILS, WEB],
  supplementsPlayer: [
    "/learn/supplements-player",
    screens.SUPPLEMENTS_PLAYER,
    ["supplementLessonId"],
    screens.HOME,
  ],
  inAppNotifications: ["/learn/notifications", screens.IN_APP_NOTIFICATIONS],
  systemConfigurationCheck: ["/learn/system-check", "systemConfigurationCheck", WEB],
  embedForms: ["/learn/embed-forms", "embedForms", WEB],
  freeResource: ["/learn/free-resource", screens.FREE_RESOURCE, WEB],
  welcome: ["/learn/welcome", screens.WELCOME, WEB],
  deleteAccount: ["/learn/account/delete", "deleteAccount", WEB],
  batchDashboard: ["/learn/batch/[batchSeo]", screens.BATCH_DASHBOARD, WEB],
  batchSchedule: ["/learn/batch/[batchSeo]/schedule", screens.BATCH_SCHEDULE, WEB],
  batchContent: ["/learn/batch/[batchSeo]/content", screens.BATCH_CONTENT, WEB],
  batchDiscussionCircle: ["/learn/batch/[batchSeo]/discussion-circle", screens.BATCH_DISCUSSION_CIRCLE, WEB],
  batchMembers: ["/learn/batch/[batchSeo]/members", screens.BATCH_MEMBERS, WEB],
  batchRatingReview: ["/learn/batch/[batchSeo]/reviews", screens.BATCH_RATING_REVIEW, WEB],
  batchLeaderboard: ["/learn/batch/[batchSeo]/leaderboard", screens.BATCH_LEADERBOARD, WEB],
  batchAnnouncement: ["/learn/batch/[batchSeo]/announcements", screens.BATCH_ANNOUNCEMENT, WEB],
  batchAbout: ["/learn/batch/[batchSeo]/about", screens.BATCH_ABOUT, WEB],
  certificateDownload: ["/learn/certificate-download", screens.CERTIFICATE_DOWNLOAD, WEB],
  appDownload: ["/learn/download-app", "appDownload", screens.DASHBOARD],
  liveWebinar: ["/learn/live-webinar/[courseId]/[lessonId]", screens.LIVE_WEBINAR, WEB],
  kodraLab: ["/learn/kodra-lab/code-challenge", screens.KODRA_LAB, WEB],
  coursesLibrary: ["/learn/courses-library", screens.COURSES_LIBRARY, WEB],
  esignThankYou: ["/learn/esign/[userId]", screens.ESIGN_THANKYOU, WEB],
  legalDocs: ["/learn/legal-docs", screens.LEGAL_DOCS, WEB],
} as const satisfies Record<string, Page>;

/** Further paths that open a screen of the app. */
const furtherLinks: readonly Page[] = [
  ["/learn/newsfeed", screens.NEWSFEED_POSTS],
  ["/learn/batch/[batchSeo]/[page]", WEB],
  ["/learn/mock-test/[id]/report/[page]", WEB],
  ["/learn/[productSeo]/[subProductSeo]/[sectionId]/[lessonId]", screens.LESSON_PLAYER],
  ["/learn/[productSeo]/[sectionId]/[lessonId]", screens.LESSON_PLAYER],
  ["/learn/home/[productSeo]/[subProductSeo]/section/[sectionId]/lesson/[lessonId]", screens.LESSON_PLAYER],
  ["/learn/home/[productSeo]/section/[sectionId]/lesson/[lessonId]", screens.LESSON_PLAYER],
  ["/learn/[productSeo]/[subProductSeo]/section/[sectionId]/lesson/[lessonId]", screens.LESSON_PLAYER],
  ["/learn/[productSeo]/section/[sectionId]/lesson/[lessonId]", screens.LESSON_PLAYER],
  ["/confirmations/[emailVerificationToken]", screens.EMAIL_CONFIRM],
];

/**
 * One pattern as links see it, with the choice between a page's own screen and its link target
 * already made. Code that opens links can work with this shape alone and doesn't have to know the
 * forms of `Page`. `needs` and `otherwise` are either both set or both absent, because `linkTo`
 * fills them from the same entry.
 */
export interface LinkedPage {
  /**
   * Written as in the table, with a leading slash and parameters in square brackets. The
   * replacement by "~" is only made for comparing while sorting and isn't stored here. Two entries
   * can have the same pattern: `checkout` and `fastCheckout` both use
   * "/learn/fast-checkout/[courseId]", with the same screen.
   */
  pattern: string;
  /**
   * The target for links, which can differ from the screen that `webRouteScreens` gives for the
   * same pattern. For "/learn" this is `HOME`, while the page itself is registered with `STORE`.
   */
  screen: LinkedScreen;
  /**
   * Names of parameters of which one is enough to open `screen`. For "/learn/player" these are
   * `productSeo` and `courseId`. They don't occur in the square brackets of the pattern, so
   * matching the path alone doesn't settle which screen opens.
   */
  needs?: readonly string[];
  /**
   * Opened instead of `screen` if a link has none of the parameters in `needs`. For example,
   * "/learn/categories" without a `categoryId` leads to the screen with all categories, since
   * there is no single category to show.
   */
  otherwise?: LinkedScreen;
}

/**
 * Turns an entry of the table into the form used for links. It returns a list instead of a single
 * value, so that an entry can also yield nothing: `flatMap` then drops the page without a separate
 * filter. Checking `page.length` also narrows the type, which is why `page[2]` and `page[3]` can
 * be read without casts. After the first two checks only the form with three elements is left.
 */
function linkTo(page: Page): LinkedPage[] {
  const [pattern] = page;
  // With two elements there is no separate target, so the page and links to it share one screen.
  // "/learn/wallet" opens `WALLET` in both cases.
  if (page.length === 2) return [{ pattern, screen: page[1] }];
  // Here the third element is a list of parameter names and not a screen, so this form has to be
  // handled before the last line, which reads the third element as the target.
  if (page.length === 4) return [{ pattern, screen: page[1], needs: page[2], otherwise: page[3] }];
  // The page's own screen, `page[1]`, is left out on purpose: for `myEnrollments` there is nothing
  // to replace, but for `store` links get `HOME` and not `STORE`. `newsfeedCategory` is the entry
  // that yields an empty list. Its paths, such as "/learn/newsfeed/categories/x", also fit
  // "/learn/newsfeed/[postId]/[postContentType]".
  return page[2] === NOT_LINKED ? [] : [{ pattern, screen: page[2] }];
}

/**
 * Sort key for a pattern. "~" sorts after all letters, so fixed paths are matched before parameters:
 * "/learn/wallet" opens the wallet, even if a product is named "wallet".
 */
const rankOf = ({ pattern }: LinkedPage) => pattern.replace(/\[\w+\]/g, "~");

/** The pages that links can open. The first match is used. */
export const linkedPages: readonly LinkedPage[] = [...Object.values<Page>(webPages), ...furtherLinks]
  .flatMap(linkTo)
  .sort((one, other) => (rankOf(one) < rankOf(other) ? -1 : 1));
