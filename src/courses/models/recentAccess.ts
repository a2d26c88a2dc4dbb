import type { CourseDetails } from "./product";

/** A product that was used a moment ago, and where its lesson stood, for the list of those to go on with. */
export interface RecentAccess {
  courseId: number;
  sectionId?: number;
  lessonId?: number;
  /** Seconds, or the page of a document. */
  videoTime?: number;
  currentSlidePos?: number;
  /** 0 for a course that was not opened from a bundle. */
  bundleId: number;
  currentBundleTitle?: string | null;
  currentBundleDetails?: CourseDetails | null;
  currentCourseDetails: CourseDetails | null;
  /** The completed lessons of all courses. */
  courseCompletionStats: unknown;
  /** What the catalogue says of the product. */
  productDetails?: unknown;
  isCourseExpired: boolean;
  isTestOrTestSeries?: boolean;
}
