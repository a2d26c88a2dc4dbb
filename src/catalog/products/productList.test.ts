/*
 * Feeds small server answers to `setProductsDetails` and checks in which lists the ids end up. The
 * result also depends on the global school configuration, so the tests set the pricing model
 * before they read. That setting outlasts a test.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import type { CatalogAnswer } from "./answers";
import { setProductsDetails } from "./productList";

const sell = (pricing_model: string) =>
  replaceConfig({ customerConfig: { ...getCustomerConfig(), pricing_model } as never });
/**
 * Fills in the required lists, so that a test names just the data it is about.
 */
const read = (answer: Partial<CatalogAnswer>) =>
  setProductsDetails({ courses: [], enrolled_courses: [], ...answer }, { categoryCustomName: null });

/**
 * A null `exam_date` means access without an end.
 */
const bought = (id: number, exam_date: string | null = null) => ({
  course_id: id,
  activation_type: 2 as const,
  exam_date,
  course: { id, course_type: 1 as const, lesson_count: 3, title: "Mosses" },
});
const yesterday = new Date(Date.now() - 86_400_000).toISOString();

afterAll(() => sell("one_time_payment"));

test("a course without lessons is not listed, but its tag is", () => {
  sell("one_time_payment");
  // Without lessons, the course gets no list and no record, but its id and tag are still
  // collected.
  const data = read({ courses: [{ id: 1, course_type: 1, lesson_count: 0, tag: "A" }] });
  expect(data.courses).toEqual({});
  expect(data.unEnrolledCourses.courseIds).toEqual([]);
  expect([data.allProductIds, data.courseTags.courseTags]).toEqual([[1], ["A"]]);
});

test("purchases are the learner's products, or earlier purchases if the school now sells subscriptions", () => {
  // The access to 8 ended yesterday. A school with single sales still lists it, but it doesn't
  // become an earlier purchase under subscriptions.
  const answer = { enrolled_courses: [bought(7), bought(8, yesterday)] };
  sell("one_time_payment");
  expect(read(answer).enrolledCourses.courseIds).toEqual([7, 8]);
  sell("subscription_type");
  const data = read(answer);
  expect([data.enrolledCourses.courseIds, data.legacyCourses.courseIds]).toEqual([[], [7]]);
  expect(data.allEnrolledIds).toEqual([7, 8]);
});

test("a category with invalid product data is empty, and the other categories are kept", () => {
  sell("one_time_payment");
  const category = (id: number, content_order: string | null) => ({
    id,
    slug: `c${id}`,
    product_count: 1,
    content_order,
  });
  // `content_order` is JSON text with the server's key `test_series`, which is read into
  // `testSeries`.
  const order = JSON.stringify({ product_order: { test_series: [5] } });
  const { categoryData } = read({
    category: {
      category_list: [category(1, "{"), category(2, order), category(3, null)],
      category_order: [2, 9],
    },
  });
  // Broken JSON gives empty lists, whereas a null `content_order` gives null products.
  expect(categoryData.categoryList[1].products?.courses).toEqual([]);
  expect(categoryData.categoryList[2].products?.testSeries).toEqual([5]);
  expect(categoryData.categoryList[3].products).toBeNull();
  // Categories 1 and 3 are in the map although `category_order` doesn't name them.
  expect(categoryData.categoryCustomNameToIdMap).toEqual({ c1: 1, c2: 2, c3: 3 });
});

test("with purchases through the phone's app store, only that store's products and free products are offered", () => {
  // This test changes more settings than `afterAll` resets, so it keeps the whole configuration.
  const before = getCustomerConfig();
  // `IS_PELLUMO_APP` is false because `offeredIn` could otherwise skip the store's rules.
  const config = { ...before, pricing_model: "one_time_payment", PAYMENT_TYPE: 0, IS_PELLUMO_APP: false };
  replaceConfig({ customerConfig: config as never });
  const bundle = (id: number, is_free = false) => ({ id, course_type: 3 as const, lesson_count: 2, is_free });
  const subscription = { id: 9, course_type: 5 as const, lesson_count: 2 };
  // Bundle 1 is neither in the store nor free, so it is dropped. The bought subscription first
  // counts as an enrolled bundle and is then moved to the earlier purchases, which also takes it
  // out of `allEnrolledIds`.
  const data = read({
    courses: [bundle(1), bundle(2), bundle(3, true)],
    enrolled_courses: [{ course_id: 9, activation_type: 2, exam_date: null, course: subscription }],
    in_app_purchases: [{ course_id: 2, product_id: "shelf" }],
  });
  // Restored before the checks, so that a failed check doesn't leave this configuration behind.
  replaceConfig({ customerConfig: before as never });
  expect(data.unEnrolledCourses.bundleIds).toEqual([2, 3]);
  expect([data.legacyCourses.bundleIds, data.enrolledCourses.bundleIds, data.allEnrolledIds]).toEqual([
    [9],
    [],
    [],
  ]);
});
