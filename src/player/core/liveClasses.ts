/*
 * Derives the state of a live class from its times and its cancellation flag.
 */
import { type TimeValue, timeAtSchool, toDate } from "@/core/utils";
import { type LivePlayerStatus, livePlayerStatus } from "./constants";
import type { LessonData } from "./models";

const { INVALID, CANCELED, LIVE, COMPLETED, SHEDULED } = livePlayerStatus;

export function getlivePlayerState(
  { liveLessonData }: Pick<LessonData, "liveLessonData">,
  now = timeAtSchool(),
): LivePlayerStatus {
  // This check comes first, so a canceled class without times is INVALID, not CANCELED.
  if (!liveLessonData?.startTime || !liveLessonData.endTime) return INVALID;
  if (liveLessonData.isCancelld) return CANCELED;
  const [start, end] = [liveLessonData.startTime, liveLessonData.endTime].map((time) =>
    toDate(time as TimeValue).getTime(),
  );
  // Both comparisons are strict, so the class is LIVE at exactly `start` and `end`.
  if (now > end) return COMPLETED;
  return now < start ? SHEDULED : LIVE;
}
