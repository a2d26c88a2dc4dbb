import type { AppStore } from "@/core/store";
import { payedProductId } from "../bundles/payment/product";

/** Has the platform make another order of what the checkout shows, for whoever is signed in. */
export const orderAgain = (app: AppStore): Promise<void> =>
  app.doFetchOrderSummary({
    courseId: payedProductId(app),
    priceId: app.selectCurrentPriceId(),
    bundleCourseIds: app.selectAllBundleCourseIds(),
    couponCode: app.selectCouponData()?.couponCode,
    walletCredits: app.selectCheckoutCourseData().walletCreditsUsed,
  });
