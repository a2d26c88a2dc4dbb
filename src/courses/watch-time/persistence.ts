import { cacheVersions } from "@/core/constants";
import { persist } from "@/core/storage";
import type { Action, PersistItem } from "@/core/store";
import type { CoursesData } from "../bundles/courses/state";
import {
  achievementsActions,
  courseAnalyticsActions,
  coursesActions,
  STREAKS_COURSE_WATCH_TIME,
} from "../constants";
import type { PlayTimeRestrictions } from "../models/playing";
import type { PlayTimeRecord } from "./playTime";
import { decryptData, encryptData } from "./scramble";

const PLAY_TIME_KEY = "ct:data";
/** Key of the learner's id in the stored record. All other keys are course ids. */
const LEARNER = "learner";
const NO_AGE_LIMIT = 0;

const saltOf = (courseId: number | string) => `${courseId}:`;

/** The learner's remaining play time for a course, as counted on this phone. */
export function readPlayTime(courseId: number, learnerId: number): Partial<PlayTimeRecord> | null {
  const stored = persist.getValueSync<Record<string, string> & { [LEARNER]?: number }>(
    PLAY_TIME_KEY,
    cacheVersions.COURSES_VERSION,
    NO_AGE_LIMIT,
  );
  if (stored?.[LEARNER] !== learnerId || !stored[courseId]) return null;
  return decryptData<PlayTimeRecord>(stored[courseId], saltOf(courseId), true);
}

/**
 * Caches the scrambled play time of each course, so that after a watch time report, only the play time of the reported
 * course is scrambled again.
 */
const scrambled = new WeakMap<PlayTimeRestrictions, string | null>();

function scramble(courseId: string, allowance: PlayTimeRestrictions): string | null {
  const known = scrambled.get(allowance);
  if (known !== undefined) return known;
  const { remainingAllocatedTime, totalAllocatedPlayTime } = allowance;
  const text = encryptData({ remainingAllocatedTime, totalAllocatedPlayTime }, saltOf(courseId), true);
  scrambled.set(allowance, text);
  return text;
}

function playTimesOf({ coursesDetails }: CoursesData): Record<string, string | null> {
  const allowanceOf = (id: string) =>
    coursesDetails[id as unknown as number].courseDetails?.coursePlayTimeRestrictionDetails;
  const limited = Object.keys(coursesDetails).filter((id) => allowanceOf(id)?.isPlayTimeRestrictionEnabled);
  return Object.fromEntries(limited.map((id) => [id, scramble(id, allowanceOf(id) as PlayTimeRestrictions)]));
}

export const coursesPersistActions = [
  courseAnalyticsActions.COURSE_TIME_CONSUMED,
  achievementsActions.ACHIEVEMENT_TRACKED,
  coursesActions.UPDATE_LEADER_BOARD_SUCCESS,
];

/** Returns what to store after an action: remaining play times, or watch time that counts towards streaks. */
export function persistCourses(_name: string, state: CoursesData, action: Action): PersistItem[] {
  if (action.type === courseAnalyticsActions.COURSE_TIME_CONSUMED)
    return action.data.hasCourseTimeRestriction
      ? [{ key: PLAY_TIME_KEY, value: { ...playTimesOf(state), [LEARNER]: action.learnerId } }]
      : [];
  if (action.type === achievementsActions.ACHIEVEMENT_TRACKED)
    return [{ key: STREAKS_COURSE_WATCH_TIME, value: state.persistedStreakData }];
  if (action.type === coursesActions.UPDATE_LEADER_BOARD_SUCCESS)
    return [{ key: STREAKS_COURSE_WATCH_TIME, value: action.data }];
  return [];
}
