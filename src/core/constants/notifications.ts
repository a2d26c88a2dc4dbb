import type { Bare } from "@/core/store";

/** Action types for events that concern the whole app. Any store bundle can react to them. */
export const notifications = Object.freeze({
  NAVIGATION_CHANGED: "@notifications/navigationChanged",
  SUB_NAVIGATION_CHANGED: "@notifications/subNavigationChanged",
  CLEAR_CACHE: "@notifications/clearCache",
  USER_SIGNEDIN: "@notifications/userSignedin",
  USER_SIGNEDOUT: "@notifications/userSignedout",
  AUTH_TOKEN_EXPIRED: "@notifications/authTokenExpired",
  PASSWORD_CHANGED: "@notifications/passwordChanged",
  DATA_EXPIRED: "@notifications/dataExpired",
  COURSE_PURCHASED: "@notifications/coursePurchased",
  UPDATE_RECENTLY_ACCESSED_PRODUCT: "@notifications/updateRecentlyAccessedProduct",
  NEW_USER_LIKE_ADDED: "@notifications/newUserLikeAdded",
  USER_LIKE_REMOVED: "@notifications/userLikeRemoved",
  PROFILE_UPDATED: "@notifications/profileUpdated",
  MARKETING_EMAIL_SUBSCRIPTION_CHANGED: "@notifications/marketingEmailSubscriptionChanged",
  STORAGE_DIR_CHANGED: "@notifications/storageDirChanged",
  DOWNLOAD_QUALITY_CHANGED: "@notifications/downloadQualityChanged",
  STORAGE_PERMISSION_GRANTED: "@notifications/storagePermissionGranted",
  ADDRESS_UPDATED: "@notifications/addressUpdated",
  CONTINUE_REACTOR: "@notifications/continueReactor",
  REMOVE_LOCAL_SEGMENT: "@courses/removeLocalSegment",
  SET_POST_SIGNIN_ROUTE: "@auth/setPostSigninRoute",
  CLEAR_COURSE_STATS_DATA: "@courseStats/clearCourseCompletionstats",
  SSR_RESOLVED: "@notifications/ssrResolved",
  SSR_RESOLVING: "@notifications/ssrResolving",
  SSR_RERESOLVE: "@notifications/ssrReResolve",
} as const);

declare global {
  // Actions whose data has a type from a feature's folder are declared in the folder of that feature.
  interface StoreMessages {
    /**
     * Fetched data may be stale. `isRefresh` means that the learner asked for a refresh, so visible data stays until
     * the new data arrives.
     */
    [notifications.CLEAR_CACHE]: { isRefresh?: boolean };
    [notifications.DATA_EXPIRED]: { courseIds?: readonly number[] };
    [notifications.COURSE_PURCHASED]: Bare;
    [notifications.REMOVE_LOCAL_SEGMENT]: Bare;
    [notifications.CONTINUE_REACTOR]: Bare;
    [notifications.CLEAR_COURSE_STATS_DATA]: Bare;
    [notifications.ADDRESS_UPDATED]: Bare;
    [notifications.STORAGE_PERMISSION_GRANTED]: Bare;
    [notifications.USER_SIGNEDOUT]: Bare;
    /** The server no longer accepts the learner's token. `USER_SIGNEDOUT` follows. */
    [notifications.AUTH_TOKEN_EXPIRED]: Bare;
    /**
     * The learner has changed the password and has to sign in again. Unsent drafts are kept for this sign-in.
     * `USER_SIGNEDOUT` follows.
     */
    [notifications.PASSWORD_CHANGED]: Bare;
  }
}

/** Despite their names, these actions make the store fetch the data of a widget. */
export const widgetNotifications = Object.freeze({
  ALERT_LOADED: "@widget/alertWidget",
  CATEGORY_LOADED: "@widget/categoryWidget",
  RECENTS_LOADED: "@widget/recentWidget",
  PROMO_LOADED: "@widget/promoLoaded",
  HALL_OF_FAME_LOADED: "@widget/hallOfFameLoaded",
  POST_TYPES_LOADED: "@widget/postTypesLoaded",
} as const);

export const network_actions = Object.freeze({
  ONLINE: "@network/online",
  OFFLINE: "@network/offline",
  POOR_SPEED: "@network/poorSpeed",
  GOOD_SPEED: "@network/goodSpeed",
  CHECKING_SPEED: "@network/checkingSpeed",
} as const);

export const uploaderEvents = Object.freeze({
  UPLOADING: "@upload/uploading",
  SUCCESS: "@upload/success",
  FAILURE: "@upload/failed",
  CLOSED: "@upload/serviceClosed",
} as const);

export const ssrResolveState = Object.freeze({
  IDLE: 0,
  RESOLVING: 1,
  RESOLVED: 2,
} as const);
