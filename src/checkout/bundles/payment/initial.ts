/*
 * Holds the payment state before any purchase; `moveOn` returns this very object and `begin`
 * spreads it, so neither it nor its nested parts may be mutated.
 */
import { cacheRestoreState } from "@/core/constants";
import type { Payment } from "../../models/paymentModels";

/**
 * A `courseId` of 0 means no product yet, which lets `begin` keep a coupon already held.
 */
export const initial: Payment = {
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  stage: "none",
  courseId: 0,
  priceId: 0,
  courseData: {},
  coupon: { error: null, couponCode: null, couponData: null },
  purchaseData: { data: null, error: null, showIosRedirectModal: false },
  orderSummary: { orderSummaryData: null, error: null },
  verify: { verifyData: null, error: null },
  paymentGatewayCalled: false,
  userPaymentSuccess: false,
  panData: { isPanVerified: false },
  esignRedirectionUrl: "",
  esignErrorMessage: null,
  esignSuccessData: { data: null },
};
