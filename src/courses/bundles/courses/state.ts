/*
 * Defines the shape of the courses state and its value before anything is loaded. Ids use 0 and
 * titles use `null` for "none", and requests have a status next to their error. The records are
 * plain maps keyed by id, so a missing key means that nothing is known about that product yet.
 */
import type { RequestFailure } from "@/core/app-state";
import { type CacheRestoreState, cacheRestoreState, type FetchStatus, fetchStatus } from "@/core/constants";
import type { CourseType } from "@/core/enums";
import type { AccessingLesson, LiveLessonAttendance, StreakRecord } from "../../models/playing";
import type { Course } from "../../models/product";
import { noError } from "./entries";

/** The products that the learner has opened, and which of them is on the current screen. */
export interface CoursesData {
  /** Id of the open course, or 0 if no course is open. */
  currentCourseId: number;
  currentBundleId: number;
  currentCourseSeo: string | null;
  currentBundleSeo: string | null;
  /**
   * Status of the request that finds the ids for the names in a route. A route with an unknown id
   * sets it back to `IDLE`.
   */
  seoToIdFetchStatus: FetchStatus;
  seoToIdFetchError: RequestFailure;
  /** The kind of the open product, or 0 if no product is open. */
  currentProductType: CourseType | 0;
  /**
   * True if the route or the name lookup gave both a course id and a bundle id.
   */
  isCurrentCourseFromBundle: boolean;
  coursesDetails: Record<number, Course>;
  /**
   * Keyed by course id. A lesson opened before this id is known is kept under the placeholder id
   * until `validateCurrentAccesingLessons` moves it.
   */
  currentAccesingLessons: Record<number, AccessingLesson>;
  courseAnalyticsData: Record<string, unknown>;
  currentTestSeriesAnalyticsSectionId: number;
  liveLessonAttendance: LiveLessonAttendance | Record<string, never>;
  currentCourseAccessBundleId: number;
  cacheRestoreState: CacheRestoreState;
  liveLessonDetailsFetchStatus: FetchStatus;
  liveLessonDetails: Record<string, unknown>;
  liveLessonDetailsFetchError: RequestFailure;
  contentAccessFetchStatus: FetchStatus;
  currentStreak: number;
  updateLeaderBoardStatus: FetchStatus;
  updateTelegramJoinLinkTimer: boolean;
  promoVideoTimeStamp?: number;
  /**
   * Streaks by learner id, then by batch id. Missing until it is first set.
   */
  persistedStreakData?: StreakRecord;
  currentCourseType?: CourseType;
}

export const initialCourses: CoursesData = {
  currentCourseId: 0,
  currentBundleId: 0,
  currentCourseSeo: null,
  currentBundleSeo: null,
  seoToIdFetchStatus: fetchStatus.IDLE,
  seoToIdFetchError: noError,
  currentProductType: 0,
  isCurrentCourseFromBundle: false,
  coursesDetails: {},
  currentAccesingLessons: {},
  courseAnalyticsData: {},
  currentTestSeriesAnalyticsSectionId: 0,
  liveLessonAttendance: {},
  currentCourseAccessBundleId: 0,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  liveLessonDetailsFetchStatus: fetchStatus.IDLE,
  liveLessonDetails: {},
  liveLessonDetailsFetchError: noError,
  contentAccessFetchStatus: fetchStatus.IDLE,
  currentStreak: 0,
  updateLeaderBoardStatus: fetchStatus.IDLE,
  updateTelegramJoinLinkTimer: false,
};
