import { AffiliatePageData } from "@/account/bundles/affiliatePageBundle";
import { PaymentHistoryData } from "@/account/bundles/paymentHistoryBundle";
import { referralBundle } from "@/account/bundles/referralBundle";
import { settingsBundle } from "@/account/bundles/settingsBundle";
import { thankyouBundle } from "@/account/bundles/thankyouBundle";
import { walletBundle } from "@/account/bundles/walletBundle";
import { analyticsBundle } from "@/analytics/bundles/analyticsBundle";
import { pageVisitTrackerBundle } from "@/analytics/bundles/pageVisitTrackerBundle";
import { seoAndIdMappingBundle } from "@/analytics/bundles/seoAndIdMappingBundle";
import { tavoAnalyticsData } from "@/analytics/bundles/tavoAnalyticsBundle";
import { batchesBundle } from "@/catalog/bundles/batchesBundle";
import { InstitutePageData } from "@/catalog/bundles/institutePageBundle";
import { address } from "@/checkout/bundles/addressBundle";
import { paymentBundleNew } from "@/checkout/bundles/paymentBundle";
import { subscriptionData } from "@/checkout/bundles/subscriptionBundle";
import { communityBundle } from "@/communities/bundles/communityBundle";
import { userLikesData } from "@/communities/bundles/userLikesBundle";
import type { Bundle } from "@/core/store";
import { attachmentBundle } from "@/courses/bundles/attachmentBundle";
import { authorsBundle } from "@/courses/bundles/authorsBundle";
import { certificateBundle } from "@/courses/bundles/certificateBundle";
import { enrollmentBundle } from "@/courses/bundles/enrollmentBundle";
import { faqBundle } from "@/courses/bundles/faqBundle";
import { recentlyAddedLessonBundle } from "@/courses/bundles/recentlyAddedLessonBundle";
import { reviewBundle } from "@/courses/bundles/reviewBundle";
import { unsentCompletionsBundle } from "@/courses/bundles/unsentCompletionsBundle";
import { discussionBundle } from "@/discussions/bundles/discussionBundle";
import { notesAndBookmark } from "@/discussions/bundles/notesAndBookmarkBundle";
import { downloaderBundle } from "@/downloads/bundles/downloaderBundle";
import { leaderBoardBundle } from "@/exams/engine/leaderBoardBundle";
import { sectionalComparisonBundle } from "@/exams/engine/sectionalComparisonBundle";
import { testPlayer } from "@/exams/engine/testPlayerBundle";
import { testResultBundle } from "@/exams/engine/testResultBundle";
import { testSeriesAnalyticsBundle } from "@/exams/engine/testSeriesAnalyticsBundle";
import { answerExplanationBundle } from "@/exams/explanation/answerExplanationBundle";
import { supplementsBundle } from "@/exams/supplements/supplementsBundle";
import { FeedsBundle } from "@/newsfeed/bundles/feedsBundle";
import { newsfeedData } from "@/newsfeed/bundles/newsfeedBundle";
import { tagData } from "@/newsfeed/bundles/tagBundle";
import { playHistoryBundle } from "@/player/playHistoryBundle";
import { qrCodeBundle } from "@/player/qr-code/qrCodeBundle";
import { supportBundle } from "@/support/bundles/supportBundle";
import { earlyBundles } from "./earlyBundles";

/**
 * All store bundles that join after the first screen has loaded. They can't have a middleware, because
 * middlewares can only be added when the store is created.
 */
export const laterBundles = (): Bundle[] => [
  ...earlyBundles(),
  enrollmentBundle,
  answerExplanationBundle(),
  subscriptionData,
  certificateBundle,
  discussionBundle(),
  notesAndBookmark(),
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
  supportBundle(),
  newsfeedData,
  FeedsBundle(),
  qrCodeBundle,
  playHistoryBundle,
  walletBundle,
  referralBundle,
  tagData,
  communityBundle,
  userLikesData,
  thankyouBundle(),
  downloaderBundle,
  InstitutePageData,
  AffiliatePageData,
  PaymentHistoryData,
  supplementsBundle,
  unsentCompletionsBundle,
  batchesBundle,
  recentlyAddedLessonBundle,
  analyticsBundle,
  tavoAnalyticsData(),
  pageVisitTrackerBundle,
  seoAndIdMappingBundle,
];
