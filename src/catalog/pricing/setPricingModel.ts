import { coursePricingType } from "@/courses";
import type { PricingSummary } from "../models/pricing";
import type { CatalogAnswer, PlanAnswer, PricingsAnswer, ProductAnswer } from "../products/answers";
import type { InAppEntry, PlanDetails } from "./answers";
import type { StoreDetails } from "./localized";
import { setVariablePriceData } from "./planForm";
import { priceOf } from "./productPrice";

export type Prices = Record<number, PricingSummary>;

/** Converts a plan into the price fields of a product. */
export const mapPricingDetailsToCourse = (plan: PlanAnswer = {}) => ({
  // Despite its name, `is_free` is 0 for a free plan.
  is_free: plan.pricing_type?.toLowerCase() === coursePricingType.FREE ? 0 : 1,
  price: plan.price,
  discount_price: plan.discount_price,
  validity: plan.validity,
  end_date: plan.end_date,
  offer_start_date: plan.offer_start_date,
  offer_end_date: plan.offer_end_date,
  pricing_plan_short_description: plan.short_description,
});

const withoutSpace = (text: string) => text.replace(/\s/g, "");

function setPricingData(
  product: ProductAnswer & PlanDetails,
  entry?: InAppEntry,
  storeDetails?: StoreDetails,
): PricingSummary {
  const price = priceOf(product, entry, storeDetails);
  return {
    ...price,
    localizedActualPrice: withoutSpace(price.localizedActualPrice),
    localizedDiscountPrice: withoutSpace(price.localizedDiscountPrice),
    courseEndDate: product.end_date ?? null,
    courseValidityDays: product.validity ?? 0,
    selctedVariablePrice: setVariablePriceData(product, product.validity, {
      productId: price.productId,
      storeDetails,
    }),
    variablePrices: [],
    offerStartDate: product.offer_start_date,
    offerEndDate: product.offer_end_date,
    pricingPlanShortDescription: product.pricing_plan_short_description,
  };
}

/** Plans that a product page has loaded are kept, because the server's list of products contains no plans. */
const plansOf = (held?: PricingSummary) =>
  held?.variablePrices.length
    ? { variablePrices: held.variablePrices, selctedVariablePrice: held.selctedVariablePrice }
    : {};

/** Marks all prices as prices from a list. They stay visible until the next list replaces them. */
export const asListed = (held: Prices): Prices =>
  Object.fromEntries(Object.entries(held).map(([id, price]) => [id, { ...price, isFromPage: false }]));

const ofPages = (held: Prices): Prices =>
  Object.fromEntries(Object.entries(held).filter(([, { isFromPage }]) => isFromPage));

/** Merges the prices of a new product list into the known prices. */
export function setPricingModel(
  answer: CatalogAnswer,
  held: Prices,
  storeDetails: StoreDetails = {},
  pricings: PricingsAnswer = {},
): Prices {
  const plans = pricings.default_product_pricings ?? {};
  const entries = new Map<number, InAppEntry>();
  for (const entry of answer.in_app_purchases ?? [])
    if (!entries.has(entry.course_id)) entries.set(entry.course_id, entry);
  const products = [...answer.enrolled_courses.map(({ course }) => course), ...answer.courses];
  const fresh: Prices = {};
  for (const product of products) {
    const { id } = product;
    const priced = plans[id] ? { ...product, ...mapPricingDetailsToCourse(plans[id]) } : product;
    if (held[id]?.isFromPage) continue;
    fresh[id] = { ...setPricingData(priced, entries.get(id), storeDetails), ...plansOf(held[id]) };
  }
  // If the response contains none of the products with a known price, the learner now sees another catalogue, and the
  // known prices are dropped. Prices from product pages are kept, because these pages also sell products that are in no
  // list.
  return { ...(products.some(({ id }) => held[id]) ? held : ofPages(held)), ...fresh };
}
