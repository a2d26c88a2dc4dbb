import type { Product } from "../catalog/data";
import type { School } from "../school";

const demoLearner = 101;

/** How a learner stands to a product. What the catalog marks as held is the demo learner's. */
export function accessOf(school: School, learner: number | undefined, product: Product) {
  const isEnrolled = Boolean(learner && school.courses.enrolled.get(learner)?.includes(product.id));
  const hold = learner === demoLearner ? product.hold : "offered";
  const isBought = hold === "bought" || hold === "expired" || (isEnrolled && product.price === 0);
  return {
    is_bought: isBought,
    is_enrolled: isBought || isEnrolled || hold === "trial",
    activation_type: null,
    end_date: hold !== "offered" && product.endsAt ? new Date(product.endsAt).toISOString() : null,
  };
}
