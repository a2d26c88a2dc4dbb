import { getCustomerConfig } from "@/core/config";
import { SCHOOL_PRICING_MODELS } from "@/core/constants";

/** How the school sells, as cards and lists ask for it. */
export function schoolTerms() {
  const { pricing_model: pricingModel, CURRENCY: currency } = getCustomerConfig();
  return {
    pricingModel,
    currency,
    isSubscriptionMode: pricingModel === SCHOOL_PRICING_MODELS.SUBSCRIPTION_TYPE,
    isOTPMode: pricingModel === SCHOOL_PRICING_MODELS.ONE_TIME_PAYMENT,
  };
}
