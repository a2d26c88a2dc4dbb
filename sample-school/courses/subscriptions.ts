/*
 * Finds the subscription and tiers that contain a product through their `members` lists, then
 * reads the learner's hold on each of them and on the product.
 */
import type { Product } from "../catalog/data";
import { holdOf, toAccess } from "../catalog/holds";
import { productKind } from "../catalog/kinds";
import type { LearnerCall } from "../kernel/routes";

/** The learner's access to a product, separately for subscriptions and for a purchase of the product itself. */
export function subscriptionAccess({ school, learner }: LearnerCall, { id }: Product) {
  const stateOf = (product: number) => {
    const { is_bought, end_date } = toAccess(holdOf(school, learner.id, product));
    return { is_bought, end_date };
  };
  const around = school.catalog.products.filter(({ members }) => members.includes(id));
  // Only the first subscription that contains the product is reported, but all of its tiers are.
  // Containing products of other types are ignored, so a product that is only in those counts as
  // not in a subscription.
  const master = around.find(({ course_type }) => course_type === productKind.subscription);
  const tiers = around.filter(({ course_type }) => course_type === productKind.tier);
  return {
    subscription_access: master ? { subscription_id: master.id, ...stateOf(master.id) } : null,
    tier_access: tiers.map((tier) => ({ tier_id: tier.id, ...stateOf(tier.id) })),
    course_access: stateOf(id),
    course_not_in_subscription: !master && !tiers.length,
  };
}
