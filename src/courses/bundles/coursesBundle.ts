import { cacheVersions } from "@/core/constants";
import type { Bundle } from "@/core/store";
import { coursesPersistActions, persistCourses } from "../watch-time/persistence";
import { coursesActionCreators } from "./courses/actions";
import "./courses/names";
import { coursesReactors } from "./courses/reactors";
import { coursesReducer } from "./courses/reducer";
import { coursesSelectors } from "./courses/selectors";

/** Products with their details, the product on the current screen, and the learner's access to it. */
export const coursesBundle = (): Bundle => ({
  name: "courses",
  getReducer: () => coursesReducer,
  // These members are reset when a learner signs in or out. The ids of the open course and lesson aren't
  // listed, so that a visitor who signs in continues with the same lesson.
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
    // Stored play times and streaks contain their learner's id, so they don't have to be deleted when another
    // learner signs in.
    stored: [],
  },
  ...coursesActionCreators,
  ...coursesSelectors,
  ...coursesReactors,
  persistActions: coursesPersistActions,
  persistVersion: cacheVersions.COURSES_VERSION,
  persistFunc: persistCourses,
});
