import { persist } from "@/core/storage";
import { STREAKS_COURSE_WATCH_TIME } from "../constants";

const DAY = 86_400_000;
const dayOf = (time: number) => Math.floor(time / DAY);

/** Watched time counts towards the streak of a single day in UTC. Removes the record of any other day. */
export async function forgetStreaksOfOtherDays(now = Date.now()): Promise<void> {
  const written = await persist.getTimestamp(STREAKS_COURSE_WATCH_TIME);
  if (written && dayOf(written) !== dayOf(now)) await persist.removeKey(STREAKS_COURSE_WATCH_TIME);
}
