/*
 * Supplies what the store is created with: an ordered list of bundles and the names of selectors
 * that must exist before their bundles do. `configureStore` passes both to `composeStore`. Two of
 * the bundles take a restored record, so that their part of the first state can already contain
 * the stored session. A bundle with a middleware has to be in this list, because those that join
 * later can't add one.
 */
import { analyticsRecorder } from "@/analytics/bundles/recorderBundle";
import { authBundle } from "@/auth/authBundle";
import { postSignInRouteBundle } from "@/auth/postSignInRoute/postSignInRouteBundle";
import { profileFieldsBundle } from "@/auth/profile/profileFieldsBundle";
import { alertsBundle } from "@/catalog/bundles/alertsBundle";
import { categoryBundle } from "@/catalog/bundles/categoryBundle";
import { postTypesBundle } from "@/catalog/bundles/postTypesBundle";
import { pricingBundle } from "@/catalog/bundles/pricingBundle";
import { productsBundle } from "@/catalog/bundles/productsBundle";
import { promoBundle } from "@/catalog/bundles/promoBundle";
import { segmentBundle } from "@/catalog/bundles/segmentBundle";
import { widgetBundle } from "@/catalog/bundles/widgetBundle";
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
import { courseCompletionStatsBundle } from "@/courses/bundles/courseCompletionStatsBundle";
import { deeplinkPushBundle, inAppNotificationBundle, navigationBundle } from "@/navigation";

/**
 * Both records are optional. `getKvoStore` creates the store again with neither of them if the
 * stored ones make it throw, so the bundles have to start from nothing too.
 */
export interface RestoredRecords {
  /**
   * The name has to equal the key in the store's state, because `confirmedTokenOf` reads this
   * field from stored records and from `getState()` alike.
   */
  authenticationData?: AuthData | null;
  /**
   * Read under its own key and version, so it can be missing while the session is present, and the
   * other way round.
   */
  userAndSchooldata?: UserAndSchoolInitialData | null;
}

/** Selectors that return undefined at first, because the store bundles that define them are loaded later. */
export const awaitedSelectors = [
  "selectCurrentBatchSeo",
  "selectCurrentBundleDetails",
  "selectCurrentBundleId",
  "selectCurrentCourseId",
  "selectCurrentNewsfeedCategoryId",
  "selectCurrentSubscriptionId",
  "selectFeedsCurrentSelectedCategoryId",
] as const;

/**
 * The store bundles that the first screen needs. Start-up hooks, middlewares and persistence run in this
 * order. For example, the middleware for analytics has to run before the one for persistence.
 */
export const firstBundles = (restored: RestoredRecords): Bundle[] => [
  httpBundle,
  authBundle(restored.authenticationData),
  navigationBundle(),
  s3Bundle,
  networkBundle,
  userAndSchoolBundle(restored.userAndSchooldata),
  profileFieldsBundle,
  courseCompletionStatsBundle,
  appTimeBundle,
  sharedInfoBundle,
  appConfigBundle,
  ratingBundle,
  productsBundle(),
  pricingBundle(),
  deeplinkPushBundle,
  analyticsRecorder,
  userActivityData,
  sessionBundle,
  widgetBundle,
  alertsBundle,
  categoryBundle,
  promoBundle,
  postTypesBundle,
  inAppNotificationBundle(),
  segmentBundle,
  persistBundle,
  postSignInRouteBundle(),
];
