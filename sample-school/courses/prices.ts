/*
 * Combines a product's price plans with the learner's hold on it into the price fields of an
 * answer. The default plan supplies the price, and the product's own price is used only if that
 * plan or its price is missing.
 */
import type { Product } from "../catalog/data";
import { holdOf } from "../catalog/holds";
import { plansOf, renewalOf } from "../catalog/plans";
import type { Call } from "../kernel/routes";

export function pricesOf({ school, learner }: Call, product: Product) {
  const plans = plansOf(product, school.startedAt);
  const usual = plans.find((plan) => plan.is_default_plan);
  const hold = holdOf(school, learner?.id, product.id);
  // A real renewal wins over the plan of the learner's hold, and only a real renewal sets
  // `allow_renew_plan`.
  const renewal = renewalOf(product);
  return {
    price: usual?.price ?? product.price,
    discount_price: usual?.discount_price ?? 0,
    validity: usual?.validity ?? null,
    default_pricing_id: usual?.id ?? 0,
    variable_prices: plans,
    // Learners who pay in instalments use the same price plan for the next instalment.
    renew_pricing_plan: renewal ?? plans.find(({ id }) => id === hold?.plan) ?? null,
    allow_renew_plan: Boolean(renewal),
    selected_pricing_plan: null,
    next_payment_date: hold?.nextPaymentAt ? new Date(hold.nextPaymentAt).toISOString() : null,
  };
}
