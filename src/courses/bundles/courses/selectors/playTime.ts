/*
 * Decides whether watching the open lesson uses up limited play time, how much time was allotted,
 * and which streak achievement the course offers. The time selectors start from the restriction
 * details of the course in view.
 */
import { EnrollmentState } from "@/core/enums";
import { createSelector } from "@/core/store";
import { achievementTypes } from "../../../constants";
import { getAchievementdataBasedOnType, getContinuousWatchThreshold } from "../../../watch-time/streaks";
import type { SelectorMembers } from "./shared";

/** Selectors for the play time limit, and for achievements that are earned by watching lessons. */
export const playTimeSelectors: SelectorMembers = {
  selectCurrentCoursePlayTimeRestrictionDetails: createSelector(
    "selectCurrentCourseDetails",
    (course) => course?.coursePlayTimeRestrictionDetails ?? null,
  ),
  selectShouldCurrentLessonShowPlayTime: createSelector(
    "selectCurrentCoursePlayTimeRestrictionDetails",
    "selectCurrentLessonDetails",
    "selectUserEnrollmentState",
    (allowance, lesson, state) => {
      // Null means that the restriction details or the lesson are missing, while false means that
      // both are known and no play time is shown.
      if (!allowance || !lesson) return null;
      return (
        !lesson.isTrialLesson && state === EnrollmentState.PURCHASED && allowance.isPlayTimeRestrictionEnabled
      );
    },
  ),
  selectCurrentCourseTotalAllocatedTime: createSelector(
    "selectCurrentCoursePlayTimeRestrictionDetails",
    "selectSharedIsUserLoggedIn",
    (allowance, isLoggedIn) => {
      // 0 means that there is no restriction, not that the time has run out.
      if (!allowance?.isPlayTimeRestrictionEnabled) return 0;
      // With a total of 90 and a course value of 60, a logged-in learner gets 90 and a visitor 60.
      // A total of 0 falls back to 60 as well.
      return (isLoggedIn && allowance.totalAllocatedPlayTime) || allowance.courseAllocatedPlayTime;
    },
  ),
  selectStreakAchievementDetails: createSelector("selectCurrentCourseDetails", (course) => {
    const streakAchievementData = getAchievementdataBasedOnType(
      course?.achievements,
      achievementTypes.STREAKS,
    );
    return { streakAchievementData, watchTime: getContinuousWatchThreshold(streakAchievementData) };
  }),
  selectIsLearnerAchievementsEnabled: createSelector("selectCurrentBundleDetails", (bundle) =>
    Boolean(bundle?.isLearnerAchievementsEnabled),
  ),
};
