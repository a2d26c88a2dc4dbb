import { cacheRestoreState, fetchStatus } from "@/core/constants";
import { PaymentState } from "@/ui-mobile/enums";
import type { Payment } from "../../models/paymentModels";

/** The state without a purchase. */
export const initial: Payment = {
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  paymentState: PaymentState.INITIAL,
  fetchStatus: fetchStatus.IDLE,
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
