import type { ProductIdLists } from "../lists";
import type { Category, CategoryProductLists, CoursesIds } from "../models/products";
import { StoreScreenHelper } from "./StoreScreenHelper";
import type { StoreScreenData } from "./StoreScreenUtils";

/** The category whose products the store page shows. Null if it shows all products. */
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

/**
 * The products on the store page: either all, or those of the selected category. Telegram groups have no
 * category, so they are hidden while one is selected.
 */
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

/** Whether the learner has all products in the lists. Telegram groups don't count. */
export const isAllEnrolled = (lists: ProductIdLists): boolean =>
  kinds.every(
    ({ name, category }) => !category || !lists[`unEnrolled${name}Ids` as keyof ProductIdLists]?.length,
  );
