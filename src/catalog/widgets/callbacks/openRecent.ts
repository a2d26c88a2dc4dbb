/*
 * Chooses the screen for a recently used product. Products that are not tests go straight to the
 * lesson player, a single test goes to the test player, and the remaining ones go to the details
 * page.
 */
import { courseType } from "@/courses";
import type { RecentProduct } from "../../models/recents";
import { isProductBundle } from "../entries/RecentProductsUtils";
import { widgetNavigation } from "./widgetNavigation";

const TAKE_MODE = 0;

/**
 * Missing ids and a missing video time become 0, whereas `initialSlideIdx` and the course fields
 * may stay undefined.
 */
const placeIn = (product: RecentProduct) => ({
  courseId: product.currentCourseDetails?.courseId,
  bundleId: isProductBundle(product) ? product.bundleId || 0 : 0,
  lessonId: product.lessonId || 0,
  sectionId: product.sectionId || 0,
  courseType: product.currentCourseDetails?.courseType,
  initialSlideSeekPos: product.videoTime || 0,
  initialSlideIdx: product.currentSlidePos,
});

/** Opens a course at the place where the learner stopped, starts a test, or opens the page of a test series. */
export function openRecent(product: RecentProduct | undefined): void {
  if (!product) return;
  const { bundleId, courseId, currentCourseDetails } = product;
  if (!product.isTestOrTestSeries) {
    widgetNavigation.navigateToLessonPlayer(placeIn(product));
    return;
  }
  if (!bundleId && currentCourseDetails?.courseType === courseType.TEST) {
    // Only the first mock test is started. If the course lists none, the press does nothing.
    const id = currentCourseDetails.mockTests?.mockTestIds?.[0];
    if (id) widgetNavigation.navigateToTestPlayer({ id, mode: TAKE_MODE });
    return;
  }
  // Just one of the ids is passed on: with `bundleId` 9 and `courseId` 4, the page gets the bundle
  // 9 and a null course.
  widgetNavigation.navigateToCourseDetails({
    backName: "My courses",
    courseId: bundleId ? null : courseId,
    bundleId,
  });
}
