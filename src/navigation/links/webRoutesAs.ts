/*
 * Builds the address of a page from its route name and values. Patterns come from `webRoutes`, and
 * `pathOf` turns each into a function whose argument type follows from the square brackets, so a
 * pattern without parameters gives a function without arguments. Pages that need a query have
 * functions of their own, here or in the imported modules. `pathOf` and `queryOf` insert values as
 * they are, so text that may contain reserved characters has to be encoded before it reaches them.
 */
import { communityPaths } from "./communityPaths";
import { lessonPlayer, solutionPlayer, testPlayer } from "./playerPaths";
import { pathOf, queryOf } from "./webPath";
import { webRoutes as routes } from "./webRoutes";

/**
 * What a visitor was about to buy when asked to sign in. All fields are optional, but the course
 * and the price only have an effect together.
 */
interface Payment {
  courseId?: string | number;
  priceId?: string | number;
  isTrialOrFree?: number;
}

/**
 * Builds the sign-in path and, if a purchase is pending, adds it as a query. The default value
 * allows a call without arguments, which gives the plain path.
 */
const signin = ({ courseId, priceId, isTrialOrFree }: Payment = {}) => {
  // One of the two ids alone gives no query: `{ courseId: 3 }` returns "/learn/account/signin". An
  // id of 0 or an empty string counts as absent too.
  if (!courseId || !priceId) return routes.signin;
  // `queryOf` leaves out undefined but would write a zero as "isTorF=0". Turning 0 into undefined
  // keeps the parameter out of the address unless it is set.
  const isTorF = isTrialOrFree || undefined;
  // The names in the query differ from the argument names, and their order here is their order in
  // the address. Course 3 with price 4 and `isTrialOrFree` 1 gives
  // "?signInToPay=3&priceId=4&isTorF=1".
  return routes.signin + queryOf({ signInToPay: courseId, priceId, isTorF });
};

/**
 * The search text is encoded here, because a "#" in it would otherwise end the query and an "&"
 * would start a new parameter. "C# & more" becomes "?search=C%23%20%26%20more". An empty search
 * adds nothing.
 */
const courseSales = ({ productSeo, search }: { productSeo: string; search?: string }) =>
  pathOf(routes.courseSales)({ productSeo }) + (search ? `?search=${encodeURIComponent(search)}` : "");

/**
 * `likeId` is a second argument because it goes into the query and not into the path. Post 3 with
 * `likeId` 8 gives "/learn/newsfeed/3?likeId=8".
 */
const newsfeedDetails = ({ postId }: { postId: string | number }, likeId?: string | number) =>
  pathOf(routes.newsfeedDetails)({ postId }) + (likeId ? queryOf({ likeId }) : "");

