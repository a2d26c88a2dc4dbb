// biome-ignore lint/suspicious/noExplicitAny: to be told
type Any = { data?: any; error?: any; [member: string]: any };
/**
 * Merges further action types into the global `StoreMessages`. `ActionType` is the union of its
 * keys, so these types can be dispatched and used in reducers, while a misspelt one still fails
 * the type check.
 */
declare global {
  // With `Any` as their data, these actions may carry any member, and the compiler checks neither
  // its name nor its type. A reducer that reads them has to handle absent data itself.
  interface StoreMessages {
    "@analytics/initWithRestoredData": Any;
    "@analytics/playTimeGathered": Any;
    "@analytics/reportingAnalytics": Any;
    "@analytics/reportingAnalyticsFailed": Any;
    "@analytics/reportingAnalyticsSuccess": Any;
    "@deeplinkPush/fcmTokenModified": Any;
    "@deeplinkPush/getIdForSeoTitle": Any;
    "@deeplinkPush/getIdForSeoTitleFailed": Any;
    "@deeplinkPush/getIdForSeoTitleSuccess": Any;
    "@deeplinkPush/initWithRestoredData": Any;
    "@deeplinkPush/registerFcmToken": Any;
    "@deeplinkPush/registerFcmTokenFailed": Any;
    "@deeplinkPush/registerFcmTokenSuccess": Any;
    "@deeplinkPush/restorePushDataFromCache": Any;
    "@inAppNotifications/notificationCount": Any;
    "@inAppNotifications/notificationFailure": Any;
    "@inAppNotifications/notificationFetch": Any;
    "@inAppNotifications/notificationLastActiveTs": Any;
    "@inAppNotifications/notificationSuccess": Any;
    "@inAppNotifications/updateUserLastVisitedTs": Any;
    "@page_visit_tracker/updateTimeSpentOnPage": Any;
    "@seoToIdMapping/cacheRestoreSuccess": Any;
    "@tavoAnalytics/cacheRestoreSuccess": Any;
    "@tavoAnalytics/learnerLeft": Any;
    "@tavoAnalytics/pageVisitEvent": Any;
    "@tavoAnalytics/paymentInitiatedEvent": Any;
    "@tavoAnalytics/prepareTAVOEvent": Any;
    "@tavoAnalytics/recorded": Any;
    "@tavoAnalytics/sendContentWatchTimeToQueue": Any;
    "@tavoAnalytics/sendPageVisitEventToQueue": Any;
    "@tavoAnalytics/sendTAVOEvent": Any;
    "@tavoAnalytics/sendTAVOEventFailed": Any;
    "@tavoAnalytics/sendTAVOEventSuccess": Any;
    "@tavoAnalytics/storeWatchTimeAnalytics": Any;
    "@tavoAnalytics/watchTimeGathered": Any;
  }
}

/**
 * Makes the file a module, as it has no other import or export. TypeScript accepts `declare
 * global` only inside a module, and `Any` would otherwise become a global type.
 */
export {};
