/*
 * Gives named access to the fields of the `courses` slice, which the other selectors use as
 * inputs. The stored reference is returned, so a result changes only when the reducer has written
 * a new value.
 */
import type { SelectorMembers } from "./shared";

/** Selectors that return a field of the state unchanged. */
export const plainSelectors: SelectorMembers = {
  // Returns the whole slice, so it changes with each change of any field in it. A selector for one
  // field makes its dependents run less often.
  selectCourseData: (state) => state.courses,
  selectPromoVideoTimeStamp: (state) => state.courses.promoVideoTimeStamp,
  selectAllCoursesDetails: (state) => state.courses.coursesDetails,
  selectSeoToIdFetchStatus: (state) => state.courses.seoToIdFetchStatus,
  selectSeoToIdFetchError: (state) => state.courses.seoToIdFetchError,
  // This and the next selector read the same field. It is keyed by course id, and
  // `selectLastAccessedLesson` takes the current course's record from it.
  selectLastAccessedLessons: (state) => state.courses.currentAccesingLessons,
  selectCurrentAccesingLessons: (state) => state.courses.currentAccesingLessons,
  selectContentAccessFetchStatus: (state) => state.courses.contentAccessFetchStatus,
  selectCurrentTestSeriesAnalyticsSectionId: (state) => state.courses.currentTestSeriesAnalyticsSectionId,
  selectCourseAnalyticsData: (state) => state.courses.courseAnalyticsData,
  selectLiveLessonDetails: (state) => state.courses.liveLessonDetails,
  selectLiveLessonDetailsFetchStatus: (state) => state.courses.liveLessonDetailsFetchStatus,
  selectliveLessonDetailsFetchError: (state) => state.courses.liveLessonDetailsFetchError,
  selectStreakPersistedData: (state) => state.courses.persistedStreakData,
  selectStreakFetchStatus: (state) => state.courses.updateLeaderBoardStatus,
  selectCurrentStreak: (state) => state.courses.currentStreak,
  selectUpdateJoinLinkTimer: (state) => state.courses.updateTelegramJoinLinkTimer,
  selectCurrentCourseId: (state) => state.courses.currentCourseId,
  // This is the id as stored in the state. `selectCurrentBundleId` can settle on another bundle
  // that gives better access.
  selectCurrentParamsBundleId: (state) => state.courses.currentBundleId,
  selectCurrentCourseSeo: (state) => state.courses.currentCourseSeo,
  selectCurrentBundleSeo: (state) => state.courses.currentBundleSeo,
  selectIsCurrentProductFromBundlde: (state) => state.courses.isCurrentCourseFromBundle,
};
