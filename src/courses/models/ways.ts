import type { EnrollmentState } from "@/ui-mobile/enums";
import type { PlatformTime } from "./times";

/** How a learner stands to a product, and until when. */
export interface Standing {
  enrollmentState: EnrollmentState;
  studentCourseExpiryDate?: PlatformTime | null;
}

/** A way to get at a course: by itself (bundle id 0) or as part of a bundle. */
export interface Way {
  bundleId: number;
  standing?: Standing | null;
}

/**
 * Whether a learner has the whole of a product: "awaited" while that is being found out, "unknown" when everything that
 * could tell has failed.
 */
export type Ownership = "yes" | "no" | "awaited" | "unknown";
