/**
 * Holds the action type strings for gathering, queueing, sending and restoring events in one
 * frozen object. Keys and strings differ in wording, and VISIT_GATHERED has another prefix than
 * the rest, so refer to the keys instead of composing a string.
 */
export const sendingActions = Object.freeze({
  RECORDED: "@tavoAnalytics/recorded",
  STORE_WATCH_TIME: "@tavoAnalytics/storeWatchTimeAnalytics",
  WATCH_TIME_GATHERED: "@tavoAnalytics/watchTimeGathered",
  VISIT_GATHERED: "@page_visit_tracker/updateTimeSpentOnPage",
  WATCH_TIME_QUEUED: "@tavoAnalytics/sendContentWatchTimeToQueue",
  VISITS_QUEUED: "@tavoAnalytics/sendPageVisitEventToQueue",
  /** Marks the unsent events as those of the learner who has signed out. */
  LEARNER_LEFT: "@tavoAnalytics/learnerLeft",
  SEND: "@tavoAnalytics/sendTAVOEvent",
  SENT: "@tavoAnalytics/sendTAVOEventSuccess",
  SENDING_FAILED: "@tavoAnalytics/sendTAVOEventFailed",
  RESTORED: "@tavoAnalytics/cacheRestoreSuccess",
  BOOKMARK_VISITED: "@tavoAnalytics/pageVisitEvent",
  PAYMENT_INITIATED: "@tavoAnalytics/paymentInitiatedEvent",
} as const);
