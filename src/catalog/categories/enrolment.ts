import { isProductEnrolledOrPurchased } from "@/courses";
import type { CourseDetails } from "../models/products";

type Ids = readonly number[] | null | undefined;
export type Products = Readonly<Record<number, CourseDetails | undefined>>;
type Split = [number[], number[]];

const isOwned = (product: CourseDetails | undefined) =>
  Boolean(product && isProductEnrolledOrPurchased(product.enrollmentState));

/** What the learner has, and the rest; ids without a product belong to the rest. */
export const splitByEnrolment = (ids: Ids, products: Products): Split => [
  (ids ?? []).filter((id) => isOwned(products[id])),
  (ids ?? []).filter((id) => !isOwned(products[id])),
];

/** The same of those ids alone that are allowed and known. */
export function splitAllowed(ids: Ids, products: Products, allowed: Ids): Split {
  const known = new Set(allowed ?? []);
  return splitByEnrolment(
    ids?.filter((id) => known.has(id) && products[id]),
    products,
  );
}

/** What the learner doesn't have comes first here. */
export function getSegmentEnrolledUnenrolledIds(ids: Ids, products: Products): Split {
  const [owned, others] = splitByEnrolment(
    ids?.filter((id) => products[id]),
    products,
  );
  return [others, owned];
}

export const filterCategoryListWithSegment = (ids: readonly number[], segmentIds: Ids): number[] =>
  ids.filter((id) => segmentIds?.includes(id));
