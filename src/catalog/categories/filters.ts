import { CoursePaymentMode, EnrollmentState } from "@/core/enums";
import { searchTitles } from "@/core/utils";
import { isEnrollmentStateFreeOrPurchased } from "@/courses";
import type { CourseDetails } from "../models/products";

/** A product with its id. An unknown product only has its id. */
export type ProductRecord = Partial<CourseDetails> & { id: number };

const isState = (state: number) => (product: ProductRecord) => product.enrollmentState === state;
const isBought = ({ enrollmentState }: ProductRecord) =>
  enrollmentState !== undefined && isEnrollmentStateFreeOrPurchased(enrollmentState);

/**
 * Products that the learner doesn't have come first, then purchases, then trials. Products in any other state
 * are left out.
 */
const inOrderOfOffer = (products: readonly ProductRecord[]): number[] =>
  [isState(EnrollmentState.NOT_ENROLLED), isBought, isState(EnrollmentState.ENROLLED)].flatMap((isOfGroup) =>
    products.filter(isOfGroup).map(({ id }) => id),
  );

const keepChosen =
  <Field extends "courseTag" | "coursePaymentMode">(field: Field) =>
  (chosen: readonly CourseDetails[Field][], products: readonly ProductRecord[]): number[] => {
    const isChosen = (product: ProductRecord) =>
      chosen.length === 0 || chosen.includes(product[field] as CourseDetails[Field]);
    return inOrderOfOffer(products.filter(isChosen));
  };

export const getFilteredTagsIds = keepChosen("courseTag");
export const getFilteredPaymentModeIds = keepChosen("coursePaymentMode");

type Prices = Readonly<Record<number, { actualPrice?: number | null } | undefined>>;

/** Products without a known price are neither paid nor free. */
function hasPrice(wanted: string, { id }: ProductRecord, pricing: Prices): boolean {
  const price = pricing[id]?.actualPrice;
  if (price === undefined || price === null) return false;
  return wanted === "paid" ? price !== 0 : wanted === "free" && price === 0;
}

const searchSettings = { threshold: 0.4, distance: 50, shortestMatch: 1 };

/**
 * Returns the products with the given price ("paid" or "free") whose tag contains `tag`. An empty filter matches all
 * products. If there is a search text, the best match comes first.
 */
export function getFilterData<Product extends ProductRecord>(
  products: readonly Product[],
  searchText: string,
  tag: string,
  price: string,
  pricing: Prices,
): readonly Product[] {
  const kept = products
    .filter((product) => !price || hasPrice(price, product, pricing))
    .filter(({ courseTag }) => !tag || courseTag?.includes(tag));
  return searchText ? searchTitles(kept, searchText, ({ courseTitle }) => courseTitle, searchSettings) : kept;
}

export const paymentModes = [CoursePaymentMode.PAID, CoursePaymentMode.FREE] as const;
