import type { CourseDetails } from "./product";

/** An entry for the list of recent products: the product, and the lesson and position that were open last. */
export interface RecentAccess {
  courseId: number;
  sectionId?: number;
  lessonId?: number;
  /** The position in seconds, or the page of a document. */
  videoTime?: number;
  currentSlidePos?: number;
  /** 0 if the course was not opened from a bundle. */
  bundleId: number;
  currentBundleTitle?: string | null;
  currentBundleDetails?: CourseDetails | null;
  currentCourseDetails: CourseDetails | null;
  /** The completed lessons of all courses. */
  courseCompletionStats: unknown;
  /** The product's summary from the product list, with its number of lessons. */
  productDetails?: unknown;
  isCourseExpired: boolean;
  isTestOrTestSeries?: boolean;
}
