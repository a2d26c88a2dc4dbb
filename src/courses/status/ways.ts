import { EnrollmentState } from "@/ui-mobile/enums";
import { checkIsCourseExpired } from "../conversion/access";
import type { PlatformTime } from "../models/times";
import { isEnrollmentStateFreeOrPurchased } from "./productStatus";

/** How a learner stands to a product, and until when. */
export interface Standing {
  enrollmentState: EnrollmentState;
  studentCourseExpiryDate?: PlatformTime | null;
}

/** All of the product, what may be tried of it, or nothing. */
function worthOf(standing?: Standing | null): 0 | 1 | 2 {
  if (!standing || checkIsCourseExpired(standing.studentCourseExpiryDate)) return 0;
  if (isEnrollmentStateFreeOrPurchased(standing.enrollmentState)) return 2;
  return standing.enrollmentState === EnrollmentState.ENROLLED ? 1 : 0;
}

/** A way to a course: by itself, which is 0, or in a bundle. */
export interface Way {
  bundleId: number;
  standing?: Standing | null;
}

/** Nothing can be better than that. */
export const isHeld = ({ standing }: Way): boolean => worthOf(standing) === 2;

/**
 * The product that counts for a course. Of all ways to it that is the one that gives the learner most, and the earlier of
 * two that give the same: the first is that by which they came, and it is offered where none gives anything.
 */
export const bestWay = <Known extends Way>([first, ...others]: readonly [Known, ...Known[]]): Known =>
  others.reduce((best, way) => (worthOf(way.standing) > worthOf(best.standing) ? way : best), first);
