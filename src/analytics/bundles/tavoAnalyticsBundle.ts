import { type Bundle, doNothing, stateBundle } from "@/core/store";
import type { WatchTimeReport } from "@/courses";

declare global {
  interface StoreStates {
    tavoAnalyticsData: Record<string, unknown>;
  }
  interface StoreActions {
    doStoreWatchTimeAnalyticsEvents(report: WatchTimeReport): void;
    /** Missing ids are sent as 0. */
    doSendBookmarkVisitedEvent(visit: {
      post_id: number;
      bookmark_id: number;
      category_id: number;
      product_type: number | undefined;
      subProduct_id?: number;
    }): void;
    doSendPaymentInitiatedEvent(
      courseId: number,
      courseType: number,
      amount: number,
      pricingId: number,
      pricingPlanType: string,
      paymentSessionTs: number,
    ): void;
  }
}

/** Learning events waiting to be sent. */
export const tavoAnalyticsData: Bundle = {
  ...stateBundle("tavoAnalyticsData", {}),
  doStoreWatchTimeAnalyticsEvents: doNothing,
  doSendBookmarkVisitedEvent: doNothing,
  doSendPaymentInitiatedEvent: doNothing,
};
