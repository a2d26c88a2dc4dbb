import { isProductEnrolledOrPurchased } from "@/courses";
import type { CourseDetails } from "../models/products";

type Ids = readonly number[] | null | undefined;
export type Products = Readonly<Record<number, CourseDetails | undefined>>;
type Split = [number[], number[]];

const isOwned = (product: CourseDetails | undefined) =>
  Boolean(product && isProductEnrolledOrPurchased(product.enrollmentState));

/**
 * Returns two lists: the ids of products that the learner has, and all other ids. The second list includes the ids of
 * unknown products.
 */
export const splitByEnrolment = (ids: Ids, products: Products): Split => [
  (ids ?? []).filter((id) => isOwned(products[id])),
  (ids ?? []).filter((id) => !isOwned(products[id])),
];

/**
 * Returns two lists: the ids of products that the learner has, and the ids of all others. Leaves out ids that
 * are unknown or not in `allowed`.
 */
export function splitAllowed(ids: Ids, products: Products, allowed: Ids): Split {
  const known = new Set(allowed ?? []);
  return splitByEnrolment(
    ids?.filter((id) => known.has(id) && products[id]),
    products,
  );
}

/**
 * Returns two lists: the ids of products that the learner doesn't have, and the ids of those that they have.
 * Unknown products are left out.
 */
export function getSegmentEnrolledUnenrolledIds(ids: Ids, products: Products): Split {
  const [owned, others] = splitByEnrolment(
    ids?.filter((id) => products[id]),
    products,
  );
  return [others, owned];
}

export const filterCategoryListWithSegment = (ids: readonly number[], segmentIds: Ids): number[] =>
  ids.filter((id) => segmentIds?.includes(id));
