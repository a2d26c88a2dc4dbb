/*
 * Describes the server's answers about batches and converts them to the app's models, mostly by
 * renaming snake_case fields. The reducer passes each successful response to one of the exported
 * setters, which build new objects and leave the answer unchanged. Events take the same path for
 * the dashboard and the schedule, through `setBatchEventsData` and `toEvent`. Absent lists and
 * dashboard counts become empty lists and zeros, while a few other values pass through as they
 * come, so those can still be undefined.
 */
import { entriesOf } from "@/core/utils";
import type {
  BatchAchievements,
  BatchDashboard,
  BatchEvent,
  BatchLeaderboard,
  BatchMembers,
  BatchPages,
  BatchRank,
  BatchSchedule,
} from "./models";

export interface EventAnswer {
  id: number;
  title: string;
  occurs_at: string;
  ends_at: string;
  magnet_id: number;
  lesson_id: number;
  lesson_title: string;
  lesson_type: number;
  section_id: number;
  author_id: number;
  author_name: string;
  author_photo: string | null;
  course_id: number;
  seo_title: string;
  course_type: number;
  course_title: string;
}

interface LessonStatus {
  lesson_id: number;
  status: number | string | null;
}

interface PagesAnswer {
  page_number: number;
  per_page: number;
  total_matched_records: number;
  total_matched_pages: number;
}

interface RankAnswer {
  user_id: number;
  name: string;
  user_rank: number;
  xp_score: number;
  email: string | null;
  profile_photo_file_name: string | null;
}

/**
 * Any count may be missing or null, which is why `setBatchDashboardData` reads them through its
 * `count` helper and not directly.
 */
export interface DashboardAnswer extends Partial<Record<DashboardCount, number | null>> {
  last_sync_time?: string | number | null;
  weekly_events?: EventAnswer[] | null;
  missed_lessons?: EventAnswer[] | null;
  completed_lesson_ids?: number[] | null;
  lesson_status?: LessonStatus[] | null;
}
type DashboardCount =
  | ("live_class_attended" | "total_live_lessons" | "lessons_completed" | "total_lessons")
  | ("completion_percentage" | "updated_events" | "latest_count" | "upcoming_week_events");

export interface ScheduleAnswer {
  events?: EventAnswer[] | null;
  completed_event_magnets?: number[] | null;
  summary?: PagesAnswer | null;
  lesson_status?: LessonStatus[] | null;
}

export interface MembersAnswer {
  users: { name: string; created_at: string; profile_photo_file_name: string | null }[];
  summary: PagesAnswer;
}

export interface LeaderboardAnswer {
  overall_leaderboard?: RankAnswer[] | null;
  weekly_leaderboard?: RankAnswer[] | null;
  user_overall_rank?: unknown;
  user_weekly_rank?: unknown;
}

export interface AchievementsAnswer {
  daily_streaks?: string[] | null;
  weekly_streak: number;
  current_streak: number;
  longest_streak: number;
  xp_score: number;
}

/**
 * The completion state is added only if at least one completed id is known; an empty list counts
 * as "not told", so the property is absent, not false. With completed ids [12], magnet 12 gives
 * true and magnet 13 gives false. Completion is matched by `magnet_id`, but the status by
 * `lesson_id`, so the two lookups can't share a key. Because of `||`, a status of 0 or an empty
 * text also becomes null.
 */
const toEvent = (event: EventAnswer, completed: number[], statuses: LessonStatus[]): BatchEvent => ({
  id: event.id,
  title: event.title,
  start: event.occurs_at,
  end: event.ends_at,
  ...(completed.length > 0 && { isCompleted: completed.includes(event.magnet_id) }),
  lesson: {
    id: event.magnet_id,
    title: event.lesson_title,
    type: event.lesson_type,
    sectionId: event.section_id,
  },
  instructor: { id: event.author_id, name: event.author_name, image: event.author_photo },
  course: {
    id: event.course_id,
    seoTitle: event.seo_title,
    type: event.course_type,
    title: event.course_title,
  },
  lessonStatus: statuses.find(({ lesson_id }) => lesson_id === event.lesson_id)?.status || null,
});

