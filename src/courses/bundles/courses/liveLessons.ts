/*
 * Describes the server's answer about live-class attendance and converts its snake_case record to
 * the camelCase model.
 */
import type { LiveLessonAttendance } from "../../models/playing";
import type { PlatformTime } from "../../models/times";

export interface AttendanceAnswer {
  live_attendance?: {
    id: number;
    lesson_id: number;
    live_lesson_id: number;
    user_id: number;
    created_at: PlatformTime;
    updated_at: PlatformTime;
  } | null;
  /**
   * Sits beside the record, not in it. If it is missing, the model gets 0.
   */
  live_attendance_count?: number;
}

/** The learner's attendance in a live class. Empty if the school's server recorded none. */
export function setLiveLessonAttendance({
  live_attendance: noted,
  live_attendance_count,
}: AttendanceAnswer): LiveLessonAttendance | Record<string, never> {
  // Null and a missing record are treated alike. A count without a record is dropped: `{
  // live_attendance_count: 5 }` gives `{}`.
  if (!noted) return {};
  return {
    id: noted.id,
    lessonId: noted.lesson_id,
    liveLessonId: noted.live_lesson_id,
    userId: noted.user_id,
    liveAttendanceCount: live_attendance_count ?? 0,
    createdAt: noted.created_at,
    updatedAt: noted.updated_at,
  };
}
