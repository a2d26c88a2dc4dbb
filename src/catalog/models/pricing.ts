import type { PricingType } from "@/core/enums";

/** One way to pay for a product. Fields that the school has not set are missing. */
export interface SetVariablePriceSummary {
  /** Id of the pricing plan. 0 for the product's own price, which belongs to no plan. */
  priceId?: number;
  title?: string;
  shortDescription?: string;
  longDescription?: string;
  /** A one-time payment ("otp"), "free", "instalment" or a limited-time offer ("lto"). */
  pricingType?: string;
  isDefaultPlan?: boolean;
  isTriallEnable?: boolean;
  allowReEnroll?: boolean;

  actualPrice?: number;
  /** The discounted price; 0 without a discount. */
  discountPrice?: number;
  discountPercentage?: number;
  discountDuration?: number | string | null;
  /** The amount that the learner saves. */
  discountedPrice?: number | null;
  payableAmount?: number;
  localizedActualPrice?: string;
  localizedDiscountPrice?: string;
  localizedDiscountedPrice?: string;
  localizedPayableAmount?: string;

  InstallmentCount?: number;
  instalmentPrice?: number;
  localizedInstalmentPrice?: string;
  recurringDuration?: number | string | null;

  /** "fixed" if the access ends on a certain date, or "relative" if it ends after a number of days. */
  validityType?: string;
  validity?: number;
  formattedValidity?: { key: string; value: string | number };
  courseEndDate?: string | null;
  endDate?: string | null;
  offerStartDate?: string | null;
  offerEndDate?: string | null;
}

export interface PricingSummary {
  /** 0 for a free product. */
  actualPrice: number;
  /** 0 without a discount. */
  discountPrice: number;
  discountPercentage: number;
  /** Formatted text with the currency. */
  localizedActualPrice: string;
  localizedDiscountPrice: string;
  pricingType: PricingType;
  /** The product's id in the phone's app store; 0 if it isn't sold there. */
  productId: string | 0;
  courseEndDate: string | null;
  courseValidityDays: number;
  offerStartDate?: string | null;
  offerEndDate?: string | null;
  pricingPlanShortDescription?: string | null;
  /** The selected plan; empty if there is none. */
  selctedVariablePrice: SetVariablePriceSummary;
  variablePrices: SetVariablePriceSummary[];
  /** The plan with which the learner can renew the product. Empty if there is nothing to renew. */
  renewPricingPlan?: SetVariablePriceSummary;
  /**
   * Whether the price was fetched for the product's page, together with the plans. The prices in a product list don't
   * replace such a price.
   */
  isFromPage?: boolean;
}
