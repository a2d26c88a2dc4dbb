/*
 * Builds the one data object that the store's screens render from. `storeNames` says which
 * selectors to connect, `StoreValues` is the type derived from those names, and
 * `constructStoreData` combines the connected values with the school config, the customer config
 * and the app version. The configs are read anew at each call, so a change in them shows up when
 * the object is next built.
 */
import { getCustomerConfig, getSchoolConfig } from "@/core/config";
import { paymentType, SCHOOL_PRICING_MODELS } from "@/core/constants";
import type { Connected } from "@/core/store";
import { getAppDisplayVersion } from "@/core/utils";
import { getNavigationConfigs } from "@/navigation";
import { device } from "@/platform/device";

/**
 * `as const` keeps the names as literals, from which `StoreValues` derives its keys. The values
 * arrive without the prefix: `selectPricing` becomes `store.pricing`. A value that
 * `constructStoreData` reads needs its selector in this list.
 */
export const storeNames = [
  "selectAllProductIds",
  "selectCategoryData",
  "selectProductsList",
  "selectSharedIsUserLoggedIn",
  "selectSharedUserName",
  "selectSharedUserProfilePhoto",
  "selectPricing",
  "selectProductsError",
  "selectLegacyProducts",
  "selectEnrolledCourses",
  "selectUnEnrolledCourses",
  "selectProductsFetchStatus",
  "selectCourseCompletionStatsRaw",
  "selectAllEnrolledIds",
  "selectSegmentData",
  "selectInAppNotificationsLatestCount",
] as const;

type StoreValues = Connected<(typeof storeNames)[number]>;

/**
 * Whether the school rewards learners for inviting others. There are no rewards on iOS, and none if the school sells
 * its products through the phone's app store.
 */
export function checkIfReferralCodeRequired(): boolean {
  const { is_wallet_enabled, is_referral_enabled } = getSchoolConfig();
  // `Number` lets a numeric string match as well. An undefined setting becomes NaN, which equals
  // nothing, so it doesn't count as in-app payment.
  const isInApp = Number(getCustomerConfig().PAYMENT_TYPE) === paymentType.IN_APP_PAYMENT;
  return Boolean(is_wallet_enabled && is_referral_enabled) && !device.isIos && !isInApp;
}

export function constructStoreData(store: StoreValues, screenLabel?: string) {
  const customerConfigData = getCustomerConfig();
  const { pricing_model, HERO_HEADER } = customerConfigData;
  const { sharedIsUserLoggedIn, sharedUserName, sharedUserProfilePhoto } = store;
  // `shouldShowLegacyProducts` is true as soon as one legacy list has an id: `{ a: [], b: [7] }`
  // gives true, while empty lists give false. The two pricing modes are both false if the school
  // uses another model.
  return {
    segmentData: store.segmentData,
    isDrawerEnabled: getNavigationConfigs(sharedIsUserLoggedIn).drawerConfig.isDrawerRequired,
    isOTPMode: pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT,
    isSubscriptionMode: pricing_model === SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE,
    shouldShowLegacyProducts: Object.values(store.legacyProducts).some((ids) => ids.length > 0),
    productsFetchStatus: store.productsFetchStatus,
    productsError: store.productsError,
    isReferralCodeRequired: checkIfReferralCodeRequired(),
    isCategoryEnabled: getSchoolConfig().is_category_enabled,
    customerConfigHasHeroHeader: HERO_HEADER,
    screenLabel,
    coursesData: {
      allProductIds: store.allProductIds,
      courses: store.productsList,
      enrolledCourses: store.enrolledCourses,
      unEnrolledCourses: store.unEnrolledCourses,
      courseCompletionStatsRaw: store.courseCompletionStatsRaw,
      allEnrolledIds: store.allEnrolledIds,
    },
    categoryData: store.categoryData,
    pricing: store.pricing,
    userData: { sharedIsUserLoggedIn, sharedUserName, sharedUserProfilePhoto },
    customerConfigData,
    appDisplayVersion: getAppDisplayVersion(),
    inAppNotificationsLatestCount: store.inAppNotificationsLatestCount,
  };
}
/**
 * Derived from the return value, so a field that is added above reaches the screens' types without
 * a second declaration.
 */
export type StoreScreenData = ReturnType<typeof constructStoreData>;
