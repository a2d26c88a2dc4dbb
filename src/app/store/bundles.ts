import {
  AffiliatePageData,
  PaymentHistoryData,
  referralBundle,
  settingsBundle,
  thankyouBundle,
  walletBundle,
} from "@/account";
import {
  analyticsBundle,
  pageVisitTrackerBundle,
  seoAndIdMappingBundle,
  tavoAnalyticsData,
} from "@/analytics";
import { authBundle, postSignInRouteBundle, profileFieldsBundle } from "@/auth";
import {
  alertsBundle,
  batchesBundle,
  categoryBundle,
  globalSearchBundle,
  InstitutePageData,
  postTypesBundle,
  pricingBundle,
  productsBundle,
  promoBundle,
  recentsBundle,
  segmentBundle,
  widgetBundle,
} from "@/catalog";
import { address, paymentBundleNew, subscriptionData } from "@/checkout";
import { communityBundle, userLikesData } from "@/communities";
import {
  appConfigBundle,
  ratingBundle,
  sessionBundle,
  sharedInfoBundle,
  type UserAndSchoolInitialData,
  userActivityData,
  userAndSchoolBundle,
} from "@/core/app-state";
import { httpBundle, s3Bundle } from "@/core/http";
import type { AuthData } from "@/core/identity";
import { networkBundle } from "@/core/network";
import { persistBundle } from "@/core/persist";
import { appTimeBundle, type Bundle } from "@/core/store";
import {
  attachmentBundle,
  authorsBundle,
  certificateBundle,
  courseCompletionStatsBundle,
  coursesBundle,
  enrollmentBundle,
  faqBundle,
  recentlyAddedLessonBundle,
  resumeMediaBundle,
  reviewBundle,
} from "@/courses";
import { discussionBundle, notesAndBookmark } from "@/discussions";
import { downloaderBundle } from "@/downloads";
import { deeplinkPushBundle, inAppNotificationBundle, navigationBundle } from "@/navigation";
import { FeedsBundle, hallOfFameBundle, newsfeedData, tagData } from "@/newsfeed";
import { qrCodeBundle } from "@/player";
import { supportBundle } from "@/support";
import {
  answerExplanationBundle,
  leaderBoardBundle,
  sectionalComparisonBundle,
  supplementsBundle,
  testPlayer,
  testResultBundle,
  testSeriesAnalyticsBundle,
} from "@/tests";

export interface RestoredRecords {
  authenticationData?: AuthData | null;
  userAndSchooldata?: UserAndSchoolInitialData | null;
}

/**
 * Every bundle of the app. The order counts where bundles act in turn: start-up hooks, middlewares (analytics before
 * persistence) and persistence. The store library brings the reactors itself.
 */
export const allBundles = (restored: RestoredRecords): Bundle[] => [
  httpBundle,
  authBundle(restored.authenticationData),
  navigationBundle(),
  s3Bundle,
  networkBundle,
  userAndSchoolBundle(restored.userAndSchooldata),
  profileFieldsBundle,
  alertsBundle,
  courseCompletionStatsBundle,
  enrollmentBundle,
  coursesBundle(),
  answerExplanationBundle(),
  subscriptionData,
  certificateBundle,
  discussionBundle(),
  notesAndBookmark(),
  appTimeBundle,
  sharedInfoBundle,
  appConfigBundle,
  ratingBundle,
  productsBundle(),
  pricingBundle(),
  paymentBundleNew,
  address,
  testPlayer,
  testResultBundle,
  sectionalComparisonBundle,
  leaderBoardBundle,
  testSeriesAnalyticsBundle,
  authorsBundle(),
  faqBundle(),
  attachmentBundle,
  settingsBundle,
  reviewBundle,
  supportBundle,
  deeplinkPushBundle,
  newsfeedData,
  FeedsBundle(),
  qrCodeBundle,
  walletBundle,
  referralBundle,
  analyticsBundle,
  tavoAnalyticsData,
  pageVisitTrackerBundle,
  seoAndIdMappingBundle,
  userActivityData,
  sessionBundle,
  tagData,
  communityBundle,
  userLikesData,
  widgetBundle,
  categoryBundle,
  recentsBundle,
  promoBundle,
  hallOfFameBundle,
  postTypesBundle,
  inAppNotificationBundle(),
  thankyouBundle(),
  downloaderBundle,
  segmentBundle,
  persistBundle,
  globalSearchBundle,
  InstitutePageData,
  AffiliatePageData,
  PaymentHistoryData,
  supplementsBundle,
  resumeMediaBundle(),
  postSignInRouteBundle(),
  batchesBundle,
  recentlyAddedLessonBundle,
];
