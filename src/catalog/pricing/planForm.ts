/*
 * Converts a pricing plan from the server's field names to the summary that the app displays. The
 * raw prices become numbers first, and the saving, the payable amount and the formatted texts are
 * then derived from them.
 */
import { constructPricingValidity, getLocalisedCurrency, reckoned } from "@/core/utils";
import { getDiscountPercentage } from "../lists/productUtils";
import type { SetVariablePriceSummary } from "../models/pricing";
import { isSoldInApp } from "../products/productsQuery";
import type { PlanDetails } from "./answers";
import { getLocalizedPrice, grouped, type StoreDetails } from "./localized";

/**
 * Missing, null and non-numeric values become 0, so "499" gives 499 and "abc" gives 0. The
 * calculations below therefore never see NaN.
 */
export const amount = (value: unknown): number => Number(value) || 0;

interface PlanFormOptions {
  /** Whether this is one of the plans to choose from, and not the product's own price. */
  isListed?: boolean;
  productId?: string | 0;
  storeDetails?: StoreDetails;
}

/** Formats an amount with the school's currency. */
const inWords = (value?: number | null) =>
  value === undefined || value === null ? undefined : `${getLocalisedCurrency()} ${value}`;

export function setVariablePriceData(
  plan: PlanDetails,
  validity?: number | null,
  { isListed, productId, storeDetails }: PlanFormOptions = {},
): SetVariablePriceSummary {
  const actualPrice = amount(plan.price);
  // When `isSoldInApp()` is true, the plan's discount is ignored. The saving is then null and the
  // payable amount equals the actual price.
  const discountPrice = isSoldInApp() ? 0 : amount(plan.discount_price);
  // This is the amount saved, not the reduced price: 1000 with a `discountPrice` of 800 saves 200.
  // Null without a discount makes `inWords` return undefined instead of a text.
  const discountedPrice = discountPrice ? reckoned(actualPrice - discountPrice) : null;
  // A `discountPrice` of 0 means no discount, so `||` falls back to the full price: 1000 and 0
  // give 1000, while 1000 and 800 give 800.
  const payableAmount = discountPrice || actualPrice;
  // A `productId` found in `storeDetails` takes the app store's price text. The other formatted
  // amounts below still use the school's currency.
  const localized = getLocalizedPrice(productId, storeDetails, actualPrice, discountPrice);
  // Only listed plans keep their id; the product's own price gets 0.
  return {
    priceId: isListed ? plan.id : 0,
    discountPrice,
    actualPrice,
    validity: validity ?? 0,
    localizedActualPrice: localized.localizedActualPrice,
    localizedDiscountPrice: localized.localizedDiscountPrice || "",
    discountPercentage: getDiscountPercentage(actualPrice, discountPrice),
    courseEndDate: plan.end_date,
    endDate: plan.end_date,
    InstallmentCount: plan.instalment_count,
    title: plan.title ?? undefined,
    instalmentPrice: plan.instalment_price ?? undefined,
    validityType: plan.validity_type,
    shortDescription: plan.short_description ?? undefined,
    recurringDuration: plan.recurring_duration,
    discountDuration: plan.discount_duration,
    pricingType: plan.pricing_type ?? undefined,
    formattedValidity: constructPricingValidity(
      plan as never,
    ) as SetVariablePriceSummary["formattedValidity"],
    isTriallEnable: plan.is_triall ?? false,
    discountedPrice,
    payableAmount,
    localizedDiscountedPrice: inWords(discountedPrice),
    localizedInstalmentPrice: inWords(plan.instalment_price),
    localizedPayableAmount: `${getLocalisedCurrency()} ${grouped(payableAmount)}`,
    isDefaultPlan: plan.is_default_plan,
    longDescription: plan.long_description,
    offerStartDate: plan.offer_start_date,
    offerEndDate: plan.offer_end_date,
    allowReEnroll: plan.allow_re_enroll ?? false,
  };
}
