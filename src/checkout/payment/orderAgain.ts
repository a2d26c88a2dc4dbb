import type { AppStore } from "@/core/store";
import { payedProductId } from "../bundles/payment/product";

/**
 * Creates another order with the plan, coupon and credits that the checkout shows, for the signed-in learner.
 */
export const orderAgain = (app: AppStore): Promise<void> =>
  app.doFetchOrderSummary({
    courseId: payedProductId(app),
    priceId: app.selectCurrentPriceId(),
    bundleCourseIds: app.selectAllBundleCourseIds(),
    couponCode: app.selectCouponData()?.couponCode,
    walletCredits: app.selectCheckoutCourseData().walletCreditsUsed,
  });
