/*
 * Converts the server's catalogue response to the state of the products' bundle.
 * `setProductsDetails` starts from the empty state of `noProducts` and lays the converted parts
 * over it: records by id, id lists by kind, tags, categories and the segment. The records come
 * first, because the id lists need them to set earlier purchases apart. `withoutGaps` belongs
 * before the conversion, which reads each entry and the `course` of each enrolment without a
 * check. It leaves a null `courses` or `enrolled_courses` as it is, and the conversion then throws
 * instead of returning an empty catalogue.
 */
import { cacheRestoreState, fetchStatus } from "@/core/constants";
import { CoursePaymentMode, CourseType, EnrollmentState } from "@/core/enums";
import { KvoLogger } from "@/core/log";
import { timeAtSchool, toDate } from "@/core/utils";
import type { Category, CategoryProductLists, CourseDetails, ProductsData } from "../models/products";
import type { CatalogAnswer, CategoryAnswer, EnrolmentAnswer, ProductAnswer } from "./answers";
import { noLegacy, setEarlierPurchasesApart } from "./earlierPurchases";
import { isSubscription, kindLists, noCategoryProducts, noIds, noTags } from "./kinds";
import { enrolledIn, isSoldOnce, offeredIn } from "./listing";

/**
 * A function rather than a constant, so that each state gets its own objects and arrays and a
 * change to one can't leak into another.
 */
export const noProducts = (): ProductsData => ({
  courses: {},
  enrolledCourses: noIds(),
  unEnrolledCourses: noIds(),
  legacyCourses: noLegacy(),
  allProductIds: [],
  allEnrolledIds: [],
  courseTags: noTags(),
  enrolledCourseTags: noTags(),
  categoryData: { categoryList: {}, categoryOrder: [] },
  currentCourseCategory: { categoryCustomName: null },
  segmentData: { segment: null, productOrder: null },
  shownOn: [],
  fetchStatus: fetchStatus.IDLE,
  isDirtyData: false,
  lastFetchTime: 0,
  error: { errorCode: 0, errorMessage: "" },
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
});

/**
 * Fallback for a `signup_type` or `status` that the response leaves out.
 */
const INVALID = 100;

/**
 * The element type admits null and undefined so that `includes` accepts an optional `course_type`.
 * Neither value is in the list, so a product without a kind is not a group.
 */
const groups: (number | null | undefined)[] = [
  CourseType.BUNDLE,
  CourseType.BATCH,
  CourseType.SUBSCRIPTION_BUNDLE,
  CourseType.SUBSCRIPTION_TIER_BUNDLE,
];
const tests: (number | null | undefined)[] = [CourseType.TEST, CourseType.TEST_SERIES];

/** Depending on the kind of product, `lesson_count` is the number of lessons, tests or courses. */
function countsOf({ course_type: kind, lesson_count }: ProductAnswer) {
  const count = lesson_count ?? 0;
  const isGroup = groups.includes(kind);
  const isTest = tests.includes(kind);
  // Just one of the three fields takes the count, and the others are 0. A bundle with
  // `lesson_count` 12 gives 0 lessons, 0 tests and 12 courses. A kind in neither list, or a
  // missing kind, counts as lessons.
  return {
    lessonCount: isGroup || isTest ? 0 : count,
    testCount: isTest ? count : 0,
    coursesCount: isGroup ? count : 0,
  };
}

/**
 * Without an enrolment, the state is `NOT_ENROLLED` and there is no end of access. `exam_date`
 * uses `||` where the other fields use `??`, so that an empty string becomes null too.
 */
const toProduct = (
  product: ProductAnswer,
  enrolment: EnrolmentAnswer | undefined,
  storeProducts: Map<number, string>,
): CourseDetails => ({
  courseType: product.course_type ?? CourseType.INVALID,
  coursePaymentMode: product.is_free ? CoursePaymentMode.FREE : CoursePaymentMode.PAID,
  courseAvailabilityMode: product.signup_type ?? INVALID,
  courseAccessType: product.new_course_access_type ?? 0,
  enrollmentState: enrolment?.activation_type ?? EnrollmentState.NOT_ENROLLED,
  courseStatus: product.status ?? INVALID,
  courseSeoTitle: product.seo_title ?? null,
  courseTitle: product.title ?? null,
  courseTag: product.tag ?? "",
  rating: product.rating ?? 0,
  courseShortDescription: product.short_description ?? "",
  numberOfFreeLessons: product.trial_lessons_count ?? 0,
  courseImageUrl: product.image_url ?? null,
  ...countsOf(product),
  courseStartTime: product.start_time ?? null,
  courseEndTime: product.end_time ?? null,
  courseEpiryTime: enrolment?.exam_date || null,
  inAppProductId: storeProducts.get(product.id) ?? "",
  isFree: Boolean(product.is_free),
});

