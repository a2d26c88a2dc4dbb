import { checkIsCourseExpired, isProductEnrolledOrPurchased } from "@/courses";
import type { CatalogAnswer } from "./answers";
import { recordsOf } from "./productList";

/** The learner's enrolment state for each product to which they have access. */
const accessIn = (answer: CatalogAnswer) =>
  new Map(
    Object.entries(recordsOf(answer)).flatMap(([id, { enrollmentState: state, courseEpiryTime: end }]) =>
      isProductEnrolledOrPurchased(state) && !checkIsCourseExpired(end) ? [[Number(id), state] as const] : [],
    ),
  );

/** Returns the ids of the products to which the learner's access differs between two responses. */
export function changedAccess(older: CatalogAnswer, newer: CatalogAnswer): number[] {
  const before = accessIn(older);
  const now = accessIn(newer);
  return [...new Set([...before.keys(), ...now.keys()])].filter((id) => before.get(id) !== now.get(id));
}
