import { EnrollmentState } from "@/core/enums";
import { checkIsCourseExpired } from "../conversion/access";
import type { AccessWay, LearnerAccess } from "../models/ways";
import { isEnrollmentStateFreeOrPurchased } from "./productStatus";

/** 2 for full access, 1 for a trial, 0 for no access. */
function worthOf(standing?: LearnerAccess | null): 0 | 1 | 2 {
  if (!standing || checkIsCourseExpired(standing.studentCourseExpiryDate)) return 0;
  if (isEnrollmentStateFreeOrPurchased(standing.enrollmentState)) return 2;
  return standing.enrollmentState === EnrollmentState.ENROLLED ? 1 : 0;
}

/** Whether this way gives the learner full access. */
export const isHeld = ({ standing }: AccessWay): boolean => worthOf(standing) === 2;

/**
 * Returns the way that gives the learner the most access to a course. If several ways give equal access, the first of
 * them is returned.
 */
export const bestWay = <Known extends AccessWay>([first, ...others]: readonly [Known, ...Known[]]): Known =>
  others.reduce((best, way) => (worthOf(way.standing) > worthOf(best.standing) ? way : best), first);
