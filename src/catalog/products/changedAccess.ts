import { checkIsCourseExpired, isProductEnrolledOrPurchased } from "@/courses";
import type { ProductsData } from "../models/products";
import type { CatalogAnswer } from "./answers";
import { recordsOf } from "./productList";

/** The products that are open to the learner, and what they are to them. */
const openOf = (courses: ProductsData["courses"]) =>
  new Map(
    Object.entries(courses).flatMap(([id, { enrollmentState: state, courseEpiryTime: end }]) =>
      isProductEnrolledOrPurchased(state) && !checkIsCourseExpired(end) ? [[Number(id), state] as const] : [],
    ),
  );

/** What the learner has come by, or lost, elsewhere. A purchase in the app tells by itself what it changes. */
export function changedAccess(held: ProductsData, answer: CatalogAnswer): number[] {
  if (!held.lastFetchTime || held.isPurchaseAwaited) return [];
  const before = openOf(held.courses);
  const now = openOf(recordsOf(answer));
  return [...new Set([...before.keys(), ...now.keys()])].filter((id) => before.get(id) !== now.get(id));
}
