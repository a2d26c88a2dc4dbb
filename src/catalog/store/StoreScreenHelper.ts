/*
 * Gathers the product helpers of the store behind one object. The helpers written here filter,
 * split or group products by the enrollment state and course type of the loaded products, and keep
 * no state of their own; the others are passed on unchanged from the modules that define them.
 */
import { CourseType, EnrollmentState } from "@/core/enums";
import { findTestStatus, titleKeys } from "@/courses";
import { t } from "@/i18n";
import { type Products, splitAllowed } from "../categories/enrolment";
import { renderTestStatus } from "../categories/testStatus";
import { calculateCourseCompletion, getProductDataArray, isCourseExpired } from "../lists/productUtils";
import type { CourseDetails } from "../models/products";

type Ids = readonly number[] | null | undefined;
type ProductRecord = Pick<CourseDetails, "courseType"> & { id: number };

/**
 * A course type without an entry here, such as SUBSCRIPTION_BUNDLE, has no group, so
 * `getProductTypeData` leaves its products out.
 */
const typeKeys: Partial<Record<CourseType, string>> = {
  [CourseType.COURSE]: "course",
  [CourseType.TEST]: "test",
  [CourseType.BUNDLE]: "bundle",
  [CourseType.TEST_SERIES]: "testSeries",
  [CourseType.TELEGRAM]: "telegram",
  [CourseType.EBOOK]: "ebook",
  [CourseType.PODCAST]: "podcast",
  [CourseType.WEBINAR]: "webinar",
  [CourseType.DIGITAL_PRODUCT]: "digitalProduct",
  [CourseType.BATCH]: "batch",
};

/**
 * An id without a loaded product is dropped, because undefined doesn't equal NOT_ENROLLED. A null
 * or undefined list gives an empty array.
 */
const getUnenrolledCourses = (ids: Ids, products: Products): number[] =>
  (ids ?? []).filter((id) => products[id]?.enrollmentState === EnrollmentState.NOT_ENROLLED);

/** Groups products by kind. Within each kind, the products in `first` come before those in `later`. */
function getProductTypeData<Product extends ProductRecord>(
  later: readonly Product[] = [],
  first: readonly Product[] = [],
): Record<string, Product[]> {
  const byKind: Record<string, Product[]> = {};
  // This order also decides the order of the keys: with a course in `later` and a bundle in
  // `first`, "bundle" becomes the first key.
  for (const product of [...first, ...later]) {
    const key = typeKeys[product.courseType];
    if (key) byKind[key] = [...(byKind[key] ?? []), product];
  }
  return byKind;
}

export const StoreScreenHelper = {
  calculateCourseCompletion,
  isCourseExpired,
  findTestStatus,
  getUnenrolledCourses,
  getProductTypeData,
  // The lists are joined in the order of the object's keys. Duplicates aren't merged here, so an
  // id that is in two lists is looked up twice.
  getUnEnrolledProductsData: (lists: Readonly<Record<string, Ids>>, products: Products) =>
    Object.values(lists).flatMap((ids) => getProductDataArray(getUnenrolledCourses(ids, products), products)),
  /**
   * Removes the ids that aren't in `allowed`, and splits the rest into products that the learner has and products that
   * the learner can still get. Ids from categories can be strings.
   */
  getEnrolledUnenrolledIds: (
    ids: readonly (number | string)[] | null | undefined,
    products: Products,
    allowed: Ids,
  ) => splitAllowed(ids?.map(Number), products, allowed),
  getCourseDataToRender: (ids: readonly number[], products: Products) => getProductDataArray(ids, products),
  getListTitle: (kind: CourseType, count: number): string | undefined => {
    // A kind without a title key skips the translation, so callers must expect undefined.
    const title = titleKeys[kind];
    return title && t(`common:${title}`, { count });
  },
  renderTestStatus,
};
