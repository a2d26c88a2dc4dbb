import { persist } from "@/core/storage";
import { STREAKS_COURSE_WATCH_TIME } from "../constants";

const DAY = 86_400_000;
const dayOf = (time: number) => Math.floor(time / DAY);

/**
 * Deletes the stored watch time unless it was stored today (in UTC). Only the time that the learner has watched today
 * decides whether today counts towards the streak.
 */
export async function forgetStreaksOfOtherDays(now = Date.now()): Promise<void> {
  const written = await persist.getTimestamp(STREAKS_COURSE_WATCH_TIME);
  if (written && dayOf(written) !== dayOf(now)) await persist.removeKey(STREAKS_COURSE_WATCH_TIME);
}
