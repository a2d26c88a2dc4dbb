import { getCustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";

/** The school's pricing model and currency, as cards and lists need them. */
export function schoolTerms() {
  const { pricing_model: pricingModel, CURRENCY: currency } = getCustomerConfig();
  return {
    pricingModel,
    currency,
    isSubscriptionMode: pricingModel === SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE,
    isOTPMode: pricingModel === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT,
  };
}
