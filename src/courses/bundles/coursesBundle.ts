import { cacheVersions } from "@/core/constants";
import type { Bundle } from "@/core/store";
import { coursesPersistActions, persistCourses } from "../watch-time/persistence";
import { coursesActionCreators } from "./courses/actions";
import "./courses/names";
import { coursesReactors } from "./courses/reactors";
import { coursesReducer } from "./courses/reducer";
import { coursesSelectors } from "./courses/selectors";

/** Products in detail, which of them is in view, and what the learner may do with it. */
export const coursesBundle = (): Bundle => ({
  name: "courses",
  getReducer: () => coursesReducer,
  // What is in view outlives a sign-in: learners go on with the lesson that they wanted as visitors.
  learnerState: {
    members: [
      "coursesDetails",
      "courseAnalyticsData",
      "currentCourseAccessBundleId",
      "contentAccessFetchStatus",
      "liveLessonDetailsFetchStatus",
      "updateLeaderBoardStatus",
      "currentStreak",
    ],
    // Play time and streaks are stored with their learner's id.
    stored: [],
  },
  ...coursesActionCreators,
  ...coursesSelectors,
  ...coursesReactors,
  persistActions: coursesPersistActions,
  persistVersion: cacheVersions.COURSES_VERSION,
  persistFunc: persistCourses,
});
