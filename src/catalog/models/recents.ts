import type { CourseDetails, RecentAccess } from "@/courses";

/**
 * The fields of a product that are not stored in the list of recent products. The list doesn't need them, many of them
 * are large, and signed URLs expire.
 */
export type Unkept =
  | ("sections" | "lessons" | "curriculumData" | "bundleCourses" | "codeChallenges" | "joinLink")
  | ("trialContentSignedUrl" | "paidContentSignedUrl" | "liveContentSignedUrl")
  | ("trialDownloadSignedUrl" | "paidDownloadSignedUrl" | "signedUrlAuthToken");

export type RecentDetails = Omit<CourseDetails, Unkept>;

/** A recently opened product, and the position where the learner has left it. */
export interface RecentProduct
  extends Omit<RecentAccess, "currentBundleDetails" | "currentCourseDetails" | "courseCompletionStats"> {
  currentBundleDetails?: RecentDetails | null;
  currentCourseDetails: RecentDetails | null;
  /** The ids of the completed lessons, by course id. Contains only the course that was opened. */
  courseCompletionStats: { courseCompletionData: Record<number, number[]> };
}
