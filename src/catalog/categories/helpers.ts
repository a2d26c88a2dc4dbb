/*
 * Bundles the product functions into two objects that pages receive as their `helpers` prop. Both
 * contain `shared`, but some members with the same name behave differently, so a page depends on
 * getting the right object.
 */
import { CourseType } from "@/core/enums";
import { findTestStatus } from "@/courses";
import { t } from "@/i18n";
import { calculateCourseCompletion, getProductDataArray, isCourseExpired } from "../lists/productUtils";
import type { CoursesIds } from "../models/products";
import {
  filterCategoryListWithSegment,
  getSegmentEnrolledUnenrolledIds,
  type Products,
  splitAllowed,
  splitByEnrolment,
} from "./enrolment";
import { getFilterData, getFilteredPaymentModeIds, getFilteredTagsIds } from "./filters";
import { getProductTags, getProductTypeIds, getRenderDataIds, getTitle, OLD_PURCHASES } from "./productKinds";
import { renderTestStatus } from "./testStatus";

const shared = {
  calculateCourseCompletion,
  findTestStatus,
  isCourseExpired,
  getFilteredTagsIds,
  getProductTags,
  renderTestStatus,
};

/** The `helpers` prop of the search page and of the page with all products. */
export const allCoursesHelper = {
  ...shared,
  // Swaps the arguments for `getProductDataArray`. Unlike the version for categories, it passes on
  // unknown ids.
  getCourseDataArray: (products: Products, ids: readonly number[]) => getProductDataArray(ids, products),
  getEnrolledUnenrolledIds: splitAllowed,
  getFilterData,
  getFilteredPaymentModeIds,
  getProductTypeIds,
  getRenderDataIds,
  getSegmentEnrolledUnenrolledIds,
  // Old purchases aren't a `CourseType` title, so they get their own text. It is looked up on each
  // call, not when the module loads.
  getTitle: (kind?: number | null) => (kind === OLD_PURCHASES ? t("product:oldPurchases") : getTitle(kind)),
};
export type AllCoursesHelper = typeof allCoursesHelper;

/**
 * Typed as `unknown[]` so that `includes` accepts a missing kind.
 */
const kindsOfCategories: unknown[] = [
  CourseType.COURSE,
  CourseType.TEST,
  CourseType.BUNDLE,
  CourseType.TEST_SERIES,
];

/** The `helpers` prop of the pages for a single category. */
export const categoryCoursesHelper = {
  ...shared,
  filterCategoryListWithSegment,
  getCourseDataArray: (products: Products, ids: readonly number[]) =>
    getProductDataArray(
      ids.filter((id) => products[id]),
      products,
    ),
  getEnrolledUnenrolledIds: splitByEnrolment,
  // For other kinds, such as `EBOOK` or `null`, the caller gets its own `fallback` back and `ids`
  // isn't read.
  getProductTypeIds: <Other>(kind: number | null | undefined, ids: CoursesIds, fallback: Other) =>
    kindsOfCategories.includes(kind) ? getProductTypeIds(kind, ids, fallback) : fallback,
  getTitle,
};
export type CategoryCoursesHelper = typeof categoryCoursesHelper;
