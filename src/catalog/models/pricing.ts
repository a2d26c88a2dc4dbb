import type { PricingType } from "@/ui-mobile/enums";

/** One way to pay for a product. What the school left open is missing. */
export interface SetVariablePriceSummary {
  /** 0 for the product's own price. */
  priceId?: number;
  title?: string;
  shortDescription?: string;
  longDescription?: string;
  /** "otp", "free", "instalment" or "lto". */
  pricingType?: string;
  isDefaultPlan?: boolean;
  isTriallEnable?: boolean;
  allowReEnroll?: boolean;

  actualPrice?: number;
  /** What a discounted plan costs; 0 without a discount. */
  discountPrice?: number;
  discountPercentage?: number;
  discountDuration?: number | string | null;
  /** What the learner saves. */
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

  /** "fixed" up to a date, or "relative" for a number of days. */
  validityType?: string;
  validity?: number;
  formattedValidity?: { key: string; value: string | number };
  courseEndDate?: string | null;
  endDate?: string | null;
  offerStartDate?: string | null;
  offerEndDate?: string | null;
}

/** What a product costs. */
export interface PricingSummary {
  /** 0 for a free product. */
  actualPrice: number;
  /** 0 without a discount. */
  discountPrice: number;
  discountPercentage: number;
  /** Ready to show, currency included. */
  localizedActualPrice: string;
  localizedDiscountPrice: string;
  pricingType: PricingType;
  /** In the phone's store; 0 for none. */
  productId: string | 0;
  courseEndDate: string | null;
  courseValidityDays: number;
  offerStartDate?: string | null;
  offerEndDate?: string | null;
  pricingPlanShortDescription?: string | null;
  /** The plan now chosen; empty without one. */
  selctedVariablePrice: SetVariablePriceSummary;
  variablePrices: SetVariablePriceSummary[];
  /** Empty where there is nothing to renew. */
  renewPricingPlan?: SetVariablePriceSummary;
  /** A page of the product has told it: the plans, and the learner's choice among them, are more than a list knows. */
  isFromPage?: boolean;
}
