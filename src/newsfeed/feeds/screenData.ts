/*
 * Names the store values that the newsfeed needs and arranges them into the data for its screens.
 * The name lists drive both the values and the types: `constructFeedsData` takes the values of all
 * names and groups them into post data, navigation data, and school and user data. School settings
 * come from the configuration at each call, not from the store values passed in.
 */
import { getCustomerConfig, getSchoolConfig } from "@/core/config";
import { paymentType, SCHOOL_PRICING_MODELS } from "@/core/constants";
import type { Connected } from "@/core/store";
import { getAppDisplayVersion } from "@/core/utils";
import { getNavigationConfigs } from "@/navigation";

/**
 * `as const` keeps the literal names, from which the types below are derived. A new name here also
 * adds its value to `FeedsBundleData`.
 */
const postNames = [
  "selectFeedsAllPostDetailedData",
  "selectFeedsBookMarksData",
  "selectFeedsBookMarkedPostDetails",
  "selectFeedsBookmarksFetchStatus",
  "selectFeedsBookMarkedPosts",
  "selectFeedsUserLikedPosts",
  "selectFeedsPostTypesDetails",
  "selectFeedsCurrentPostTypeId",
  "selectFeedsAllPostFetchStatus",
  "selectFeedsAllPostFetchType",
  "selectFeedsAllPostTotalPages",
  "selectFeedsAllPostCurrentPage",
  "selectFeedsAllPostPostIds",
  "selectFeedsAllPostError",
  "selectFeedsCurrentSelectedCategoryId",
  "selectPostTypesDetailsById",
  "selectCurrentFeedDetails",
  "selectCurrentFeedsPostError",
  "selectCurrentFeedsPostFetchStatus",
  "selectCurrentFeedsPostContentDetail",
  "selectCurrentFeedDetailedData",
  "selectCurrentFeedsPostContentType",
  "selectCurrentFeedCourseContent",
  "selectCurrentFeedLessonContent",
  "selectCurrentFeedQuizContent",
  "selectCurrentFeedQuestionContent",
  "selectCurrentFeedsPostTypeDetails",
  "selectFeedsFeedsListDataForSelectedPostTypes",
  "selectCurrentPostTypeFeedsFetchStatus",
  "selectCurrentPostTypeFeedsFetchType",
  "selectCurrentPostTypeFeedsPostIds",
  "selectCurrentPostTypeFeedsError",
] as const;

/**
 * Kept apart from the post names, so that these values don't become part of the `FeedsBundleData`
 * type.
 */
const learnerNames = [
  "selectSharedUserProfilePhoto",
  "selectSharedUserName",
  "selectSharedIsUserLoggedIn",
  "selectUserSelectedDownloadDir",
  "selectInAppNotificationsLatestCount",
] as const;

export const feedsNames = [...postNames, ...learnerNames] as const;

/**
 * Covers the post values only. At run time the object also holds the learner's name, photo and
 * download folder, which the cast in `constructFeedsData` hides.
 */
export type FeedsBundleData = Connected<(typeof postNames)[number]>;
type FeedsValues = Connected<(typeof feedsNames)[number]>;

export function constructFeedsData(store: FeedsValues, screenLabel?: string) {
  // These two are taken out of `rest`, so they reach the screen only through their own fields in
  // the result.
  const { inAppNotificationsLatestCount, sharedIsUserLoggedIn, ...rest } = store;
  const customerConfigData = getCustomerConfig();
  // With a pricing model other than the two compared below, `isSubscriptionMode` and `isOTPMode`
  // are both false. A missing `PAYMENT_TYPE` makes `isInAppEnabled` false, and `Number` lets a
  // numeric string match as well.
  const { pricing_model, PAYMENT_TYPE } = customerConfigData;
  return {
    feedsBundleData: rest as FeedsBundleData,
    navigationData: {
      screenLabel,
      isDrawerEnabled: getNavigationConfigs(sharedIsUserLoggedIn).drawerConfig.isDrawerRequired,
      appDisplayVersion: getAppDisplayVersion(),
    },
    schoolAndUserData: {
      userSelectedDownloadDir: store.userSelectedDownloadDir,
      isSubscriptionMode: pricing_model === SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE,
      isOTPMode: pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT,
      /** True if the school takes payments itself. In `constructNewsfeedData`, the same name means the opposite. */
      isInAppEnabled: Boolean(PAYMENT_TYPE) && Number(PAYMENT_TYPE) !== paymentType.IN_APP_PAYMENT,
      showFullWidthImage: Boolean(getSchoolConfig().SHOW_FULL_WIDTH_IMAGE_IN_TEST),
      sharedUserProfilePhoto: store.sharedUserProfilePhoto,
      sharedUserName: store.sharedUserName,
      sharedIsUserLoggedIn,
    },
    customerConfigData,
    inAppNotificationsLatestCount,
  };
}
/**
 * Derived from the function, so a field added to its result is known to the screens without a
 * second declaration.
 */
export type FeedsScreenData = ReturnType<typeof constructFeedsData>;
