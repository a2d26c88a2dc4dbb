import type { RequestFailure } from "@/core/app-state";
import type { FetchStatus } from "@/core/constants";
import type { BatchState } from "@/courses";

/** A class or lesson in the schedule of a batch, which is a group of learners. */
export interface BatchEvent {
  id: number;
  title: string;
  start: string;
  end: string;
  /** Missing if the response doesn't tell which events are completed. */
  isCompleted?: boolean;
  lesson: { id: number; title: string; type: number; sectionId: number };
  instructor: { id: number; name: string; image: string | null };
  course: { id: number; seoTitle: string; type: number; title: string };
  lessonStatus: number | string | null;
}

export interface BatchPages {
  pageNumber: number;
  perPage: number;
  totalMatchedRecords: number;
  totalMatchedPages: number;
}

export interface BatchDashboard {
  dashboardStats: Record<
    | ("liveClassesAttended" | "totalLiveClasses" | "liveClassesAttendedPercentage")
    | ("lessonsCompleted" | "totalLessons" | "lessonsCompletedPercentage" | "completionPercentage"),
    number
  > & {
    updatedEvents?: number;
    latestCount?: number;
    lastSyncTime?: string | number;
    upcomingWeekEvents?: number;
  };
  missedLessonsList: BatchEvent[];
  events: BatchEvent[];
}

export interface BatchSchedule {
  summary: BatchPages;
  events: BatchEvent[];
}

export interface BatchMembers {
  members: { name: string; joinedOn: string; profilePhoto: string | null }[];
  summary: Partial<BatchPages>;
}

export interface BatchRank {
  userId: number;
  userName: string;
  userRank: number;
  userScore: number;
  userEmail: string | null;
  userImageUrl: string | null;
}

export interface BatchLeaderboard {
  overallLeaderboard: BatchRank[];
  weeklyLeaderboard: BatchRank[];
  /** The learner's ranks, in the format that the school's server uses. */
  userOverallRank: unknown;
  userWeeklyRank: unknown;
}

export interface BatchAchievements {
  dailyStreaks: { start: string }[];
  weeklyStreakCount: number;
  currentStreak: number;
  longestStreak: number;
  xpScore: number;
}

export interface BatchesData {
  batchDashboardData: BatchDashboard;
  batchScheduleData: BatchSchedule | Record<string, never>;
  /** Status of the latest request. `batchAPIState` tells which batch screen has sent it. */
  fetchStatus: FetchStatus;
  batchAPIState: (typeof BatchState)[keyof typeof BatchState];
  error: RequestFailure;
  /** Identifies the current batch in URLs. Empty if no batch is open. */
  currentBatchSeo: string;
  batchMembersData: BatchMembers;
  batchLeaderboardData: BatchLeaderboard;
  achievementsFetchStatus: FetchStatus;
  learnerAchievements: BatchAchievements;
  lastSyncDate?: string | number;
}
