import { useEffect, useMemo } from "react";
import { getCustomerConfig } from "@/core/config";
import { couponCode as couponRules, fetchStatus } from "@/core/constants";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import { getWebViewAddress } from "@/core/webview";
import { getOverallValidity } from "@/courses";
import { t } from "@/i18n";
import { isLastScreen, navigateBack } from "@/navigation";
import { CourseType } from "@/ui-mobile/enums";
import { payedProductId } from "../bundles/payment/product";
import { navigateToTelegramdashboard, replaceToSignin } from "../navigation";
import { isWalletRequired } from "./school";

/** A price is asked for one change at a time: the next one builds on the last. */
function untilPriced(app: AppStore): Promise<void> {
  const isBusy = () => app.selectPaymentFetchStatus() === fetchStatus.IN_PROGRESS;
  if (!isBusy()) return Promise.resolve();
  return new Promise((resolve) => {
    const stop = app.subscribe(() => {
      if (isBusy()) return;
      stop();
      resolve();
    });
  });
}

/** How many screens lie between the checkout and where a purchase leads back to. */
const STEPS_TO_DASHBOARD = 3;

function goBack(app: AppStore, isFromPlans: boolean): void {
  const isPaid = app.selectPurchaseStage() === "paid";
  for (let left = isPaid && isFromPlans ? STEPS_TO_DASHBOARD : 1; left > 0 && !isLastScreen(); left--)
    navigateBack();
}

function leave(app: AppStore, isFromPlans: boolean): void {
  goBack(app, isFromPlans);
  app.doInitializePaymentToDefault();
}

/** After a purchase: to the group that was bought, back to the product, or for visitors to their new account. */
function goOn(app: AppStore, isFromPlans: boolean, isDarkMode: boolean): void {
  const { courseType, courseSeoTitle } = app.selectOrderSummaryData()?.courseData ?? {};
  if (courseType === CourseType.TELEGRAM) {
    const page = `${getCustomerConfig().WEB_URL}/learn/${courseSeoTitle}`;
    const uri = getWebViewAddress(page, "", app.selectSignedInLearner(), isDarkMode);
    return void navigateToTelegramdashboard({ uri });
  }
  if (app.selectSharedIsUserLoggedIn()) leave(app, isFromPlans);
  else replaceToSignin();
}

const createActions = (app: AppStore, isFromPlans: boolean) => ({
  goBack: () => goBack(app, isFromPlans),
  /** Ends the purchase. */
  leave: () => leave(app, isFromPlans),
  goOn: (isDarkMode: boolean) => goOn(app, isFromPlans, isDarkMode),
  submitCoupon: async (code: string) => {
    if (code && code.length < couponRules.MIN_COUPON_CODE_LENGTH)
      return { message: t("payment:couponLength") };
    return app.doApplyCoupon({
      couponCode: code,
      courseId: payedProductId(app),
      userId: app.selectSharedUserId(),
      currentPriceId: app.selectCurrentPriceId(),
    });
  },
  useCredits: async (amount: number) => {
    await untilPriced(app);
    const code = app.selectCouponData()?.couponCode;
    return app.doFetchCourseDetailsCheckout(payedProductId(app), code, app.selectCurrentPriceId(), amount);
  },
  /** Asks for the price once more, without the credits that may have been refused. */
  tryAgain: () => {
    const code = app.selectCouponData()?.couponCode;
    void app.doFetchCourseDetailsCheckout(payedProductId(app), code, app.selectCurrentPriceId());
  },
});

/** What the checkout shows, and what can be done there. */
export function useCheckout(isFromPlans: boolean) {
  const app = useAppStore();
  const store = useStore(
    "selectCheckoutCourseData",
    "selectPurchaseStage",
    "selectPaymentFetchStatus",
    "selectOrderSummaryData",
    "selectOrderSummaryError",
    "selectCouponData",
    "selectPaymentVerifyData",
    "selectIsCodeFromAffiliateUrl",
    "selectWalletDataSummary",
    "selectSharedIsUserLoggedIn",
    "selectSharedUserId",
    "selectSharedUserProfilePhoto",
  );
  const { sharedIsUserLoggedIn, sharedUserId } = store;
  useEffect(() => {
    if (sharedIsUserLoggedIn && isWalletRequired()) void app.doFetchWalletSummary(sharedUserId);
  }, [app, sharedIsUserLoggedIn, sharedUserId]);
  const { endDate, validity, courseType } = store.checkoutCourseData;
  return {
    ...store,
    app,
    overallValidity: getOverallValidity(endDate ?? null, validity, courseType),
    actions: useMemo(() => createActions(app, isFromPlans), [app, isFromPlans]),
  };
}

export type Checkout = ReturnType<typeof useCheckout>;
