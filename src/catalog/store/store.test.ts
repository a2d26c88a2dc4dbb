/*
 * Checks how product ids are split by enrollment, grouped by kind, limited to a category and
 * turned into rows. The tests call the helpers directly, without rendering or an app store, on
 * four shared products that differ in their enrollment state. The fixtures are cast to the full
 * types and contain little more than what the helpers read.
 */
import { CourseType, EnrollmentState } from "@/core/enums";
import type { Category, CourseDetails, CoursesIds } from "../models/products";
import { categoryRows } from "./category-based/categoryRows";
import { getListData, isAllEnrolled } from "./listData";
import { StoreScreenHelper as helper } from "./StoreScreenHelper";

const { NOT_ENROLLED, ENROLLED, FREE_PURCHASE, INVALID } = EnrollmentState;
const product = (enrollmentState: EnrollmentState, courseType: CourseType = CourseType.COURSE) =>
  ({ enrollmentState, courseType }) as CourseDetails;
/**
 * The id 99 in the tests below has no entry here, so it acts as a product that isn't loaded.
 */
const courses = {
  12: product(ENROLLED),
  13: product(FREE_PURCHASE),
  14: product(INVALID),
  15: product(NOT_ENROLLED),
};
const allProductIds = [12, 13, 14, 15];
const ids = (courseIds: number[], telegramIds: number[]) =>
  ({
    courseIds,
    telegramIds,
    mockTestIds: [],
    testSeriesIds: [],
    bundleIds: [],
    batchIds: [],
  }) as unknown as CoursesIds;
const category = (id: number, products: object | null) =>
  ({ id, categoryName: `${id}`, products }) as Category;

// In order: strings become numbers and duplicates stay; a free purchase counts as the learner's,
// an invalid enrollment doesn't, and the unknown 99 disappears; without allowed ids nothing is
// left; null gives two empty lists.
test.each([
  [["12", 12], allProductIds, [[12, 12], []]],
  [[13, 14, 99], allProductIds, [[13], [14]]],
  [[12], undefined, [[], []]],
  [null, allProductIds, [[], []]],
])(
  "of the ids %j with %j allowed, the learner's and all other products are %j",
  (wanted, allowed, expected) => {
    expect(helper.getEnrolledUnenrolledIds(wanted, courses, allowed)).toEqual(expected);
  },
);

test("products are grouped by kind, starting with the second list, without unnamed kinds", () => {
  const course = { ...product(ENROLLED), id: 1 };
  const bundle = { ...product(ENROLLED, CourseType.BUNDLE), id: 2 };
  const subscription = { ...product(ENROLLED, CourseType.SUBSCRIPTION_BUNDLE), id: 3 };
  // The entries are compared as an array, because `toEqual` ignores the order of keys in an
  // object.
  expect(Object.entries(helper.getProductTypeData([course], [bundle, subscription]))).toEqual([
    ["bundle", [bundle]],
    ["course", [course]],
  ]);
});

test("a selected category limits the lists to its products, and hides messenger groups", () => {
  const data = {
    courses,
    allProductIds,
    enrolledCourses: ids([12, 13], [7]),
    unEnrolledCourses: ids([14, 15], [8]),
  };
  // Without a selection, the lists come straight from `data`, including the telegram ids.
  expect(getListData(null, data)).toMatchObject({ enrolledTelegramIds: [7], unEnrolledCourseIds: [14, 15] });
  // With a selection, the enrollment state of each product decides: 12 is enrolled and 15 isn't.
  // The ready-made lists in `data` are no longer used, so 13 and 14 don't appear.
  const selected = getListData({ item: category(3, { courses: [15, 12] }) }, data);
  expect(selected).toMatchObject({
    enrolledCourseIds: [12],
    unEnrolledCourseIds: [15],
    unEnrolledTelegramIds: [],
  });
  // The first result is false because course 15 isn't enrolled. Category 4 has no products, so
  // there is nothing left to enroll in, which counts as true.
  expect([selected, getListData({ item: category(4, null) }, data)].map(isAllEnrolled)).toEqual([
    false,
    true,
  ]);
});

test("rows are sorted by category id, and categories without visible products have no row", () => {
  // In category 30, course 14 moves ahead of telegram 15, and 99 is dropped. Category 5 has only
  // batches, which rows don't show, and category 6 has no lists at all.
  const categoryList = {
    30: category(30, { telegrams: [15], courses: [14, 99] }),
    4: category(4, { courses: [12] }),
    5: category(5, { batches: [13] }),
    6: category(6, null),
  };
  const rows = categoryRows({ categoryList }, courses);
  expect(rows.map(({ categoryId, products }) => [categoryId, products])).toEqual([
    [4, [12]],
    [30, [14, 15]],
  ]);
});