/**
 * Only an explicit 0 counts: a course whose `lesson_count` is missing keeps its record, as do
 * empty products of other kinds.
 */
const hasNoLessons = ({ course_type, lesson_count }: ProductAnswer) =>
  course_type === CourseType.COURSE && lesson_count === 0;

/**
 * Product data by id. If a product is in the school's list and in the learner's list, the data from the learner's list
 * is used.
 */
export function recordsOf({ courses, enrolled_courses, in_app_purchases }: CatalogAnswer) {
  // Entries without a `product_id` are dropped, so their courses get an empty `inAppProductId` in
  // `toProduct`.
  const sold = (in_app_purchases ?? []).filter(({ product_id }) => product_id);
  const storeProducts = new Map(sold.map(({ course_id, product_id }) => [course_id, String(product_id)]));
  const records: ProductsData["courses"] = {};
  for (const product of courses)
    if (!hasNoLessons(product)) records[product.id] = toProduct(product, undefined, storeProducts);
  // Has to run after the loop over `courses`, because the later write wins. In the opposite order,
  // a purchased product that is still on offer would go back to `NOT_ENROLLED`.
  for (const enrolment of enrolled_courses) {
    const { course } = enrolment;
    if (!hasNoLessons(course)) records[course.id] = toProduct(course, enrolment, storeProducts);
  }
  return records;
}

function tagsOf(products: readonly ProductAnswer[]) {
  const tags = noTags();
  for (const { course_type, tag } of products) {
    // A kind without an entry in `kindLists` has no tag list, so its tags are skipped. Within a
    // list, each tag is kept once, in order of first appearance: "A", "B", "A" gives "A", "B".
    const lists = kindLists[course_type ?? 0];
    if (lists && tag && !tags[lists.tags].includes(tag)) tags[lists.tags].push(tag);
  }
  return tags;
}

/**
 * A purchase counts under both pricing models, a free purchase only if the school sells products
 * once.
 */
const isOwn = ({ activation_type: state }: EnrolmentAnswer, isOnce: boolean) =>
  state === EnrollmentState.PURCHASED || (isOnce && state === EnrollmentState.FREE_PURCHASE);

/**
 * Product ids by kind, in separate lists for the products on offer, the learner's own products, and products that the
 * learner bought under an earlier pricing model of the school.
 */
function idsOf(
  { courses, enrolled_courses, in_app_purchases }: CatalogAnswer,
  records: ProductsData["courses"],
) {
  const isOnce = isSoldOnce();
  // Ids of the courses that have a product in the phone's app store. The empty array makes
  // `flatMap` drop entries without a `product_id`.
  const inStore = new Set(
    (in_app_purchases ?? []).flatMap((sold) => (sold.product_id ? sold.course_id : [])),
  );
  const unEnrolledCourses = noIds();
  const enrolledCourses = noIds();
  for (const product of courses) {
    // A product for which `offeredIn` names no list is in none of the lists by kind, but its id is
    // still in `allProductIds`.
    const list = offeredIn(product, inStore);
    if (list) unEnrolledCourses[list].push(product.id);
  }
  // Takes the ids unfiltered, so an id here can lack a record: `recordsOf` skips a course with 0
  // lessons. Code that looks up these ids must allow for that.
  const allProductIds = courses.map(({ id }) => id);
  for (const enrolment of enrolled_courses) {
    const list = enrolledIn(enrolment, inStore);
    if (!list) continue;
    enrolledCourses[list].push(enrolment.course_id);
    allProductIds.push(enrolment.course_id);
  }

  // Subscriptions count as the learner's own only if the school sells products once. `tried`
  // leaves them out in either case.
  const counted = enrolled_courses.filter(({ course }) => isOnce || !isSubscription(course.course_type));
  const bought = counted.filter((enrolment) => isOwn(enrolment, isOnce));
  const tried = enrolled_courses.filter(
    ({ activation_type, course }) =>
      activation_type === EnrollmentState.ENROLLED && !isSubscription(course.course_type),
  );
  // Purchases come before products that the learner is merely enrolled in. The two groups require
  // different states, so no enrolment is in both.
  const allEnrolledIds = [...bought, ...tried].map(({ course_id }) => course_id);
  // Without records there is nothing to compare the purchases with, so the lists stay as they are
  // and no product counts as an earlier purchase. The spread below takes the enrolled lists from
  // this result.
  const parted = Object.keys(records).length
    ? setEarlierPurchasesApart(enrolledCourses, allEnrolledIds, records)
    : { enrolledCourses, allEnrolledIds, legacyCourses: noLegacy() };
  return { unEnrolledCourses, allProductIds, ...parted };
}

