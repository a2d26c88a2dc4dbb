import { EnrollmentState } from "@/ui-mobile/enums";
import { checkIsCourseExpired } from "../conversion/access";
import type { PlatformTime } from "../models/times";
import { isEnrollmentStateFreeOrPurchased } from "./productStatus";

/** How a learner stands to a product, and until when. */
export interface Standing {
  enrollmentState: EnrollmentState;
  studentCourseExpiryDate?: PlatformTime | null;
}

/** 2 for the whole product, 1 for a trial, 0 for no access. */
function worthOf(standing?: Standing | null): 0 | 1 | 2 {
  if (!standing || checkIsCourseExpired(standing.studentCourseExpiryDate)) return 0;
  if (isEnrollmentStateFreeOrPurchased(standing.enrollmentState)) return 2;
  return standing.enrollmentState === EnrollmentState.ENROLLED ? 1 : 0;
}

/** A way to get at a course: by itself (bundle id 0) or as part of a bundle. */
export interface Way {
  bundleId: number;
  standing?: Standing | null;
}

/** Whether the learner has the whole course this way. */
export const isHeld = ({ standing }: Way): boolean => worthOf(standing) === 2;

/**
 * Picks the way that gives the learner most of a course. Of equal ones it is the earlier: the first is the way by
 * which the learner came, which is offered where no way gives access.
 */
export const bestWay = <Known extends Way>([first, ...others]: readonly [Known, ...Known[]]): Known =>
  others.reduce((best, way) => (worthOf(way.standing) > worthOf(best.standing) ? way : best), first);
