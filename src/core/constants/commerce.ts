import type { ValueOf } from "./valueOf";

/** What a school sells: single products, subscriptions or both (its `pricing_model`). */
export const SCHOOL_PRICING_MODELS = Object.freeze({
  ONE_TIME_PAYMENT: "one_time_payment",
  SUBSCRIPTION_TYPE: "subscription_type",
  COMBINED_TYPE: "combined_type",
} as const);
export type SchoolPricingModel = ValueOf<typeof SCHOOL_PRICING_MODELS>;

/** The payment channel: the phone's app store, or payment gateways and web checkout. */
export const paymentType = Object.freeze({
  IN_APP_PAYMENT: 0,
  WEB_OR_SDK_PAYMENT: 1,
} as const);
export type PaymentType = ValueOf<typeof paymentType>;

export const couponCode = Object.freeze({
  MIN_COUPON_CODE_LENGTH: 3,
} as const);

/** Formats of Indian tax ids. The validators also check the exact length. */
export const PAN_FORMAT = /[A-Z]{5}[0-9]{4}[A-Z]/;
export const GSTIN_FORMAT = /[0-9A-Z]{15}/;

/** Error code of the Cashfree checkout for an app that wasn't installed from an approved app store. */
export const CASHFREE_NOT_WHITELABELED = "installer_package_not_approved";

export const taxType = Object.freeze({
  NO_TAX: 0,
  PRE_GST_TAX: 1,
  POST_GST_TAX: 2,
} as const);

export const paymentStatus = Object.freeze({
  PENDING: "pending",
  RECEIVED: "paid",
} as const);