/**
 * Returns a function that tells whether a category shows a product. If the school sells subscriptions, products with
 * expired access are left out unless they are still on offer.
 */
function keptInCategories({ courses, enrolled_courses }: CatalogAnswer) {
  if (isSoldOnce()) return () => true;
  const offered = new Set(courses.map(({ id }) => id));
  return (id: number) => {
    // An id without an enrolment has no end date and is kept, as is an enrolment without an end.
    // Access that ends at this very moment still counts as valid.
    const end = enrolled_courses.find(({ course_id }) => course_id === id)?.exam_date;
    return offered.has(id) || !end || toDate(end).getTime() >= timeAtSchool();
  };
}

function categoryProducts(text: string, isKept: (id: number) => boolean): CategoryProductLists {
  const products = noCategoryProducts();
  // Stays empty if the text can't be parsed. The category then has empty lists, and the other
  // categories are not affected.
  let order: Record<string, number[] | undefined> = {};
  try {
    order = JSON.parse(text)?.product_order ?? {};
  } catch {
    KvoLogger.error("products", "setCategoryData", "productIds parse failed");
  }
  // Wrapping and flattening accepts both a single id and an array: 7 gives [7], and [7, 8] stays
  // [7, 8]. A missing entry gives an empty list.
  for (const lists of Object.values(kindLists))
    if (lists) products[lists.category] = [order[lists.order] ?? []].flat().filter(isKept);
  return products;
}

function categoriesOf(answer: CatalogAnswer): ProductsData["categoryData"] {
  const isKept = keptInCategories(answer);
  const toCategory = (category: CategoryAnswer): Category => ({
    id: category.id,
    categoryName: category.category_name ?? "",
    categoryCustomName: category.slug ?? "",
    seoDescription: category.seo_description ?? "",
    products: category.content_order ? categoryProducts(category.content_order, isKept) : null,
  });
  // Categories without products are left out here, but `categoryOrder` is passed on as received.
  // It can therefore hold ids that `categoryList` lacks.
  const categories = (answer.category?.category_list ?? [])
    .filter(({ product_count }) => product_count)
    .map(toCategory);
  return {
    categoryList: Object.fromEntries(categories.map((category) => [category.id, category])),
    categoryOrder: answer.category?.category_order ?? [],
    categoryCustomNameToIdMap: Object.fromEntries(
      categories.flatMap(({ id, categoryCustomName: slug }) => (slug ? [[slug, id]] : [])),
    ),
  };
}

function segmentOf({ segment: answer }: CatalogAnswer): ProductsData["segmentData"] {
  const { id, product_type: productType } = answer?.segment ?? {};
  // A response without a segment gives `{}`, whereas the state before any response has null.
  return { segment: id ? { id, productType } : {}, productOrder: answer?.product_order ?? null };
}

/** Removes missing entries and enrolments in deleted products, so that all other products can be shown. */
export const withoutGaps = (answer: CatalogAnswer): CatalogAnswer => ({
  ...answer,
  courses: answer.courses?.filter(Boolean),
  enrolled_courses: answer.enrolled_courses?.filter((enrolment) => enrolment?.course),
  category: answer.category && {
    ...answer.category,
    category_list: answer.category.category_list?.filter(Boolean),
  },
});

/** Converts the server's response to the state of the products' store bundle. */
export function setProductsDetails(
  answer: CatalogAnswer,
  currentCourseCategory: ProductsData["currentCourseCategory"],
): ProductsData {
  const courses = recordsOf(answer);
  return {
    ...noProducts(),
    courses,
    ...idsOf(answer, courses),
    courseTags: tagsOf(answer.courses),
    enrolledCourseTags: tagsOf(answer.enrolled_courses.map(({ course }) => course)),
    categoryData: categoriesOf(answer),
    segmentData: segmentOf(answer),
    currentCourseCategory,
    fetchStatus: fetchStatus.SUCCESS,
    lastFetchTime: Date.now(),
    cacheRestoreState: cacheRestoreState.RESTORED,
  };
}
