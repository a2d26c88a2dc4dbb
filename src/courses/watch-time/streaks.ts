import { cacheVersions } from "@/core/constants";
import { persist } from "@/core/storage";
import { STREAKS_COURSE_WATCH_TIME } from "../constants";
import { readJson } from "../conversion/readJson";
import type { Achievement, StreakRecord, WatchTimeReport } from "../models/playing";

const NO_AGE_LIMIT = 0;

const readStreaks = () =>
  persist.getValueSync<StreakRecord>(
    STREAKS_COURSE_WATCH_TIME,
    cacheVersions.COURSES_VERSION,
    NO_AGE_LIMIT,
  ) ?? {};

type BatchStreak = { streakGained: boolean } & Record<string, { timeWatched: number } | boolean>;

/**
 * Adds the reported time to the time that the learner has watched a lesson today, which counts towards a
 * streak. Reading and updating are synchronous, so that no report is lost.
 */
export function setCourseWatchTimeDetails(report: WatchTimeReport, userId: number): StreakRecord {
  const record = readStreaks();
  const { bundleId, lessonId, timeWatched } = report;
  if (!userId) console.log("Error: userId is invalid");
  if (!userId) return record;
  const batches = record[userId] ?? {};
  if (!bundleId) return { ...record, [userId]: batches };
  if (!lessonId) console.log("Error: Missing bundleId or lessonId");
  if (!lessonId) return { ...record, [userId]: batches };
  const batch: BatchStreak = batches[bundleId] ?? ({ streakGained: false } as BatchStreak);
  const known = batch[lessonId] as { timeWatched?: number } | undefined;
  const lesson = { timeWatched: (known?.timeWatched || 0) + timeWatched };
  return { ...record, [userId]: { ...batches, [bundleId]: { ...batch, [lessonId]: lesson } } };
}

export const getAchievementdataBasedOnType = (
  achievements: readonly Achievement[] | undefined,
  type: string,
) => achievements?.find(({ achievement_type }) => achievement_type === type) ?? null;

interface WatchRule {
  watch_content?: { field: string; value?: number }[];
}

/** The seconds of a lesson that have to be watched for a streak; 0 if the achievement has no such rule. */
export function getContinuousWatchThreshold(achievement?: Achievement | null): number {
  const rule = readJson<WatchRule>(achievement?.rule_data, "rule_data", {});
  const rules = Array.isArray(rule.watch_content) ? rule.watch_content : [];
  return (rules.find(({ field }) => field === "video")?.value || 0) * 60;
}
