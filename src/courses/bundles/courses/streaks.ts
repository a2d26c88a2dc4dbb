/*
 * Records watch time for achievements and reports a gained streak to the server. `trackWatchTime`
 * only passes on a report, while `gainStreak` checks the stored streaks, sends the request, marks
 * the streak as gained and then shows a message. The stored record is keyed by learner and then by
 * batch, so learners on one device don't share streaks.
 */
import { send } from "@/core/app-state";
import { OS } from "@/core/constants";
import { describeError, KvoLogger } from "@/core/log";
import { Toast } from "@/core/services";
import type { ActionContext } from "@/core/store";
import { I18n } from "@/i18n";
import {
  API_URLS,
  achievementsActions,
  coursesActions as actions,
  courseTypes,
  minStreakCount,
} from "../../constants";
import type { StreakRecord, WatchTimeReport } from "../../models/playing";
import { setCourseWatchTimeDetails } from "../../watch-time/streaks";

/** Adds the reported watch time to the time that counts towards today's streak. */
export function trackWatchTime({ dispatch }: ActionContext, report: WatchTimeReport, userId: number): void {
  // An error while recording is logged and not thrown, so the caller can go on.
  try {
    const data = setCourseWatchTimeDetails(report, userId);
    dispatch({ type: achievementsActions.ACHIEVEMENT_TRACKED, data });
  } catch (error) {
    KvoLogger.error(
      "courses",
      "trackWatchTime",
      `Error reporting achievement analytics: ${describeError(error)}`,
    );
  }
}

/**
 * One attempt to gain a streak. `bundleId` is sent to the server as the batch id and is also the
 * key of the stored streak.
 */
export interface StreakStep {
  bundleId: number;
  achievementId: number;
  lessonId: number;
  productId: number;
  userId: number;
  score: number;
}

/**
 * Copies each level that it changes and leaves `record` untouched. Missing levels are created: an
 * empty record with learner 7 and batch 5 becomes `{ 7: { 5: { streakGained: true } } }`.
 */
function withStreakGained(record: StreakRecord, { userId, bundleId }: StreakStep): StreakRecord {
  const batches = record[userId];
  const batch = { ...batches?.[bundleId], streakGained: true } as StreakRecord[string][string];
  return { ...record, [userId]: { ...batches, [bundleId]: batch } };
}

function congratulate(count: number): void {
  // A count equal to `minStreakCount` still uses the `dayStreakMsg` text; only higher counts use
  // `daysStreakMsg`.
  const details = I18n.t(count > minStreakCount ? "common:daysStreakMsg" : "common:dayStreakMsg", { count });
  Toast({ message: I18n.t("common:streakGained"), variant: "detailed", icon: "streak", details });
}

/**
 * Tells the school's server that the learner has watched a lesson long enough for today's streak. This is reported only
 * once a day for each batch.
 */
export async function gainStreak(
  context: ActionContext,
  step: StreakStep,
  streaks: StreakRecord,
): Promise<void> {
  const { bundleId, achievementId, lessonId, productId, userId, score } = step;
  // This check comes before the request, so a streak already marked for this learner and batch
  // causes neither a request nor a message.
  if (streaks[userId]?.[bundleId]?.streakGained) return;
  // Filled in by `succeed` and read after `send` has finished.
  let count = 0;
  const failure = await send(context, {
    start: { type: actions.UPDATE_LEADER_BOARD },
    request: () =>
      context.httpApi.post(API_URLS.UPDATE_LEADERBOARD, {
        product_id: productId,
        content_type: courseTypes.LESSON,
        content_id: lessonId,
        user_id: userId,
        device_type: OS,
        batch_id: bundleId,
        achievement_id: achievementId,
        score,
      }),
    succeed: (response) => {
      count = response.current_streak;
      // The learner may have watched more while the request was pending.
      const newest = context.getState().courses.persistedStreakData ?? streaks;
      return { type: actions.UPDATE_LEADER_BOARD_SUCCESS, data: withStreakGained(newest, step), response };
    },
    fail: ({ errorMessage }) => ({ type: actions.UPDATE_LEADER_BOARD_FAILED, error: errorMessage }),
  });
  // The message is shown only after a success, because `count` is still 0 if the request failed.
  if (!failure) congratulate(count);
}
