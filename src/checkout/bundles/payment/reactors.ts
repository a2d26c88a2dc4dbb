import { cacheRestoreState, navigatorScreens as screens } from "@/core/constants";
import { type Bundle, createSelector } from "@/core/store";
import { isWebPlatformBasedApp } from "@/core/utils";
import { device } from "@/platform/device";
import { soldWith } from "./product";

const STORE_PAGES: readonly (string | null)[] = [screens.COURSE_DETAILS, screens.SUBSCRIPTION_PLANS];

type Reactors = Pick<
  Bundle,
  | "reactShouldFetchPaymentFlow"
  | "reactShouldVerifyPaymentData"
  | "reactShouldFindLostReceipt"
  | "reactShouldGetInAppProducts"
>;

export const reactors: Reactors = {
  reactShouldFetchPaymentFlow: createSelector(
    "selectNavigationCurrentScreen",
    "selectViewerLocation",
    "selectPaymentRaw",
    "selectCurrentCourseId",
    (screen, location, payment, currentCourseId) => {
      const { stage, coupon, priceId, courseData } = payment;
      const courseId = payment.courseId || currentCourseId;
      if (screen !== screens.FAST_CHECKOUT || !location || !courseId) return undefined;
      // A price for another location is stale. It isn't replaced while an order or a payment is pending, because the
      // learner has to pay the price that was shown.
      const isStale = (stage === "priced" || stage === "closed") && courseData.location !== location;
      if (stage !== "choosing" && stage !== "couponRefused" && !isStale) return undefined;
      const args = [courseId, coupon.couponData?.couponCode, priceId, courseData.walletCreditsUsed] as const;
      return { actionCreator: "doFetchCourseDetailsCheckout", args: [...args] };
    },
  ),
  reactShouldVerifyPaymentData: createSelector(
    "selectPaymentRaw",
    "selectSharedIsUserLoggedIn",
    "selectCurrentSubscriptionId",
    "selectCurrentBundleId",
    "selectCurrentCourseId",
    "selectAllBundleCourseIds",
    (payment, isLoggedIn, subscriptionId, bundleId, currentCourseId, bundleCourseIds) => {
      const { user, orderSummary, purchaseData } = payment;
      if (payment.stage !== "charged" || !(isLoggedIn || user)) return undefined;
      const productId = payment.courseId || subscriptionId || bundleId || currentCourseId;
      const courseIds = soldWith(productId, bundleCourseIds);
      const order = orderSummary.orderSummaryData;
      const paid = { purchase: purchaseData.data, productId, courseIds, order, buyer: user };
      return { actionCreator: "doVerifyPayment", args: [paid] };
    },
  ),
  /**
   * When a learner's session ends, the receipt is cleared, but the stage stays "paid". After the next sign-in, the app
   * therefore checks whether the learner has the product, and opens it.
   */
  reactShouldFindLostReceipt: createSelector(
    "selectNavigationCurrentScreen",
    "selectSharedIsUserLoggedIn",
    "selectPaymentRaw",
    (screen, isLoggedIn, payment) =>
      screen === screens.FAST_CHECKOUT && isLoggedIn && payment.stage === "paid" && !payment.verify.verifyData
        ? { actionCreator: "doLookForPurchase", args: [payment.courseId] }
        : undefined,
  ),
  /** Restores an App Store purchase that the server hasn't confirmed yet because the app was closed too early. */
  reactShouldGetInAppProducts: createSelector(
    "selectNavigationCurrentScreen",
    "selectPaymentRestoreState",
    "selectCurrentSubscriptionId",
    "selectCurrentBundleId",
    "selectCurrentCourseId",
    "selectPricing",
    (screen, restored, subscriptionId, bundleId, courseId, pricing) => {
      const productId = subscriptionId || bundleId || courseId;
      if (!device.isIos || isWebPlatformBasedApp || !STORE_PAGES.includes(screen)) return undefined;
      return productId && pricing[productId] && restored === cacheRestoreState.NOT_RESTORED
        ? { actionCreator: "doRestoreInappData", args: [productId, pricing] }
        : undefined;
    },
  ),
};
