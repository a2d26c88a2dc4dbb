/*
 * Gives the rest of the app read access to the payment state without revealing its layout. The
 * selectors compute no new objects: they return stored values, turn optional flags into booleans
 * or look up the current stage in the `stages` table.
 */
import type { Bundle, SelectorName } from "@/core/store";
import { stages } from "./stages";

export const selectors: Pick<Bundle, Extract<SelectorName, keyof PaymentSelectors>> = {
  selectPaymentRaw: (state) => state.payment,
  selectPaymentGatewayCalled: (state) => state.payment.paymentGatewayCalled,
  // A new coupon request doesn't reset this flag, so it can still be true for the previous code
  // while the next one is being checked.
  selectIsCouponApplied: (state) => Boolean(state.payment.isCouponApplied),
  selectCheckoutCourseData: (state) => state.payment.courseData,
  selectInProgressPayment: (state) => Boolean(state.payment.inProgressPayment),
  selectPaymentRestoreState: (state) => state.payment.cacheRestoreState,
  selectPurchaseStage: (state) => state.payment.stage,
  // Each stage maps to a pair of step and fetch status. Different stages can share a pair:
  // `unanswered` and `refused` both give PAYMENT_VERIFY and FAILED, so only `selectPurchaseStage`
  // tells them apart.
  selectCurrentPaymentState: (state) => stages[state.payment.stage][0],
  selectPaymentFetchStatus: (state) => stages[state.payment.stage][1],
  selectCurrentPaymentCourseId: (state) => state.payment.courseId,
  // 0 means that no plan is chosen. The reducer also returns to 0 when the server rejects the same
  // plan twice and there is no coupon to drop.
  selectCurrentPriceId: (state) => state.payment.priceId,
  selectUserPaymentSuccess: (state) => state.payment.userPaymentSuccess,
  selectOrderSummaryData: (state) => state.payment.orderSummary.orderSummaryData,
  selectOrderSummaryError: (state) => state.payment.orderSummary.error,
  selectCouponData: (state) => state.payment.coupon.couponData,
  selectActiveCouponCode: (state) => state.payment.coupon.couponCode,
  selectCouponApplyError: (state) => state.payment.coupon.error,
  selectIsCodeFromAffiliateUrl: (state) => Boolean(state.payment.coupon.isCodeFromAffiliateUrl),
  selectPurchaseData: (state) => state.payment.purchaseData.data,
  selectPurchaseDataError: (state) => state.payment.purchaseData.error,
  selectPaymentVerifyData: (state) => state.payment.verify.verifyData,
  selectPaymentVerifyError: (state) => state.payment.verify.error,
  selectFastCheckoutUser: (state) => state.payment.user ?? null,
  selectVerifiedPanData: (state) => state.payment.panData,
  selectIsPanVerified: (state) => state.payment.panData.isPanVerified,
  selectEsignRedirectionUrl: (state) => state.payment.esignRedirectionUrl,
  selectEsignSuccessData: (state) => state.payment.esignSuccessData,
  selectEsignErrorMessage: (state) => state.payment.esignErrorMessage,
  // Null until an order exists. Only the order itself may be missing: an order must have
  // `redirectionData`, or this throws.
  selectPaymentRedirectUrl: (state) =>
    state.payment.orderSummary.orderSummaryData?.redirectionData.redirectUrl ?? null,
  // The flag alone isn't enough, since the modal needs a purchase to be about. A purchase restored
  // from storage has the flag set to false and so doesn't open it.
  selectShowIosRedirectModal: ({ payment: { purchaseData } }) =>
    Boolean(purchaseData.data && purchaseData.showIosRedirectModal),
};
