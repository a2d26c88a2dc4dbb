/*
 * Gives the checkout screen its store values, the validity of the course and the actions behind
 * its buttons. The hook subscribes to the selected values, while the actions read the store again
 * when they run and so work with the current coupon, price and user. Coupons, wallet credits and
 * retries all go through the store, and their results come back through the subscription. The
 * wallet summary is loaded here as well, once a learner is signed in and credits can be used.
 */
import { useEffect, useMemo } from "react";
import { getCustomerConfig } from "@/core/config";
import { couponCode as couponRules, fetchStatus } from "@/core/constants";
import { CourseType } from "@/core/enums";
import { type AppStore, useAppStore, useStore } from "@/core/store";
import { getWebViewAddress } from "@/core/webview";
import { getOverallValidity } from "@/courses";
import { t } from "@/i18n";
import { isLastScreen, navigateBack } from "@/navigation";
import { payedProductId } from "../bundles/payment/product";
import { navigateToTelegramdashboard, replaceToSignin } from "../navigation";
import { isWalletRequired } from "./school";

/** Waits for a pending price request, because the next request builds on its result. */
function untilPriced(app: AppStore): Promise<void> {
  // Any status other than in progress ends the wait, so a failed price request doesn't block the
  // next one.
  const isBusy = () => app.selectPaymentFetchStatus() === fetchStatus.IN_PROGRESS;
  if (!isBusy()) return Promise.resolve();
  return new Promise((resolve) => {
    // Unsubscribes before resolving, so that later store changes no longer reach this listener.
    const stop = app.subscribe(() => {
      if (isBusy()) return;
      stop();
      resolve();
    });
  });
}

/** Number of screens to close to get from the checkout back to the dashboard. */
const STEPS_TO_DASHBOARD = 3;

function goBack(app: AppStore, isFromPlans: boolean): void {
  const isPaid = app.selectPurchaseStage() === "paid";
  // A paid checkout that was opened from the plans closes up to 3 screens, any other checkout
  // closes 1. The loop stops early at the last screen, because nothing is left to go back to.
  for (let left = isPaid && isFromPlans ? STEPS_TO_DASHBOARD : 1; left > 0 && !isLastScreen(); left--)
    navigateBack();
}

function leave(app: AppStore, isFromPlans: boolean): void {
  // Has to run before the reset, because it reads the purchase stage to decide how many screens to
  // close.
  goBack(app, isFromPlans);
  app.doInitializePaymentToDefault();
}

/** After a purchase, opens the Telegram group, closes the checkout, or lets a visitor sign in to the new account. */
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
  /** Closes the checkout and resets the purchase. */
  leave: () => leave(app, isFromPlans),
  goOn: (isDarkMode: boolean) => goOn(app, isFromPlans, isDarkMode),
  submitCoupon: async (code: string) => {
    // An empty code skips the length check and is passed on to the store.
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
    // Read after the wait, so that a coupon set by the pending request is included.
    const code = app.selectCouponData()?.couponCode;
    return app.doFetchCourseDetailsCheckout(payedProductId(app), code, app.selectCurrentPriceId(), amount);
  },
  /** Fetches the price without wallet credits, because they may have caused the error. */
  tryAgain: () => {
    const code = app.selectCouponData()?.couponCode;
    void app.doFetchCourseDetailsCheckout(payedProductId(app), code, app.selectCurrentPriceId());
  },
});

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
    // Runs again when the visitor signs in during the checkout, because the user id and the
    // sign-in state are dependencies.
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
