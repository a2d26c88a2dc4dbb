import type { AppStore } from "@/core/store";

/** What is being bought: the checkout's own product. Only a purchase in the phone's store begins on other pages. */
export const payedProductId = (app: AppStore): number =>
  app.selectCurrentPaymentCourseId() || app.selectCurrentBundleId() || app.selectCurrentCourseId();

/** All whose access changes with a purchase. */
export const soldWith = (productId: number, others: readonly number[] = []): number[] => [
  ...new Set([productId, ...others].filter(Boolean)),
];
