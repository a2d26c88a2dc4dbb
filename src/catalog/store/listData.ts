import type { ProductIdLists } from "../lists";
import type { Category, CategoryProductLists, CoursesIds } from "../models/products";
import { StoreScreenHelper } from "./StoreScreenHelper";
import type { StoreScreenData } from "./StoreScreenUtils";

/** The category pressed last in the store's widgets. */
export type CategorySelection = { item: Pick<Category, "id" | "products"> } | null;

const kinds = [
  { name: "Course", ids: "courseIds", category: "courses" },
  { name: "MockTest", ids: "mockTestIds", category: "mocktests" },
  { name: "TestSeries", ids: "testSeriesIds", category: "testSeries" },
  { name: "Bundle", ids: "bundleIds", category: "bundles" },
  { name: "Batch", ids: "batchIds", category: "batches" },
  { name: "Telegram", ids: "telegramIds", category: null },
] as const satisfies {
  name: string;
  ids: keyof CoursesIds;
  category: keyof CategoryProductLists | null;
}[];

type Courses = Pick<
  StoreScreenData["coursesData"],
  "courses" | "allProductIds" | "enrolledCourses" | "unEnrolledCourses"
>;

/** What the store lists: everything, or the selected category's products. Groups belong to no category. */
export function getListData(selection: CategorySelection, data: Courses): ProductIdLists {
  const { courses, allProductIds, enrolledCourses, unEnrolledCourses } = data;
  const lists = kinds.map(({ name, ids, category }) => {
    const [owned, offered] = selection
      ? StoreScreenHelper.getEnrolledUnenrolledIds(
          category && selection.item.products?.[category],
          courses,
          allProductIds,
        )
      : [enrolledCourses[ids], unEnrolledCourses[ids]];
    return { [`enrolled${name}Ids`]: owned, [`unEnrolled${name}Ids`]: offered };
  });
  return Object.assign({}, ...lists);
}

/** Whether nothing is left that the learner could enrol in. */
export const isAllEnrolled = (lists: ProductIdLists): boolean =>
  kinds.every(
    ({ name, category }) => !category || !lists[`unEnrolled${name}Ids` as keyof ProductIdLists]?.length,
  );
