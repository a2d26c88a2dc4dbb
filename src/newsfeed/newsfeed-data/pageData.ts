/*
 * Turns the values of the newsfeed selectors into the props that a newsfeed page works with.
 * `newsfeedNames` lists the selectors to connect, `NewsfeedValues` derives the type of the
 * connected values from it, and `constructNewsfeedData` combines those values with the customer
 * config. The raw fetch status and loading step are reduced to one list status by `getListStatus`.
 */
import { getCustomerConfig, isSwitchedOn } from "@/core/config";
import { type FetchStatus, fetchStatus, paymentType, SCHOOL_PRICING_MODELS } from "@/core/constants";
import type { Connected } from "@/core/store";
import { getAppDisplayVersion } from "@/core/utils";
import { getNavigationConfigs } from "@/navigation";
import { NewsfeedStates } from "./constants";

/**
 * A new name here also adds its value to `NewsfeedValues`. This needs `as const`, which keeps the
 * names as literal types.
 */
export const newsfeedNames = [
  "selectNewsfeedAllPosts",
  "selectCurrentNewsfeedPost",
  "selectNewsfeedBookmarks",
  "selectNewsfeedBookmarkPosts",
  "selectNewsfeedPostTypes",
  "selectNewsfeedNewFetchStatus",
  "selectNewsfeedPostFetchStatus",
  "selectNewsfeedNewError",
  "selectNewsfeedPostError",
  "selectNewsfeedState",
  "selectTagsList",
  "selectSharedIsUserLoggedIn",
  "selectSharedUserProfilePhoto",
] as const;

type NewsfeedValues = Connected<(typeof newsfeedNames)[number]>;

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;
const { FETCH_ALL_POSTS, FETCH_POST_DETAIL, FETCH_PROMOS_POSTS } = NewsfeedStates;
const lastSteps: readonly number[] = [FETCH_ALL_POSTS, FETCH_POST_DETAIL, FETCH_PROMOS_POSTS];

/** The list counts as loaded once the last loading step of the screen has succeeded. */
export function getListStatus(status: FetchStatus, step: number): FetchStatus {
  if (status === FAILED) return FAILED;
  // While the switch is off, no reactor starts a loading step and the status could stay IDLE, so
  // the page would wait forever.
  if (!isSwitchedOn(getCustomerConfig().is_newsfeed_migrated)) return SUCCESS;
  // IDLE also occurs between two steps. It is reported as IN_PROGRESS, so the page keeps loading
  // until the chain ends.
  return status === SUCCESS && lastSteps.includes(step) ? SUCCESS : IN_PROGRESS;
}

export function constructNewsfeedData(store: NewsfeedValues) {
  // The bookmarks' own status treats IDLE as SUCCESS, because a finished bookmarks step leaves
  // IDLE behind for the next step.
  const { newsfeedNewFetchStatus: status, newsfeedState: step, sharedIsUserLoggedIn } = store;
  const customerConfigData = getCustomerConfig();
  // `PAYMENT_TYPE` is parsed below, so the text "1" and the number 1 compare alike.
  const { pricing_model, PAYMENT_TYPE } = customerConfigData;
  return {
    newsfeedData: {
      newsfeedPosts: store.newsfeedAllPosts,
      newsfeedPost: store.currentNewsfeedPost,
      newsfeedBookmarks: store.newsfeedBookmarks,
      newsfeedBookmarkPosts: store.newsfeedBookmarkPosts,
      newsfeedPostTypesById: Object.fromEntries(store.newsfeedPostTypes.map((type) => [type.id, type])),
      newsfeedError: store.newsfeedNewError,
      tagsList: store.tagsList,
      isFetchAllPostInProgress: step === FETCH_ALL_POSTS && status === IN_PROGRESS,
      sharedIsUserLoggedIn,
      sharedUserProfilePhoto: store.sharedUserProfilePhoto,
    },
    newsfeedFetchStatus: getListStatus(status, step),
    newsfeedBookmarkFetchStatus: status === IDLE ? SUCCESS : status,
    newsfeedPostFetchStatus: store.newsfeedPostFetchStatus,
    newsfeedPostError: store.newsfeedPostError,
    isOTPMode: pricing_model === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT,
    /** True if the app store handles payments. In `constructFeedsData`, the same name means the opposite. */
    isInAppEnabled: Number.parseInt(String(PAYMENT_TYPE), 10) === paymentType.IN_APP_PAYMENT,
    isDrawerEnabled: getNavigationConfigs(sharedIsUserLoggedIn).drawerConfig.isDrawerRequired,
    customerConfigData,
    appDisplayVersion: getAppDisplayVersion(),
  };
}
export type NewsfeedPageData = ReturnType<typeof constructNewsfeedData>;
