import type { CourseDetails, RecentAccess } from "@/courses";

/** Not kept: it is read by nobody here, much of it is large, and signed addresses go stale. */
export type Unkept =
  | ("sections" | "lessons" | "curriculumData" | "bundleCourses" | "codeChallenges" | "joinLink")
  | ("trialContentSignedUrl" | "paidContentSignedUrl" | "liveContentSignedUrl")
  | ("trialDownloadSignedUrl" | "paidDownloadSignedUrl" | "signedUrlAuthToken");

export type RecentDetails = Omit<CourseDetails, Unkept>;

/** A product that was opened lately, and where it was left. */
export interface RecentProduct
  extends Omit<RecentAccess, "currentBundleDetails" | "currentCourseDetails" | "courseCompletionStats"> {
  currentBundleDetails?: RecentDetails | null;
  currentCourseDetails: RecentDetails | null;
  /** The completed lessons of this course alone. */
  courseCompletionStats: { courseCompletionData: Record<number, number[]> };
}