/** Functions that build a page's path and query, by route name. */
export const webRoutesAs = {
  signin,
  signup: pathOf(routes.signup),
  store: pathOf(routes.store),
  home: pathOf(routes.home),
  aboutus: pathOf(routes.institutePage),
  lessonPlayer,
  testPlayer,
  solutionPlayer,
  testResult: pathOf(routes.testResult),
  sectionReport: pathOf(routes.sectionReport),
  questionReport: pathOf(routes.questionReport),
  offlineQuizReport: pathOf(routes.offlineQuizReport),
  detailedSectionReport: pathOf(routes.detailedSectionReport),
  topicComparisonReport: pathOf(routes.topicComparisonReport),
  difficultyLevelComparisonReport: pathOf(routes.difficultyLevelComparisonReport),
  scoreAndTimeAnalyticsReportRouteAs: pathOf(routes.scoreAndTimeAnalyticsReport),
  testReportCertificate: pathOf(routes.testReportCertificate),
  checkout: pathOf(routes.checkout),
  fastCheckout: pathOf(routes.fastCheckout),
  courseSales,
  courseDashboard: pathOf(routes.courseDashboard),
  bundleCourseSales: pathOf(routes.bundleCourseSales),
  bundleCourseDashboard: pathOf(routes.bundleCourseDashboard),
  newsfeed: pathOf(routes.newsfeed),
  // Written out because this path has no name in `webPages`, where `newsfeed` stands for the
  // longer "/learn/newsfeed/categories/All". Links to either path open the same screen.
  newsfeedWithoutCategory: () => "/learn/newsfeed",
  newsfeedCategory: pathOf(routes.newsfeedCategory),
  newsfeedDetails,
  newsfeedPostType: pathOf(routes.newsfeedPostType),
  viewAll: pathOf(routes.viewAll),
  otp: pathOf(routes.otp),
  forgotPassword: pathOf(routes.forgotPassword),
  profileEdit: pathOf(routes.profileEdit),
  settings: pathOf(routes.settings),
  invoices: pathOf(routes.invoices),
  pay: pathOf(routes.checkout),
  allDiscussion: pathOf(routes.allDiscussion),
  discussion: pathOf(routes.discussion),
  supportList: pathOf(routes.supportList),
  supportTicket: pathOf(routes.supportTicket),
  supportReply: pathOf(routes.supportReply),
  raiseTicket: pathOf(routes.raiseTicket),
  demandsList: pathOf(routes.demandsList),
  demandDetails: pathOf(routes.demandDetails),
  demandReply: pathOf(routes.demandReply),
  raiseDemand: pathOf(routes.raiseDemand),
  reviews: pathOf(routes.reviews),
  addReview: pathOf(routes.addReview),
  myAddress: pathOf(routes.myAddress),
  resetPassword: pathOf(routes.resetPassword),
  testSeriesAnalytics: pathOf(routes.testSeriesAnalytics),
  testSeriesSectionAnalytics: pathOf(routes.testSeriesSectionAnalytics),
  allBookmarks: pathOf(routes.allBookmarks),
  coursesSearch: pathOf(routes.coursesSearch),
  paymentStatus: pathOf(routes.paymentStatus),
  emailVerification: pathOf(routes.emailVerification),
  invite: pathOf(routes.inviteAndEarn),
  wallet: pathOf(routes.wallet),
  affiliate: pathOf(routes.affiliate),
  categories: pathOf(routes.categories),
  liveAlert: pathOf(routes.liveAlert),
  viewAllAlerts: pathOf(routes.viewAllAlerts),
  profileFields: pathOf(routes.profileFields),
  segment: pathOf(routes.segment),
  segmentBoard: pathOf(routes.segmentBoard),
  subscriptionPlans: pathOf(routes.subscription),
  subscriptionPlanDetails: pathOf(routes.subscriptionDetail),
  languageList: pathOf(routes.languageList),
  ...communityPaths,
  globalSearch: pathOf(routes.globalSearch),
  searchRedirection: pathOf(routes.searchRedirect),
  courseAnalytics: pathOf(routes.courseAnalytics),
  customPageDetails: pathOf(routes.customPageDetails),
  supplementsPlayer: pathOf(routes.supplementsPlayer),
  inAppNotifications: pathOf(routes.inAppNotifications),
  affiliateProductLinks: pathOf(routes.productLinks),
  systemConfigurationCheck: pathOf(routes.systemConfigurationCheck),
  welcome: pathOf(routes.welcome),
  batchDashboard: pathOf(routes.batchDashboard),
  batchSchedule: pathOf(routes.batchSchedule),
  batchContent: pathOf(routes.batchContent),
  batchDiscussionCircle: pathOf(routes.batchDiscussionCircle),
  batchMembers: pathOf(routes.batchMembers),
  batchRatingReview: pathOf(routes.batchRatingReview),
  batchLeaderboard: pathOf(routes.batchLeaderboard),
  batchAnnouncement: pathOf(routes.batchAnnouncement),
  batchAbout: pathOf(routes.batchAbout),
  liveWebinar: pathOf(routes.liveWebinar),
  kodraLab: pathOf(routes.kodraLab),
  coursesLibrary: pathOf(routes.coursesLibrary),
  esignThankYou: pathOf(routes.esignThankYou),
  legalDocs: pathOf(routes.legalDocs),
};
