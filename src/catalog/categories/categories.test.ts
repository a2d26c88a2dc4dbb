/*
 * Tests how products are narrowed, split by enrolment, priced, labelled and ordered. Most of the
 * tests share five products, whose ids, states and tags are chosen so that a wrong order or a
 * missing filter changes the expected ids.
 */
import { CourseType, MockTestStatus } from "@/core/enums";
import { loadPageTexts } from "@/i18n";
import type { CourseDetails, CoursesIds, ProductsData } from "../models/products";
import { allCoursesHelper, categoryCoursesHelper } from "./helpers";
import { kindOfEntity, narrowProducts } from "./narrowProducts";

beforeAll(() => loadPageTexts());

/**
 * The cast allows products with just the few fields that these tests need.
 */
const product = (courseTitle: string, enrollmentState: number, more: object = {}) =>
  ({ courseType: CourseType.COURSE, courseTitle, enrollmentState, courseTag: "", ...more }) as CourseDetails;

/**
 * The states decide the order in filtered lists: 0 is a product the learner doesn't have, 2 counts
 * as a purchase and 1 as a trial. Product 4 has a state outside these groups, so ordering by offer
 * drops it.
 */
const courses: Record<number, CourseDetails> = {
  1: product("Algebra for beginners", 1, { courseTag: "maths", coursePaymentMode: 0 }),
  2: product("Advanced algebra", 0, { courseTag: "maths", coursePaymentMode: 1 }),
  3: product("Poems of the sea", 2, { courseTag: "9th grade", coursePaymentMode: 1 }),
  4: product("Algebra exam", 100, { courseTag: "maths", coursePaymentMode: 1 }),
  5: product("Final test", 0, { courseType: CourseType.TEST, coursePaymentMode: 0 }),
};
const none = { courseIds: [], mockTestIds: [] } as unknown as CoursesIds;
const catalogue = {
  courses,
  enrolledCourses: { ...none, courseIds: [1, 3] },
  unEnrolledCourses: { ...none, courseIds: [2, 4], mockTestIds: [5] },
  allProductIds: [1, 2, 3, 4, 5],
} satisfies Partial<ProductsData>;
const all = { tags: [], paymentModes: [], searchTerm: "" };
/**
 * Overrides the empty filters with `by` and returns three lists: the learner's courses, other
 * courses, and other tests.
 */
const narrow = (by: object) => {
  const { enrolledCourseIds, unEnrolledCourseIds, unEnrolledMockTestIds } = narrowProducts(catalogue, {
    ...all,
    ...by,
  });
  return [enrolledCourseIds, unEnrolledCourseIds, unEnrolledMockTestIds];
};

// With both tags, products 1 to 4 match. Product 4 is dropped for its state, and 3 comes before 1
// as a purchase. Without tags or payment modes this ordering isn't applied, so 4 stays. In the
// category, 99 is dropped because it is in neither list of the catalogue.
test.each([
  ["nothing", {}, [[1, 3], [2, 4], [5]]],
  ["the kind", { kind: CourseType.COURSE }, [[1, 3], [2, 4], []]],
  ["a kind that isn't listed", { kind: CourseType.EBOOK }, [[], [], []]],
  ["tags, with purchases before trials", { tags: ["maths", "9th grade"] }, [[3, 1], [2], []]],
  [
    "both payment modes, which leaves out products in an unknown state",
    { paymentModes: [0, 1] },
    [[3, 1], [2], [5]],
  ],
  ["a search term, with the best match first", { searchTerm: "algebra exam" }, [[1], [4, 2], []]],
  ["a category", { category: { products: { courses: [4, 3, 99] } } }, [[3], [4], []]],
  ["a category without products", { category: { products: null } }, [[], [], []]],
])("products are filtered by %s", (_, by, expected) => expect(narrow(by)).toEqual(expected));

