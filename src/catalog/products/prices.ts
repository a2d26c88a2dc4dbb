/*
 * Turns a product list into price summaries and merges them with the known ones. `setPricingModel`
 * picks the default plan for each product, `toSummary` falls back to the product's own fields, and
 * `ownPlan` does the arithmetic. The only state kept between calls is the number formatter.
 */
import { getLocalisedCurrency } from "@/core/utils";
import { PricingType } from "@/ui-mobile/enums";
import type { PricingSummary, SetVariablePriceSummary } from "../models/pricing";
import type { CatalogAnswer, PlanAnswer, PricingsAnswer, ProductAnswer } from "./answers";

export type Prices = Record<number, PricingSummary>;

/**
 * Prices arrive as numbers or text. Null, missing and non-numeric values become 0.
 */
const amount = (value: unknown): number => Number(value) || 0;
/**
 * A price of 0 would mean a division by zero, and an offer of 0 means no discount. 1000 and 750
 * give 25.
 */
const percentOff = (price: number, offer: number): number =>
  price && offer ? Math.round(((price - offer) / price) * 100) : 0;
let digits: Intl.NumberFormat | undefined;
/** The formatter is made once, and not before the first price: it takes as long as a screen. */
const grouped = (value: number): string => {
  digits ??= new Intl.NumberFormat("en-us");
  return digits.format(value);
};
/**
 * Without a space or digit grouping, unlike the payable amount: 1234 stays "1234" here and becomes
 * "1,234" there.
 */
const localized = (value: number): string => `${getLocalisedCurrency()}${value}`;

/** The product's own price as the plan that is chosen until the learner chooses another. */
function ownPlan({ price, discount_price, validity }: PlanAnswer): SetVariablePriceSummary {
  const actualPrice = amount(price);
  const discountPrice = amount(discount_price);
  // A discount price of 0 falls through to the full price.
  const payableAmount = discountPrice || actualPrice;
  return {
    priceId: 0,
    actualPrice,
    discountPrice,
    discountPercentage: percentOff(actualPrice, discountPrice),
    discountedPrice: discountPrice ? actualPrice - discountPrice : null,
    payableAmount,
    localizedActualPrice: localized(actualPrice),
    localizedDiscountPrice: localized(discountPrice),
    localizedPayableAmount: `${getLocalisedCurrency()} ${grouped(payableAmount)}`,
    validity: validity ?? 0,
  };
}

function toSummary(product: ProductAnswer, plan: PlanAnswer | undefined): PricingSummary {
  // The plan replaces the product as a whole, not field by field. If a plan has no validity, the
  // summary has 0 days, even if the product has a validity.
  const source: PlanAnswer = plan ?? product;
  const own = ownPlan(source);
  return {
    actualPrice: own.actualPrice ?? 0,
    discountPrice: own.discountPrice ?? 0,
    discountPercentage: own.discountPercentage ?? 0,
    localizedActualPrice: own.localizedActualPrice ?? "",
    localizedDiscountPrice: own.localizedDiscountPrice ?? "",
    pricingType: PricingType.EXTERNAL,
    productId: 0,
    courseEndDate: source.end_date ?? null,
    courseValidityDays: source.validity ?? 0,
    offerStartDate: source.offer_start_date,
    offerEndDate: source.offer_end_date,
    pricingPlanShortDescription: plan?.short_description,
    selctedVariablePrice: own,
    variablePrices: [],
  };
}

/** Prices for every listed product. One that is known already keeps its plans and the learner's choice. */
export function setPricingModel(held: Prices, answer: CatalogAnswer, pricings?: PricingsAnswer): Prices {
  const plans = pricings?.default_product_pricings ?? {};
  // If an id occurs in both lists, the entry from `courses` wins, because the later key overwrites
  // the earlier one.
  const products = [...answer.enrolled_courses.map(({ course }) => course), ...answer.courses];
  const fresh = Object.fromEntries(
    products.map((product) => [product.id, toSummary(product, plans[product.id])]),
  );
  // `held` comes last, so a known summary wins completely, including its price. Known products
  // that the answer lacks stay too.
  return { ...fresh, ...held };
}
