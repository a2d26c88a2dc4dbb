import { twoWay, type ValueOf } from "./table";

/** Step of the payment flow, as stored in the Redux state. */
export const PaymentState = Object.freeze({
  INITIAL: 0,
  COURSE_FETCH: 1,
  ORDER_FETCH: 2,
  COUPON_APPLY: 3,
  ADRESS_UPDATE: 4,
  ORDER_UPDATE: 5,
  PAYMENT_INITIATED: 6,
  PAYMENT_VERIFY: 7,
  COUPON_REMOVED: 8,
  VALIDITY_UPDATE: 9,
  FAST_CHECKOUT_DATA_FETCH: 10,
  PAYMENT_CREDENTIALS_FETCH: 12,
  PAYMENT_TRIGERRED: 13,
  PAN_VERIFY: 14,
  ESIGN_MANDATE: 15,
} as const);
export type PaymentState = ValueOf<typeof PaymentState>;

/** The server's ids of the payment gateways. */
export const PaymentGatewayId = twoWay({
  STRIPE_PAYMENT_GATEWAY: 1,
  PAYPAL_PAYMENT_GATEWAY: 2,
  TWO_CHECKOUT_PAYMENT_GATEWAY: 5,
  INSTAMOJO_PAYMENT_GATEWAY: 21,
  CCAVENUE_PAYMENT_GATEWAY: 22,
  PAYUMONEY_PAYMENT_GATEWAY: 24,
  RAZORPAY_PAYMENT_GATEWAY: 25,
  HDFC_PAYMENT_GATEWAY: 26,
  PAYGATE_PAYMENT_GATEWAY: 27,
  CASHFREE_PAYMENTS_PAYMENT_GATEWAY: 28,
  EASEBUZZ_PAYMENT_GATEWAY: 29,
  TAVORO_PAYMENT_GATEWAY: 30,
  ZELQUO_PAYMENT_GATEWAY: 31,
});
export type PaymentGatewayId = Extract<ValueOf<typeof PaymentGatewayId>, number>;

/** Whether the learner has given the consent that a school requires at purchase. */
export const UserConsentStatus = twoWay({
  ACCEPTED: 1,
  DECLINED: 2,
});
export type UserConsentStatus = Extract<ValueOf<typeof UserConsentStatus>, number>;

/** Whether the learner's PAN, the Indian personal tax number, is verified. */
export const PanStatus = twoWay({
  NOT_VERIFIED: 0,
  VERIFIED: 1,
});
export type PanStatus = Extract<ValueOf<typeof PanStatus>, number>;

/** State of the e-signature that a course can require before its lessons are unlocked. */
export const EsignStatus = Object.freeze({
  ESIGN_REQUIRED: "esign_required",
  ESIGN_SUCCESS: "esign_success",
  ESIGN_FAILED: "esign_failed",
  ESIGN_IN_PROGRESS: "esign_in_progress",
} as const);
export type EsignStatus = ValueOf<typeof EsignStatus>;

export const ESIGN_THANK_YOU_PAGE = "esignThankYouPage";