// Plain objects inherit `constructor`, so that row checks that an inherited property isn't
// mistaken for a kind.
test.each([
  ["enrolledCourse", CourseType.COURSE],
  ["unEnrolledTest", CourseType.TEST],
  ["unEnrolledBatch", null],
  ["unEnrolledProducts", null],
  ["constructor", null],
])("the list for %s contains products of kind %s", (entity, kind) =>
  expect(kindOfEntity(entity, catalogue)).toBe(kind),
);

test("messenger groups are only listed if their own list was opened", () => {
  const groups = { 8: product("Moss of the day", 0, { courseType: CourseType.TELEGRAM }) };
  const withGroups = {
    ...catalogue,
    courses: { ...courses, ...groups },
    unEnrolledCourses: { ...catalogue.unEnrolledCourses, telegramIds: [8] },
  };
  // Takes the same path as the page's hook: the name of the list gives the kind, and the kind
  // narrows the products.
  const kind = kindOfEntity("unEnrolledTelegram", withGroups);
  expect(narrowProducts(withGroups, { ...all, kind })).toMatchObject({
    unEnrolledTelegramIds: [8],
    unEnrolledCourseIds: [],
  });
  expect(narrowProducts(withGroups, all).unEnrolledTelegramIds).toEqual([]);
});

test("products are filtered by price, and products without a price are neither paid nor free", () => {
  const records = [1, 2, 3].map((id) => ({ ...courses[id], id }));
  // Product 3 has no entry, so it is missing from both "paid" and "free". "cheap" is no known
  // price filter and matches nothing, while an empty filter keeps all three.
  const pricing = { 1: { actualPrice: 0 }, 2: { actualPrice: 499 } };
  const idsOf = (price: string, text = "") =>
    allCoursesHelper.getFilterData(records, text, "", price, pricing).map(({ id }) => id);
  expect([idsOf("paid"), idsOf("free"), idsOf("cheap"), idsOf("")]).toEqual([[2], [1], [], [1, 2, 3]]);
  expect(idsOf("", "poem")).toEqual([3]);
});

test("the ids of a category are split into the learner's products and others, without unlisted products", () => {
  // 3 is dropped because it isn't allowed, and 99 because it is allowed but unknown. Without an
  // allowed list nothing remains. The helper for categories doesn't check either condition, so 99
  // ends up among the others.
  expect(allCoursesHelper.getEnrolledUnenrolledIds([2, 1, 3, 99], courses, [1, 2, 99])).toEqual([[1], [2]]);
  expect(allCoursesHelper.getEnrolledUnenrolledIds([1, 2], courses, undefined)).toEqual([[], []]);
  expect(categoryCoursesHelper.getEnrolledUnenrolledIds([2, 1, 99], courses)).toEqual([[1], [2, 99]]);
});

describe("a test's label", () => {
  const now = 1_700_000_000_000;
  // Fixes the clock, so that a time equal to `now` can be tested exactly. The translation function
  // returns its key, which makes the expected labels text keys. A published test stays "live" even
  // after its end.
  beforeEach(() => jest.spyOn(Date, "now").mockReturnValue(now));
  afterEach(() => jest.restoreAllMocks());
  test.each([
    [MockTestStatus.SCHEDULED, now - 5, now + 5, "live"],
    [MockTestStatus.SCHEDULED, now - 5, now, "scheduled"],
    [MockTestStatus.SCHEDULED, now - 9, now - 5, "expired"],
    [MockTestStatus.SCHEDULED, now + 5, null, "live"],
    [MockTestStatus.PUBLISHED, now - 9, now - 5, "live"],
  ])("in state %s from %s to %s", (status, start, end, label) =>
    expect(allCoursesHelper.renderTestStatus(status, start, end, (key) => key)).toBe(label),
  );
});

test("without selected tags, products that the learner can still get come first", () => {
  // No tags means no restriction, yet the result is still grouped: 2 isn't owned, 3 is bought, 1
  // is a trial, and 4 fits no group.
  const records = [1, 2, 3, 4].map((id) => ({ ...courses[id], id }));
  expect(allCoursesHelper.getFilteredTagsIds([], records)).toEqual([2, 3, 1]);
});
