import type { CategoryProductLists, CoursesIds } from "../../models/products";
import type { HomeData } from "../HomeUtils";
import { productStatusHelpers } from "../productStatusHelpers";

/** The category that the learner has selected above the list. */
export interface ChosenCategory {
  id: number;
  products?: Partial<CategoryProductLists> | null;
}

type Ids = Omit<CoursesIds, "ebookIds" | "podcastIds" | "webinarIds" | "digitalProductIds">;
type Sources = Pick<HomeData["coursesData"], "enrolledCourses" | "courses" | "allProductIds">;

/**
 * The ids of the learner's products. If a category is selected, only its products are returned, in the category's
 * order.
 */
export function ownedIds(category: ChosenCategory | undefined, sources: Sources): Ids {
  if (!category) return sources.enrolledCourses;
  const { courses, allProductIds } = sources;
  const ownedOf = (kind: keyof CategoryProductLists) =>
    productStatusHelpers.getEnrolledUnenrolledIds(category.products?.[kind], courses, allProductIds)[0];
  return {
    courseIds: ownedOf("courses"),
    mockTestIds: ownedOf("mocktests"),
    testSeriesIds: ownedOf("testSeries"),
    bundleIds: ownedOf("bundles"),
    batchIds: ownedOf("batches"),
    telegramIds: [],
  };
}
