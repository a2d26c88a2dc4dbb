/*
 * Turns the stored, recently opened products into the items that a widget shows. `constructData`
 * follows the ids in `recentlyAccessedProductsOrder`, looks up each product and hands it to
 * `toItem`. That function chooses between the bundle and the course as the source of title and
 * image, and takes the percentage from `completionOf`. Nothing is stored here, so the result
 * depends only on the values passed in.
 */
import { fetchStatus } from "@/core/constants";
import { bundleTypes, courseType, recentsBundleState } from "@/courses";
import { calculateCourseCompletion } from "../../lists/productUtils";
import type { RecentProduct } from "../../models/recents";
import type { WidgetValues } from "../values";

export interface RecentItem {
  courseId: number;
  courseTitle: string;
  courseImage?: string | null;
  /** Null for bundles and tests. */
  courseCompletionPercentage: number | null;
  courseType?: number;
  isProductBundleType: boolean;
  isCourseExpired: boolean;
}

/** Whether a course was opened inside a product bundle. The bundle is shown in place of the course. */
export const isProductBundle = ({ bundleId, currentCourseDetails }: RecentProduct): boolean =>
  Boolean(bundleId) && currentCourseDetails?.bundleType === bundleTypes.PRODUCT_BUNDLE;

type Completed = WidgetValues["courseCompletionData"];

/**
 * The learner's progress in percent. `completed` is the current progress. Until it has loaded, the progress that was
 * stored when the product was opened (`courseCompletionStats`) is used.
 */
function completionOf(product: RecentProduct, completed: Completed): number | null {
  const { courseCompletionStats, courseId, currentBundleDetails, currentCourseDetails } = product;
  const kind = currentCourseDetails?.courseType;
  // Besides the two course types, any product with bundle details has no percentage. This must
  // come before the calculation, which would otherwise return a number for them.
  if (kind === courseType.BUNDLE || kind === courseType.TEST || currentBundleDetails) return null;
  const counts = product.productDetails as { lessonCount?: number; testCount?: number } | null | undefined;
  // `||` instead of `??` lets a count of 0 fall through: with `lessonCount` 0 and `testCount` 12
  // the total is 12. Without either count it is 0.
  const total = counts?.lessonCount || counts?.testCount || 0;
  return calculateCourseCompletion(completed ?? courseCompletionStats?.courseCompletionData, courseId, total);
}

function toItem(id: number, product: RecentProduct, completed: Completed): RecentItem {
  const { currentBundleDetails, currentBundleTitle, currentCourseDetails } = product;
  const isBundle = isProductBundle(product);
  // Title and image switch together. A bundle without a title gets "", not the title of the
  // course, while `courseType` is still that of the course.
  return {
    courseId: id,
    courseTitle: (isBundle ? currentBundleTitle : currentCourseDetails?.courseTitle) ?? "",
    courseImage: (isBundle ? currentBundleDetails : currentCourseDetails)?.courseImageUrl,
    courseCompletionPercentage: completionOf(product, completed),
    courseType: currentCourseDetails?.courseType,
    isProductBundleType: isBundle,
    isCourseExpired: product.isCourseExpired,
  };
}

type Inputs = Pick<
  WidgetValues,
  | "recentlyAccessedProducts"
  | "recentlyAccessedProductsOrder"
  | "recentProductFetchStatus"
  | "recentProductBundleState"
  | "courseCompletionData"
>;

export const RecentProductsUtils = {
  // `IDLE` counts as loading, so the time before the first request isn't taken for an empty list.
  // A running request only counts during the step `LOAD_RECENT_PRODUCTS`.
  constructData: (values: Inputs) => ({
    recentsData: values.recentlyAccessedProductsOrder.flatMap((id) => {
      const product = values.recentlyAccessedProducts[id];
      // `flatMap` drops the empty array, so an id without a stored product leaves no gap: the
      // order [3, 7] with only 7 stored gives one item.
      return product ? toItem(id, product, values.courseCompletionData) : [];
    }),
    isLoading:
      values.recentProductFetchStatus === fetchStatus.IDLE ||
      (values.recentProductFetchStatus === fetchStatus.IN_PROGRESS &&
        values.recentProductBundleState === recentsBundleState.LOAD_RECENT_PRODUCTS),
  }),
};
