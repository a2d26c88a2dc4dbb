import { CourseType } from "@/core/enums";
import { searchTitles } from "@/core/utils";
import { getProductDataArray } from "../lists/productUtils";
import type { CategoryProductLists, CourseDetails, CoursesIds, ProductsData } from "../models/products";
import { splitAllowed } from "./enrolment";
import { getFilteredPaymentModeIds, getFilteredTagsIds, type ProductRecord } from "./filters";

/**
 * The kinds of products on the page with all products. The columns are the type, the key in `CoursesIds`,
 * the ending of props such as `enrolledCourseIds`, the ending of entities such as "enrolledCourse", and the
 * key in a category.
 */
const listedKinds = [
  [CourseType.COURSE, "courseIds", "CourseIds", "Course", "courses"],
  [CourseType.TEST, "mockTestIds", "MockTestIds", "Test", "mocktests"],
  [CourseType.TEST_SERIES, "testSeriesIds", "TestSeriesIds", "TestSeries", "testSeries"],
  [CourseType.BUNDLE, "bundleIds", "BundleIds", "Bundle", "bundles"],
  [CourseType.BATCH, "batchIds", "BatchIds", "Batch", "batches"],
  [CourseType.TELEGRAM, "telegramIds", "TelegramIds", "Telegram", "telegrams"],
] as const;

type ListName = (typeof listedKinds)[number][2];
export type ProductListIds = Record<`enrolled${ListName}` | `unEnrolled${ListName}`, readonly number[]>;

type Catalogue = Pick<ProductsData, "courses" | "enrolledCourses" | "unEnrolledCourses" | "allProductIds">;
type Ids = readonly number[];

/** The kind of products in a list such as "enrolledCourse". Null if the list is empty or has mixed kinds. */
export function kindOfEntity(entity: string | undefined, products: Catalogue): CourseType | null {
  for (const [, ids, , name] of listedKinds) {
    const lists: Record<string, Partial<CoursesIds>> = {
      [`unEnrolled${name}`]: products.unEnrolledCourses,
      [`enrolled${name}`]: products.enrolledCourses,
    };
    const first = entity && Object.hasOwn(lists, entity) ? lists[entity][ids]?.[0] : undefined;
    if (first !== undefined) return products.courses[first]?.courseType ?? null;
  }
  return null;
}

export interface Narrowing {
  kind?: CourseType | null;
  category?: { products: Partial<CategoryProductLists> | null } | null;
  tags: readonly string[];
  paymentModes: readonly CourseDetails["coursePaymentMode"][];
  searchTerm: string;
}

/** The ids of products whose title matches the search term. The best match comes first. */
export function searchFilteredIds(searchTerm: string, ids: Ids, products: Catalogue["courses"]): Ids {
  if (!searchTerm) return ids;
  const records: ProductRecord[] = getProductDataArray(ids, products);
  return searchTitles(records, searchTerm, ({ courseTitle }) => courseTitle).map(({ id }) => id);
}

function narrowList(list: Ids, courses: Catalogue["courses"], by: Narrowing): Ids {
  const tagged = by.tags.length ? getFilteredTagsIds(by.tags, getProductDataArray(list, courses)) : list;
  const priced = by.paymentModes.length
    ? getFilteredPaymentModeIds(by.paymentModes, getProductDataArray(tagged, courses))
    : tagged;
  return searchFilteredIds(by.searchTerm, priced, courses);
}

/** The school's products that match all filters, by kind and by whether the learner has them. */
export function narrowProducts(products: Catalogue, by: Narrowing): ProductListIds {
  const { courses, enrolledCourses, unEnrolledCourses } = products;
  const lists = listedKinds.flatMap(([kind, ids, name, , inCategory]) => {
    // Messenger groups are shown only in the list of messenger groups.
    const isShown = by.kind ? by.kind === kind : kind !== CourseType.TELEGRAM;
    const all = isShown ? [enrolledCourses[ids] ?? [], unEnrolledCourses[ids] ?? []] : [[], []];
    const split = by.category ? splitAllowed(by.category.products?.[inCategory], courses, all.flat()) : all;
    const [enrolled, others] = split.map((list) => narrowList(list, courses, by));
    return [
      [`enrolled${name}`, enrolled],
      [`unEnrolled${name}`, others],
    ];
  });
  return Object.fromEntries(lists);
}
