import type { EnrollmentState } from "@/core/enums";
import type { PlatformTime } from "./times";

/** A learner's access to a product, and when it expires. */
export interface LearnerAccess {
  enrollmentState: EnrollmentState;
  studentCourseExpiryDate?: PlatformTime | null;
}

/** One way to get access to a course: by itself (bundle id 0) or through a bundle. */
export interface AccessWay {
  bundleId: number;
  standing?: LearnerAccess | null;
}

/**
 * Whether a learner has full access to a product: "awaited" while requests are pending, "unknown" if they have
 * failed.
 */
export type Ownership = "yes" | "no" | "awaited" | "unknown";
