import { notifications } from "@/core/constants";
import type { ActionContext, AppStore } from "@/core/store";

/**
 * The id of the product that is being bought. In-app purchases start on product screens, before the checkout has a
 * product. The id of the product on the screen is then used.
 */
export const payedProductId = (app: AppStore): number =>
  app.selectCurrentPaymentCourseId() || app.selectCurrentBundleId() || app.selectCurrentCourseId();

/** The ids of all products whose access changes with a purchase. */
export const soldWith = (productId: number, others: readonly number[] = []): number[] => [
  ...new Set([productId, ...others].filter(Boolean)),
];

/** Marks all products whose access has changed as stale, so that they are fetched again. */
export function announcePurchase({ dispatch }: Pick<ActionContext, "dispatch">, courseIds: number[]): void {
  dispatch({ type: notifications.COURSE_PURCHASED });
  dispatch({ type: notifications.DATA_EXPIRED, courseIds });
}
