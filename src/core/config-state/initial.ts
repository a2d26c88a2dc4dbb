import { type PaymentType, paymentType } from "@/core/constants";
import type { BuildConfig } from "./buildConfig";
import type { CustomerConfig } from "./models";

/** On iOS, learners pay through the App Store, elsewhere through payment gateways and web checkout. */
export const paymentTypeOf = (isIos: boolean): PaymentType =>
  isIos ? paymentType.IN_APP_PAYMENT : paymentType.WEB_OR_SDK_PAYMENT;

/** The configuration before any school data is loaded. */
export const initialCustomerConfig = (build: BuildConfig, isIos: boolean): CustomerConfig => ({
  ...build,
  SCHOOL_ID: Number(build.SCHOOL_ID),
  PAYMENT_TYPE: paymentTypeOf(isIos),
  has_managed_app: isIos || build.has_managed_app,
});

/**
 * The configuration after the learner has left one institute and before the next institute's configuration is applied.
 * Apart from the payment type, it contains only build values.
 */
export const resetCustomerConfig = (build: BuildConfig, isIos: boolean): CustomerConfig => ({
  ...build,
  SCHOOL_ID: build.SCHOOL_ID ?? "",
  ...(isIos && { PAYMENT_TYPE: paymentType.IN_APP_PAYMENT }),
});
