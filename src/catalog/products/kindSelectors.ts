import { type AppStore, type Bundle, type Connected, createSelector, propName } from "@/core/store";
import type { CourseDetails, CoursesIds, ProductsData, ProductTagLists } from "../models/products";

/**
 * The keys of each kind's product ids. The names on the left are a part of selector names, such as
 * `selectEnrolledCourseData`. `selectEnrolledProductsData` contains the kinds in this order.
 */
const kinds = {
  Course: "courseIds",
  MockTest: "mockTestIds",
  TestSeries: "testSeriesIds",
  Bundle: "bundleIds",
  Telegram: "telegramIds",
  Ebook: "ebookIds",
  Podcast: "podcastIds",
  Webinar: "webinarIds",
  DigitalProduct: "digitalProductIds",
  Batch: "batchIds",
} as const satisfies Record<string, keyof CoursesIds>;
type Kind = keyof typeof kinds;
type KindOfIds = Exclude<Kind, "MockTest"> | "Mocktest";

/** A product with its id. An unknown product only has its id. */
export type ProductWithId = { id: number } & Partial<CourseDetails>;

type RecordsName = `select${"Enrolled" | "UnEnrolled"}${Kind | "Products"}Data`;

export type KindSelectors = Record<`select${"Enrolled" | "Unenrolled"}${KindOfIds}Ids`, number[]> &
  Record<RecordsName, ProductWithId[]>;

export const constructCoursesDataToRender = (
  ids: readonly number[],
  courses: ProductsData["courses"],
): ProductWithId[] => ids.map((id) => ({ ...courses[id], id }));

type Side = "enrolledCourses" | "unEnrolledCourses";
const coursesOf = (state: StoreStates) => state.productsData.courses;

function selectorsOf(side: Side, idsPrefix: string, dataPrefix: string): Partial<Bundle> {
  const lists = Object.entries(kinds).map(([kind, key]) => {
    const ids = (state: StoreStates): number[] => state.productsData[side]?.[key] ?? [];
    return { kind, ids, data: createSelector(ids, coursesOf, constructCoursesDataToRender) };
  });
  const all = createSelector(
    (state: StoreStates) => state.productsData[side],
    coursesOf,
    (ids, courses) => Object.values(kinds).flatMap((key) => constructCoursesDataToRender(ids[key], courses)),
  );
  return Object.fromEntries([
    ...lists.map(({ kind, ids }) => [`${idsPrefix}${kind === "MockTest" ? "Mocktest" : kind}Ids`, ids]),
    ...lists.map(({ kind, data }) => [`${dataPrefix}${kind}Data`, data]),
    [`${dataPrefix}ProductsData`, all],
  ]);
}

/**
 * Selectors for the ids and the data of each kind of product, for the learner's own products and for all others.
 */
export const kindSelectors = {
  ...selectorsOf("enrolledCourses", "selectEnrolled", "selectEnrolled"),
  ...selectorsOf("unEnrolledCourses", "selectUnenrolled", "selectUnEnrolled"),
};

const recordsNames = Object.keys(kindSelectors).filter((name) => name.endsWith("Data")) as RecordsName[];

/**
 * An object with the products of each kind. Its property names are derived from the selectors' names. Each list is only
 * computed when its property is read.
 */
export function recordsByKind(store: AppStore): Connected<RecordsName> {
  const entries = recordsNames.map((name) => [propName(name), { get: store[name], enumerable: true }]);
  return Object.defineProperties({} as Connected<RecordsName>, Object.fromEntries(entries));
}

const sum = (lists: (readonly number[])[]) => lists.reduce((total, { length }) => total + length, 0);

/** The number of the learner's bundles, courses, tests and test series. Other kinds, such as e-books, don't count. */
export const countEnrolled = ({ bundleIds, courseIds, mockTestIds, testSeriesIds }: CoursesIds): number =>
  sum([bundleIds, courseIds, mockTestIds, testSeriesIds]);
export const countOffered = (ids: CoursesIds): number => sum(Object.values(ids));

/**
 * Tags of the products on offer come first, followed by the tags of the learner's own products. A tag can occur twice.
 */
export const joinTags = (offered: ProductTagLists, enrolled: ProductTagLists): ProductTagLists =>
  Object.fromEntries(
    Object.entries(offered).map(([kind, tags]) => [
      kind,
      [...tags, ...enrolled[kind as keyof ProductTagLists]],
    ]),
  ) as ProductTagLists;
