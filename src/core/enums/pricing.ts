import { paymentType, SCHOOL_PRICING_MODELS, taxType } from "@/core/constants";
import type { Lookup, ValueOf } from "./table";

export const TaxType = taxType;
export type TaxType = ValueOf<typeof TaxType>;

/** What a school sells: single products, subscriptions or both. */
export { SCHOOL_PRICING_MODELS };

/** By the school's pricing model: text key of the banner about purchases under an earlier pricing model. */
export const OLD_PURCHASES_MESSAGE: Lookup<string, string> = Object.freeze({
  one_time_payment: "product:OtpOldPurchaseMessage",
  subscription_type: "product:subscriptionOldPurchaseMessage",
  combined_type: "product:combinedModeOldPurchaseMessage",
});

export const PaymentType = paymentType;
export type PaymentType = ValueOf<typeof PaymentType>;

export const PricingPlanType = Object.freeze({
  INSTALMENT: "instalment",
  FREE: "free",
  OTP: "otp",
  LTO: "lto",
} as const);
export type PricingPlanType = ValueOf<typeof PricingPlanType>;

/** How long a pricing plan gives access: until a date, or for a number of days. */
export const PricingPlanValidityTye = Object.freeze({
  FIXED: "fixed",
  RELATIVE: "relative",
} as const);
export type PricingPlanValidityTye = ValueOf<typeof PricingPlanValidityTye>;

export const InstalmentDuration = Object.freeze({
  LESS_THAN_3_DAYS: 3,
} as const);

export const InstalmentTableHeader = Object.freeze({
  DISCOUNT: "Discount",
  TOTAL_COST: "Total Cost",
  INTEREST: "Interest",
  PLAN: "Plan",
} as const);

/** Whether a course is paid for through the phone's app store (`INAPP`) or not (`EXTERNAL`). */
export const PricingType = Object.freeze({
  INAPP: 0,
  EXTERNAL: 1,
  INVALID: 100,
} as const);
export type PricingType = ValueOf<typeof PricingType>;
