import { getCustomerConfig } from "@/core/config";
import { PlayTimeRestrictionStates } from "@/core/enums";
import type { PlayTimeRestrictions, WatchTimeReport } from "../models/playing";
import type { Course } from "../models/product";
import { lessonTypeForAnalytics } from "./watchedKinds";

/** The learner gets a warning when this many seconds of play time, or fewer, are left. */
const WARNING_SECONDS = 300;

/** Whether a course's play time is used up, or nearly so. */
export function getPlayTimeState(remainingSeconds: number, isEnabled = true): PlayTimeRestrictionStates {
  if (!isEnabled) return PlayTimeRestrictionStates.INVALID;
  if (remainingSeconds <= 0) return PlayTimeRestrictionStates.TIME_LIMIT_REACHED;
  return remainingSeconds <= WARNING_SECONDS
    ? PlayTimeRestrictionStates.TIME_LIMIT_WARNING
    : PlayTimeRestrictionStates.TIME_LIMIT_NOT_REACHED;
}

/** A course's play time as this phone has counted it. */
export interface PlayTimeRecord {
  remainingAllocatedTime: number;
  totalAllocatedPlayTime: number;
}

export interface PlayTimeAnswer {
  total_allocated_time?: number | null;
  paid_av_playtime?: number | null;
  course_allocated_playtime?: number | null;
  is_bought?: unknown;
}

/**
 * Whether the play time counted on this phone is newer than the server's. This is the case if both have the same total
 * and the phone's remaining time isn't longer.
 */
const isNewer = (record: Partial<PlayTimeRecord> | null | undefined, remaining: number, total: number) =>
  typeof record?.remainingAllocatedTime === "number" &&
  record.remainingAllocatedTime <= remaining &&
  record.totalAllocatedPlayTime === total;

/**
 * How long the learner may still play a course. Play time is limited only for buyers of encrypted courses, in
 * schools that have enabled the limit.
 */
export function setPlayTimeRestrictions(
  answer: PlayTimeAnswer,
  isCourseEncrypted: boolean,
  record?: Partial<PlayTimeRecord> | null,
): PlayTimeRestrictions {
  const total = answer.total_allocated_time || 0;
  const served = total ? total - (answer.paid_av_playtime || 0) : 0;
  const remaining = isNewer(record, served, total) ? (record?.remainingAllocatedTime as number) : served;
  const isLimited = Boolean(getCustomerConfig().is_watchtime_restriction_enabled);
  const isPlayTimeRestrictionEnabled = Boolean(isLimited && answer.is_bought && total && isCourseEncrypted);
  return {
    remainingAllocatedTime: remaining,
    consumedPlayTime: remaining === served ? answer.paid_av_playtime || 0 : total - remaining,
    totalAllocatedPlayTime: total,
    isPlayTimeRestrictionEnabled,
    playTimeState: getPlayTimeState(remaining, isPlayTimeRestrictionEnabled),
    courseAllocatedPlayTime: answer.course_allocated_playtime || 0,
  };
}

/** Subtracts the watched time from a course's remaining play time. */
export function updateRemainingCourseTime(
  courses: Record<number, Course>,
  { courseId, isTrial, mediaType, timeWatched }: WatchTimeReport,
): Record<number, Course> {
  const course = courses[courseId];
  const allowance = course?.courseDetails?.coursePlayTimeRestrictionDetails;
  if (!course?.courseDetails || !allowance?.isPlayTimeRestrictionEnabled) return courses;
  const isCounted = !isTrial && mediaType === lessonTypeForAnalytics.AUDIO_VIDEO;
  const remainingAllocatedTime = Math.max(
    0,
    allowance.remainingAllocatedTime - (isCounted ? timeWatched : 0),
  );
  const coursePlayTimeRestrictionDetails = {
    ...allowance,
    remainingAllocatedTime,
    playTimeState: getPlayTimeState(remainingAllocatedTime),
  };
  const courseDetails = { ...course.courseDetails, coursePlayTimeRestrictionDetails };
  return { ...courses, [courseId]: { ...course, courseDetails } };
}