/**
 * Without a summary the result is still an object, so callers can read its fields, but all four
 * are undefined. The cast hides that from the type checker.
 */
const toPages = (pages?: Partial<PagesAnswer> | null) =>
  ({
    pageNumber: pages?.page_number,
    perPage: pages?.per_page,
    totalMatchedRecords: pages?.total_matched_records,
    totalMatchedPages: pages?.total_matched_pages,
  }) as BatchPages;

/**
 * The dashboard uses this too: it passes null for the summary and keeps just the events.
 */
export const setBatchEventsData = (
  events?: EventAnswer[] | null,
  completed?: number[] | null,
  summary?: PagesAnswer | null,
  statuses?: LessonStatus[] | null,
): BatchSchedule => ({
  summary: toPages(summary),
  events: entriesOf(events).map((event) => toEvent(event, completed ?? [], entriesOf(statuses))),
});

/**
 * Returns 0 for an empty whole, where the division would give NaN. The result isn't rounded: 6 of
 * 8 gives 75, and 1 of 3 gives 33.33…
 */
const percentOf = (part: number, whole: number) => (whole ? (part / whole) * 100 : 0);

export function setBatchDashboardData(answer: DashboardAnswer): BatchDashboard {
  const count = (name: DashboardCount) => answer[name] || 0;
  const [attended, classes] = [count("live_class_attended"), count("total_live_lessons")];
  const [completed, lessons] = [count("lessons_completed"), count("total_lessons")];
  const { weekly_events, completed_lesson_ids, lesson_status } = answer;
  // Missed lessons are converted without completed ids or statuses, so they have no `isCompleted`
  // and their `lessonStatus` is null.
  return {
    events: setBatchEventsData(weekly_events, completed_lesson_ids, null, lesson_status).events,
    missedLessonsList: setBatchEventsData(answer.missed_lessons).events,
    dashboardStats: {
      liveClassesAttended: attended,
      totalLiveClasses: classes,
      liveClassesAttendedPercentage: percentOf(attended, classes),
      lessonsCompleted: completed,
      totalLessons: lessons,
      lessonsCompletedPercentage: percentOf(completed, lessons),
      completionPercentage: count("completion_percentage"),
      updatedEvents: count("updated_events"),
      latestCount: count("latest_count"),
      lastSyncTime: answer.last_sync_time || 0,
      upcomingWeekEvents: count("upcoming_week_events"),
    },
  };
}

export const setBatchMembersData = ({ users, summary }: MembersAnswer): BatchMembers => ({
  members: entriesOf(users).map(({ name, created_at, profile_photo_file_name }) => ({
    name,
    joinedOn: created_at,
    profilePhoto: profile_photo_file_name,
  })),
  summary: toPages(summary),
});

const toRank = (entry: RankAnswer): BatchRank => ({
  userId: entry.user_id,
  userName: entry.name,
  userRank: entry.user_rank,
  userScore: entry.xp_score,
  userEmail: entry.email,
  userImageUrl: entry.profile_photo_file_name,
});

/**
 * The two lists are converted entry by entry, in the server's order. The learner's own ranks are
 * handed on unconverted, so they stay undefined if the answer lacks them.
 */
export const setBatchLeaderboardData = (answer: LeaderboardAnswer): BatchLeaderboard => ({
  overallLeaderboard: entriesOf(answer.overall_leaderboard).map(toRank),
  weeklyLeaderboard: entriesOf(answer.weekly_leaderboard).map(toRank),
  userOverallRank: answer.user_overall_rank,
  userWeeklyRank: answer.user_weekly_rank,
});

/**
 * Each streak date is wrapped in an object: ["2026-01-02"] becomes [{ start: "2026-01-02" }]. Only
 * this list has a fallback; the numbers are copied as they are.
 */
export const setBatchLearnerAchievements = (answer: AchievementsAnswer): BatchAchievements => ({
  dailyStreaks: (answer.daily_streaks ?? []).map((start) => ({ start })),
  weeklyStreakCount: answer.weekly_streak,
  currentStreak: answer.current_streak,
  longestStreak: answer.longest_streak,
  xpScore: answer.xp_score,
});
