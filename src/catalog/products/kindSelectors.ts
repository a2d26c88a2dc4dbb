import { type AppStore, type Bundle, type Connected, createSelector, propName } from "@/core/store";
import type { CourseDetails, CoursesIds, ProductsData, ProductTagLists } from "../models/products";

/** Kinds as selectors call them, in the order in which their lists are joined. */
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

/** A product with its id; nothing but the id where the catalogue has no record of it. */
export type ListedProduct = { id: number } & Partial<CourseDetails>;

type RecordsName = `select${"Enrolled" | "UnEnrolled"}${Kind | "Products"}Data`;

export type KindSelectors = Record<`select${"Enrolled" | "Unenrolled"}${KindOfIds}Ids`, number[]> &
  Record<RecordsName, ListedProduct[]>;

export const constructCoursesDataToRender = (
  ids: readonly number[],
  courses: ProductsData["courses"],
): ListedProduct[] => ids.map((id) => ({ ...courses[id], id }));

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

/** The learner's products and those on offer, by kind: their ids and their records. */
export const kindSelectors = {
  ...selectorsOf("enrolledCourses", "selectEnrolled", "selectEnrolled"),
  ...selectorsOf("unEnrolledCourses", "selectUnenrolled", "selectUnEnrolled"),
};

const recordsNames = Object.keys(kindSelectors).filter((name) => name.endsWith("Data")) as RecordsName[];

/** The records of each kind under their selectors' names. A list is worked out when somebody reads it. */
export function recordsByKind(store: AppStore): Connected<RecordsName> {
  const entries = recordsNames.map((name) => [propName(name), { get: store[name], enumerable: true }]);
  return Object.defineProperties({} as Connected<RecordsName>, Object.fromEntries(entries));
}

const sum = (lists: (readonly number[])[]) => lists.reduce((total, { length }) => total + length, 0);

/** Only the kinds that a learner studies count as held. */
export const countEnrolled = ({ bundleIds, courseIds, mockTestIds, testSeriesIds }: CoursesIds): number =>
  sum([bundleIds, courseIds, mockTestIds, testSeriesIds]);
export const countOffered = (ids: CoursesIds): number => sum(Object.values(ids));

/** Tags of the offer, then those of the learner's products; one may occur twice. */
export const joinTags = (offered: ProductTagLists, enrolled: ProductTagLists): ProductTagLists =>
  Object.fromEntries(
    Object.entries(offered).map(([kind, tags]) => [
      kind,
      [...tags, ...enrolled[kind as keyof ProductTagLists]],
    ]),
  ) as ProductTagLists;
