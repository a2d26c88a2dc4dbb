import type { Product } from "../catalog/data";
import { json, refuse } from "../kernel/reply";
import { type Call, forAll } from "../kernel/routes";
import type { Scene } from "../kernel/scenes";
import type { School } from "../school";
import { plansAnswer, pricesAnswer, soldPlans } from "./answers";

const answerWith = (answer: (call: Call, master: Product, tiers: Product[]) => unknown) => (call: Call) => {
  const { master, tiers } = soldPlans(call);
  const isAsked = !call.params.id || Number(call.params.id) === master?.id;
  return master && isAsked ? json(answer(call, master, tiers)) : refuse(404, "There is no subscription.");
};

export const subscriptionRoutes = [
  forAll("GET", "/learner/v11/subscriptions", answerWith(pricesAnswer)),
  forAll("GET", "/learner/v11/subscriptions/:id", answerWith(plansAnswer)),
];

/**
 * The main sample school can also sell the subscription plans of another sample school. Each plan then
 * contains these products. The keys are plan ids.
 */
const members: Record<number, number[]> = {
  601: [1001, 1002, 1003, 1004, 1010, 2004, 3002],
  602: [1003, 1010],
  603: [1010],
  604: [1002, 1003, 1004, 2004, 3002],
  605: [1002],
  606: [1004],
};

/**
 * Lets the main sample school sell the plans of another sample school, the evening college. Learners lose the
 * plans that they already have.
 */
export function sellPlansInMainSchool(school: School): void {
  for (const product of school.catalog.products)
    if (members[product.id]) Object.assign(product, { school: 7, members: members[product.id] });
  school.holds = school.holds.filter(({ product }) => !members[product]);
}

const demoLearner = 101;

export const subscriptionScenes: Scene[] = [
  {
    name: "everything-subscribed",
    shows: "the demo learner has the evening college's whole subscription",
    set: (school, now) => {
      school.holds.push({
        learner: demoLearner,
        product: 601,
        as: "purchased",
        endsAt: now + 30 * 24 * 3_600_000,
      });
    },
  },
];
