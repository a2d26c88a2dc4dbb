/*
 * Lists the selectors that the home screens need and shapes their values into one data object.
 * HomeFunction passes homeNames to the store hook and the result to constructHomeData, which adds
 * the school's configuration, the app version and flags derived from both.
 */
import { getCustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";
import type { Connected } from "@/core/store";
import { getAppDisplayVersion } from "@/core/utils";
import { getNavigationConfigs } from "@/navigation";

/**
 * A value is read under its selector's name without "select", so "selectAllProductIds" arrives as
 * allProductIds. A new field in constructHomeData needs its selector here first. The literal types
 * kept by "as const" let the compiler check this.
 */
export const homeNames = [
  "selectAllProductIds",
  "selectProductsFetchStatus",
  "selectProductsList",
  "selectProductsError",
  "selectLegacyProducts",
  "selectEnrolledCourses",
  "selectUnEnrolledCourses",
  "selectCategoryData",
  "selectPricing",
  "selectCourseCompletionStatsRaw",
  "selectSharedIsUserLoggedIn",
  "selectSharedUserProfilePhoto",
  "selectInAppNotificationsLatestCount",
] as const;

type HomeStore = Connected<(typeof homeNames)[number]>;

/** Data for the screens with the learner's products. */
export function constructHomeData(store: HomeStore, screenLabel?: string) {
  const customerConfigData = getCustomerConfig();
  const { pricing_model } = customerConfigData;
  // The product list is passed on under the name courses, whatever the kinds of its products. The
  // flag for legacy products is set as soon as one of their id lists has an entry: with one list
  // empty and another holding [7] it is true, with empty lists alone it is false.
  return {
    isDrawerEnabled: getNavigationConfigs(store.sharedIsUserLoggedIn).drawerConfig.isDrawerRequired,
    productFetchStatus: store.productsFetchStatus,
    isOTPMode: pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT,
    screenLabel,
    coursesData: {
      allProductIds: store.allProductIds,
      courses: store.productsList,
      categoryData: store.categoryData,
      enrolledCourses: store.enrolledCourses,
      unEnrolledCourses: store.unEnrolledCourses,
      legacyProducts: store.legacyProducts,
      productsError: store.productsError,
      courseCompletionStatsRaw: store.courseCompletionStatsRaw,
    },
    pricing: store.pricing,
    userData: {
      sharedIsUserLoggedIn: store.sharedIsUserLoggedIn,
      sharedUserProfilePhoto: store.sharedUserProfilePhoto,
    },
    shouldShowLegacyProducts: Object.values(store.legacyProducts).some((ids) => ids.length > 0),
    customerConfigData,
    appDisplayVersion: getAppDisplayVersion(),
    inAppNotificationsLatestCount: store.inAppNotificationsLatestCount,
  };
}
export type HomeData = ReturnType<typeof constructHomeData>;
