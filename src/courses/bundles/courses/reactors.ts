/*
 * Decides from the store's state which product data to request next. Each reactor returns the name
 * and arguments of an action creator, or undefined if nothing is due. A name lookup supplies ids
 * for routes that have only titles, product details are fetched by id, and access through bundles
 * is requested only after those details have loaded. The reactors send nothing themselves, so the
 * requested actions have to change the state that made them due.
 */
import { cacheRestoreState, fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { EnrollmentState } from "@/core/enums";
import { type Bundle, createSelector } from "@/core/store";
import { bundleTypes } from "../../constants";
import type { Course, CourseDetails } from "../../models/product";
import { isHeld } from "../../status/ways";
import { isFetchDue } from "../freshness";
import { isSoldSingly } from "./selectors/shared";

const { IDLE, SUCCESS, FAILED } = fetchStatus;

/**
 * Screens that show a product, or a part of it such as its discussions. On other screens, no products are fetched.
 */
const COURSE_SCREENS: readonly (string | null)[] = [
  screens.LESSON_PLAYER,
  screens.COURSE_DETAILS,
  screens.DISCUSSION,
  screens.NOTES,
  screens.COURSE_REVIEW,
  screens.TEST_ANALYTICS,
  screens.COURSE_DETAILS_SECTIONS,
  screens.COURSE_DETAILS_LESSONS,
  screens.NEWSFEED_EMBED_PLAYER,
  screens.ADD_REVIEW,
  screens.CONTENT_PREVIEW,
  screens.SUBSCRIPTION_PLANS,
  screens.DEMAND_TICKETS,
  screens.DEMAND_DETAILS,
  screens.RAISE_DEMAND,
  screens.COURSE_ANALYTICS,
  screens.BATCH_DISCUSSION_CIRCLE,
  screens.BATCH_CONTENT,
  screens.BATCH_DASHBOARD,
  screens.BATCH_SCHEDULE,
  screens.BATCH_RATING_REVIEW,
  screens.BATCH_ABOUT,
  screens.BATCH_ANNOUNCEMENT,
  screens.BATCH_MEMBERS,
  screens.BATCH_LEADERBOARD,
];

/**
 * Whether a product has to be fetched, because it was never requested, is marked as stale, or is due according to
 * `isFetchDue`.
 */
function isProductDue(entry: Course | undefined, now: number, isNetworkGood: boolean): boolean {
  if (!entry || entry.fetchStatus === IDLE) return true;
  const { fetchStatus: status, courseDetails: details } = entry;
  // An entry past `IDLE` can still lack details, for example during its first fetch. It isn't due
  // then, so that fetch isn't started a second time.
  if (!details) return false;
  const { isDirtyData, lastFetchTime } = details;
  // The stale mark by itself counts only after a successful fetch. In any other status,
  // `isFetchDue` alone decides, from the status, the last fetch time and the network.
  return (
    (status === SUCCESS && isDirtyData) ||
    isFetchDue({ fetchStatus: status, lastFetchTime }, now, isNetworkGood)
  );
}

/**
 * Covers a product whose latest fetch failed while its older details are still loaded and marked
 * as stale. `isProductDue` ignores the mark in that status. Only the reactor for the open course
 * uses this check.
 */
const isRetryDue = (entry?: Course) =>
  entry?.fetchStatus === FAILED && Boolean(entry.courseDetails?.isDirtyData);

/**
 * Whether to request the learner's access through bundles. Learners without full access to the product itself, or
 * with expired access, may still have the product in a bundle.
 */
const mayKnowMore = (details: CourseDetails) =>
  details.enrollmentState === EnrollmentState.UNKNOWN ||
  details.enrollmentState === EnrollmentState.NOT_ENROLLED ||
  (details.bundles.length > 0 && !isHeld({ bundleId: 0, standing: details }));

/**
 * The pattern takes in each key of `Bundle` that starts with `react`, so names that start with
 * `reactor` fit as well.
 */
type Reactors = Pick<Bundle, `react${string}` | "selectIsCourseAccessDue">;

/**
 * Screens don't fetch products themselves. These reactors fetch the data that the current screen shows if the data
 * is missing or stale.
 */
export const coursesReactors: Reactors = {
  reactShouldFetchCourseDetailsData: createSelector(
    "selectViewerLocation",
    "selectCurrentCourseCompletionStats",
    "selectCurrentCourseId",
    "selectNavigationCurrentScreen",
    "selectAllCoursesDetails",
    "selectAppTime",
    "selectCanInternetFetchApiData",
    (location, completed, id, screen, courses, now, isNetworkGood) => {
      // An id of 0 means that no course is open. Nothing is requested before the viewer's location
      // is known.
      if (!location || !id || !COURSE_SCREENS.includes(screen)) return undefined;
      // The analytics screen waits until the completion stats are there. An empty array is enough,
      // because it is truthy.
      if (screen === screens.COURSE_ANALYTICS && !completed) return undefined;
      return isProductDue(courses[id], now, isNetworkGood) || isRetryDue(courses[id])
        ? { actionCreator: "doFetchCourseDetails", args: [id] }
        : undefined;
    },
  ),
  reactShouldFetchBundleDetailsData: createSelector(
    "selectCurrentProductBundleType",
    "selectCurrentBundleId",
    "selectCurrentParamsBundleId",
    "selectIsCurrentProductFromBundlde",
    "selectNavigationCurrentScreen",
    "selectAllCoursesDetails",
    "selectAppTime",
    "selectCanInternetFetchApiData",
    (reachedBy, id, bundleOfRoute, hasBoth, screen, courses, now, isNetworkGood) => {
      // A subscription plan is fetched for the plan's own page, but not for a course that the learner opened through
      // the plan.
      const isOpenedItself = bundleOfRoute && !hasBoth;
      // With a subscription bundle, bundle 7 in the route and `hasBoth` false, the plan is
      // fetched. If `hasBoth` is true, it is skipped, unless `isSoldSingly` returns true, in which
      // case it is treated like other bundles.
      const isSubscribed = !isSoldSingly() && reachedBy === bundleTypes.SUBSCRIPTION_BUNDLE;
      if ((isSubscribed && !isOpenedItself) || !id || !COURSE_SCREENS.includes(screen)) return undefined;
      return isProductDue(courses[id], now, isNetworkGood)
        ? { actionCreator: "doFetchCourseDetails", args: [id] }
        : undefined;
    },
  ),
  selectIsCourseAccessDue: createSelector(
    "selectViewerLocation",
    "selectCurrentCourseId",
    "selectNavigationCurrentScreen",
    "selectAllCoursesDetails",
    "selectSharedIsUserLoggedIn",
    (location, id, screen, courses, isLoggedIn) => {
      // Access belongs to a learner, so it is requested only for one who is logged in.
      if (!location || !id || !isLoggedIn || !COURSE_SCREENS.includes(screen)) return false;
      const { fetchStatus: status, courseAccessFetchStatus, courseDetails } = courses[id] ?? {};
      // The access status has to be `IDLE`, so a pending, finished or failed request isn't
      // repeated until the status is reset. The details must have loaded, because `mayKnowMore`
      // reads the enrollment from them. For a product without an entry, both values are undefined
      // and the result is false.
      if (courseAccessFetchStatus !== IDLE || status !== SUCCESS) return false;
      return Boolean(courseDetails && mayKnowMore(courseDetails));
    },
  ),
  reactShouldFetchCourseAccessData: createSelector(
    "selectIsCourseAccessDue",
    "selectCurrentCourseId",
    "selectNavigationCurrentScreen",
    (isDue, id, screen) =>
      isDue
        ? { actionCreator: "doFetchCourseAccessData", args: [id, screen === screens.CONTENT_PREVIEW] }
        : undefined,
  ),
  reactShouldFetchSeoToIdMapper: createSelector(
    "selectViewerLocation",
    "selectSeoToIdFetchStatus",
    "selectUnknownTitles",
    (location, status, titles) =>
      location && status === IDLE && titles.length
        ? { actionCreator: "doGetIdForSeoTitle", args: [titles] }
        : undefined,
  ),
  reactorShouldRestorecourseDataFromCache: createSelector("selectCourseData", (state) =>
    state.cacheRestoreState === cacheRestoreState.NOT_RESTORED
      ? { actionCreator: "doRestoreCourseDataFromCache" }
      : undefined,
  ),
  reactShouldCallStreakApi: createSelector(
    "selectStreakPersistedData",
    "selectSharedUserId",
    "selectCurrentBundleId",
    "selectCurrentLessonId",
    "selectCurrentCourseDetails",
    "selectStreakAchievementDetails",
    "selectStreakFetchStatus",
    (streaks, userId, bundleId, lessonId, course, { streakAchievementData: streak, watchTime }, status) => {
      // Watch time is nested by user, then bundle, then lesson. The optional chaining covers a
      // learner or bundle with nothing recorded yet.
      const batch = streaks?.[userId]?.[bundleId];
      const watched = batch?.[lessonId];
      // The bundle's record holds the `streakGained` flag next to the lessons' entries, so
      // `typeof` confirms that a lesson's entry was found. It also rules out a lesson without
      // recorded watch time.
      if (!streaks || !course || !lessonId || !streak?.achievement_id || typeof watched !== "object")
        return undefined;
      // Reaching the limit exactly is enough: with a `watchTime` of 300, a `timeWatched` of 299
      // does nothing and 300 goes on. `streakGained` is kept per bundle, so once it is set, other
      // lessons of that bundle don't trigger the request either. The status check prevents a
      // second request while one is pending.
      if (watched.timeWatched < watchTime || batch?.streakGained || status !== IDLE) return undefined;
      // An achievement without a score is sent with 0, because the action creator takes a number.
      const { achievement_id, xp_score = 0 } = streak;
      const args = [bundleId, achievement_id, lessonId, course.courseId, userId, xp_score, streaks] as const;
      return { actionCreator: "doStoreCourseEngagement", args: [...args] };
    },
  ),
};
