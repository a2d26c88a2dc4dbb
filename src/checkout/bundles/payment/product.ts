import { notifications } from "@/core/constants";
import type { ActionContext, AppStore } from "@/core/store";

/** What is being bought: the checkout's own product. Only a purchase in the phone's store begins on other pages. */
export const payedProductId = (app: AppStore): number =>
  app.selectCurrentPaymentCourseId() || app.selectCurrentBundleId() || app.selectCurrentCourseId();

/** All whose access changes with a purchase. */
export const soldWith = (productId: number, others: readonly number[] = []): number[] => [
  ...new Set([productId, ...others].filter(Boolean)),
];

/** Every product whose access has changed is asked for anew. */
export function announcePurchase({ dispatch }: Pick<ActionContext, "dispatch">, courseIds: number[]): void {
  dispatch({ type: notifications.COURSE_PURCHASED });
  dispatch({ type: notifications.DATA_EXPIRED, courseIds });
}
