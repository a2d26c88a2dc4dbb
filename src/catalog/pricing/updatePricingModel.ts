import type { PricingSummary, SetVariablePriceSummary } from "../models/pricing";
import type { InAppEntry, PlanDetails, PricedProduct } from "./answers";
import type { StoreDetails } from "./localized";
import { setVariablePriceData } from "./planForm";
import { priceOf } from "./productPrice";
import type { Prices } from "./setPricingModel";

function plansOf({ variable_prices, renew_pricing_plan: renewal }: PricedProduct): PlanDetails[] {
  const plans = variable_prices ?? [];
  return renewal?.id && !plans.some(({ id }) => id === renewal.id) ? [...plans, renewal] : plans;
}

/**
 * Returns the plan that the learner has picked, if the product still has it. The product's usual price has the id 0. It
 * is either the default plan or belongs to no plan.
 */
const pickedPlan = (plans: SetVariablePriceSummary[], pick?: number) =>
  pick === 0
    ? (plans.find(({ isDefaultPlan }) => isDefaultPlan) ?? {})
    : plans.find(({ priceId }) => pick && priceId === pick);

/** Replaces the price of one product, including all its plans. `pick` is the id of the plan that the learner has picked. */
export function updatePricingModel(
  product: PricedProduct,
  held: Prices,
  storeDetails: StoreDetails = {},
  entries: Record<number, InAppEntry> = {},
  pick?: number,
): Prices {
  const { id, renew_pricing_plan: renewal, default_pricing_id } = product;
  const entry = product.in_app_purchases ?? entries[id];
  const { productId, ...price } = priceOf(product, entry, storeDetails);
  const toPlan = (plan: PlanDetails) =>
    setVariablePriceData(plan, plan.validity, { isListed: true, productId, storeDetails });
  const variablePrices = entry ? [] : plansOf(product).map(toPlan);
  const renewPricingPlan: SetVariablePriceSummary = renewal?.id ? toPlan(renewal) : {};
  const wanted = renewal?.id || default_pricing_id;
  const listed = wanted ? variablePrices.find(({ priceId }) => priceId === wanted) : undefined;
  const offered = renewal?.id && product.allow_renew_plan ? renewPricingPlan : listed;
  const ofStore = entry && setVariablePriceData(entry, product.validity, { productId, storeDetails });
  const record: PricingSummary = {
    ...held[id],
    ...price,
    productId: entry ? productId : (held[id]?.productId ?? 0),
    courseEndDate: product.end_date ?? null,
    courseValidityDays: product.validity ?? 0,
    variablePrices,
    selctedVariablePrice: { ...(pickedPlan(variablePrices, pick) ?? offered), ...ofStore },
    renewPricingPlan,
    isFromPage: true,
  };
  return { ...held, [id]: record };
}

export const setSelectedVariablePricing = (
  plan: SetVariablePriceSummary,
  id: number,
  held: Prices,
): Prices => ({
  ...held,
  [id]: { ...held[id], selctedVariablePrice: { ...plan } },
});
