/*
 * Turns actions into the next state of the courses slice. The `changes` table maps an action type
 * to a small function that returns just the fields to replace, and `coursesReducer` lays these
 * over the old state. Functions wrapped in `products` work on the `coursesDetails` map, mostly
 * through the helpers from `./entries` and `./lessonState`. A name lookup first sets
 * `seoToIdFetchStatus` to IN_PROGRESS, and its response counts only while that status stands. A
 * successful fetch of the open product also sets the status to SUCCESS, so a lookup response that
 * arrives later is dropped.
 */
import {
  appConfigApiActions,
  cacheRestoreState,
  DELETE_FAVOURITE_SUCCESS,
  fetchStatus,
  likeContentTypes,
  navigatorScreens,
  notifications,
} from "@/core/constants";
import type { CourseType } from "@/core/enums";
import { type Action, type Changes, changeBy } from "@/core/store";
import {
  achievementsActions,
  coursesActions as actions,
  courseAnalyticsActions,
  isBundleKind,
} from "../../constants";
import { setCourseAnalyticsData } from "../../conversion/courseAnalytics";
import { setCourseDetails } from "../../conversion/courseDetails";
import { updateRemainingCourseTime } from "../../watch-time/playTime";
import {
  type Courses,
  changeDetails,
  clearCache,
  fetchAllAgain,
  setAccessDataError,
  setCourseAccessData,
  setCourseAccessDataFetchProgress,
  setDirtyFlag,
  setError,
  setFetched,
  setFetchProgress,
  toFetchAgain,
} from "./entries";
import { setCurrentAccessingLessonData, updateLessonDetails, updateLikeIdForLesson } from "./lessonState";
import { setLiveLessonAttendance } from "./liveLessons";
import { resetCourseBundleStateOnNavigationChanged } from "./navigationReset";
import { type CoursesData, initialCourses } from "./state";
import { type NamedProduct, setCourseIdAndBundleId, validateCurrentAccesingLessons } from "./titles";

const { IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/**
 * Fields left out of the result keep their old value. `undefined` stands for no change at all and
 * lets the reducer return the same state object.
 */
type Change<Told> = (state: CoursesData, told: Told) => Partial<CoursesData> | undefined;

/**
 * Lifts a function on the product map to a function on the whole state. The full state is passed
 * as a third argument for callers such as `takeLike`, which need the id of the open course.
 */
const products =
  <Told>(change: (courses: Courses, told: Told, state: CoursesData) => Courses): Change<Told> =>
  (state, told) => {
    const coursesDetails = change(state.coursesDetails, told, state);
    // The maps are compared by reference, so a function with nothing to change must return the map
    // it was given. A copy with equal content would count as a change and give a new state object.
    return coursesDetails === state.coursesDetails ? undefined : { coursesDetails };
  };

/**
 * Returns the type of the product in view after a fetch. The current type is kept if only the surrounding bundle was
 * fetched, or if the learner came from the search or from a product page.
 */
export function setCurrentProductTypeOnFetch(
  { currentProductType, isCurrentCourseFromBundle }: CoursesData,
  fetched: CourseType,
  prevScreen?: string | null,
): CourseType | 0 {
  const isKept =
    prevScreen === navigatorScreens.GLOBAL_SEARCH || prevScreen === navigatorScreens.COURSE_DETAILS;
  // The current type is returned here even if it is 0, whereas the bundle case below falls back to
  // the fetched type when no type is set.
  if (isKept) return currentProductType;
  if (!isCurrentCourseFromBundle) return fetched;
  // Suppose a course is open inside a bundle and the bundle's response arrives: the fetched type
  // is a bundle kind, so the course's type stays. If the course's own response arrives, its type
  // is taken.
  return isBundleKind(fetched) && currentProductType ? currentProductType : fetched;
}

/** Once the open product has loaded, its id doesn't have to be looked up by its name in the URL any more. */
const seoStatusAfter = ({ currentCourseId, currentBundleId, seoToIdFetchStatus }: CoursesData, id: number) =>
  id === currentCourseId || id === currentBundleId ? SUCCESS : seoToIdFetchStatus;

/**
 * Handles the response for whichever product was fetched, not just the open one. With course 5
 * open in bundle 9, a response with id 5 or 9 ends the name lookup, while id 7 leaves its status
 * alone. Each helper receives the state from before this action, so none of them sees a value that
 * another has just worked out.
 */
const takeProduct: Change<Action<typeof actions.COURSE_FETCH_SUCCESS>> = (state, action) => {
  const { response, isBundledCourse, accessBundleId, ctData, subscriptionAccessDetails } = action;
  // If the action has no subscription details, an empty purchase list with id 0 is passed, so the
  // conversion gets an object in both cases.
  const details = setCourseDetails(response, {
    isBundledCourse,
    accessBundleId,
    playTime: ctData,
    subscription: subscriptionAccessDetails ?? { purchasedIds: [], subscriptionId: 0 },
  });
  return {
    seoToIdFetchStatus: seoStatusAfter(state, response.id),
    currentProductType: setCurrentProductTypeOnFetch(
      state,
      response.course_type,
      action.navigationPrevScreen,
    ),
    coursesDetails: setFetched(state.coursesDetails, details),
    courseAnalyticsData: setCourseAnalyticsData(response, action.currentCourseCompletionStats, state),
    currentCourseAccessBundleId: response.access_bundle_id || 0,
  };
};

/** Ignores the response to a name lookup if the learner has opened another product in the meantime. */
const ifAwaited =
  <Told>(change: Change<Told>): Change<Told> =>
  (state, told) =>
    state.seoToIdFetchStatus === IN_PROGRESS ? change(state, told) : undefined;

/** Stores the ids that a name lookup has found, as if the route had contained these ids instead of names. */
const takeIds: Change<{ response: NamedProduct[] }> = (state, { response }) => {
  // The ids are worked out before the map is touched, because the product to fetch again is the
  // one just found, not the one still in `state`.
  const inView = setCourseIdAndBundleId(response, state);
  const { currentCourseId } = inView;
  // `inView` is spread first, so the fields below it win. If no course id was found, as for a
  // lookup of a bundle alone, the product map stays as it is.
  return {
    ...inView,
    seoToIdFetchStatus: SUCCESS,
    coursesDetails: currentCourseId
      ? toFetchAgain(state.coursesDetails, currentCourseId)
      : state.coursesDetails,
    currentAccesingLessons: validateCurrentAccesingLessons(response, state.currentAccesingLessons),
  };
};

/**
 * An action may leave out `likeId`, in which case null is stored for the lesson.
 */
interface Like {
  contentType: number | string;
  contentId: number;
  likeId?: number;
}

/**
 * One function serves both like notifications: an added like brings its id, and an action without
 * an id clears the stored one. `Number` lets a content type given as text match the numeric
 * constant. Likes for other kinds of content return the same map and so cause no change.
 */
const takeLike = products<Like>((courses, { contentType, contentId, likeId = null }, { currentCourseId }) =>
  Number(contentType) === likeContentTypes.LESSON
    ? updateLikeIdForLesson(courses, currentCourseId, Number(contentId), likeId)
    : courses,
);

/**
 * A function that sets only a status leaves earlier data and errors in place. Readers therefore
 * have to look at the status together with the data.
 */
const changes: Changes<CoursesData, Partial<CoursesData> | undefined> = {
  [actions.COURSE_FETCH]: products((courses, { payload }) => setFetchProgress(courses, payload.courseId)),
  [actions.COURSE_FETCH_SUCCESS]: takeProduct,
  [actions.COURSE_FETCH_FAILED]: products((courses, { courseId, error }) =>
    setError(courses, courseId, error),
  ),

  [actions.COURSE_ACCESS_DATA_FETCH]: products((courses, { courseId }) =>
    setCourseAccessDataFetchProgress(courses, courseId),
  ),
  [actions.COURSE_ACCESS_DATA_FETCH_SUCCESS]: products((courses, { response, courseId }) =>
    setCourseAccessData(courses, response, courseId),
  ),
  [actions.COURSE_ACCESS_DATA_FETCH_FAILED]: products((courses, { courseId, error }) =>
    setAccessDataError(courses, courseId, error),
  ),

  // This writes to the record of opened lessons, which is kept apart from the product map. The
  // next entry changes the lesson inside the product map instead.
  [actions.SET_CURRENT_ACCESSING_LESSON]: ({ currentAccesingLessons }, { payload }) => ({
    currentAccesingLessons: setCurrentAccessingLessonData(currentAccesingLessons, payload),
  }),
  [actions.UPDATE_CURRENT_LESSON_STATE]: products((courses, { payload }) =>
    updateLessonDetails(courses, payload),
  ),
  // There is one such status for the whole slice, not one for each product, so the outcome of the
  // latest request replaces that of an earlier one.
  [actions.CONTENT_ACCESS_FETCH]: () => ({ contentAccessFetchStatus: IN_PROGRESS }),
  [actions.CONTENT_ACCESS_FETCH_SUCCESS]: () => ({ contentAccessFetchStatus: SUCCESS }),
  [actions.CONTENT_ACCESS_FETCH_FAILED]: () => ({ contentAccessFetchStatus: FAILED }),

  // This has to come before the success or failure of the lookup, since `ifAwaited` drops both
  // unless the status is IN_PROGRESS. A second response to the same lookup is dropped too, unless
  // a new lookup has begun.
  [actions.GET_ID_FOR_SEO_TITLE]: () => ({ seoToIdFetchStatus: IN_PROGRESS }),
  [actions.GET_ID_FOR_SEO_TITLE_SUCCESS]: ifAwaited(takeIds),
  [actions.GET_ID_FOR_SEO_TITLE_FAILED]: ifAwaited((_state, { error }) => ({
    seoToIdFetchStatus: FAILED,
    seoToIdFetchError: error,
  })),

  [courseAnalyticsActions.COURSE_TIME_CONSUMED]: products((courses, { data }) =>
    data.hasCourseTimeRestriction ? updateRemainingCourseTime(courses, data) : courses,
  ),
  // `persistedStreakData` is also written when a leaderboard update succeeds. Here the update
  // status and `currentStreak` stay untouched.
  [achievementsActions.ACHIEVEMENT_TRACKED]: (_state, { data }) => ({ persistedStreakData: data }),
  [actions.UPDATE_LEADER_BOARD]: () => ({ updateLeaderBoardStatus: IN_PROGRESS }),
  [actions.UPDATE_LEADER_BOARD_SUCCESS]: (_state, { data, response }) => ({
    updateLeaderBoardStatus: SUCCESS,
    currentStreak: response.current_streak,
    persistedStreakData: data,
  }),
  // The streak fields aren't touched, so the last known streak remains after a failure.
  [actions.UPDATE_LEADER_BOARD_FAILED]: () => ({ updateLeaderBoardStatus: FAILED }),

  [actions.SET_LIVE_LESSON_ATTENDANCE]: (_state, { response }) => ({
    liveLessonAttendance: setLiveLessonAttendance(response),
  }),
  [actions.GET_LIVE_LESSON_DETAILS]: () => ({ liveLessonDetailsFetchStatus: IN_PROGRESS }),
  [actions.GET_LIVE_LESSON_DETAILS_SUCCESS]: (_state, { response }) => ({
    liveLessonDetailsFetchStatus: SUCCESS,
    liveLessonDetails: response,
  }),
  // The details of an earlier successful request are kept next to the new error.
  [actions.GET_LIVE_LESSON_DETAILS_FAILED]: (_state, { error }) => ({
    liveLessonDetailsFetchStatus: FAILED,
    liveLessonDetailsFetchError: error,
  }),

  // The clock is read while the action is handled, so handling the same action twice gives two
  // different states.
  [actions.UPDATE_PROMO_VIDEO_TIMESTAMP]: () => ({ promoVideoTimeStamp: Date.now() }),
  [actions.UPDATE_JOIN_LINK_TIMER]: () => ({ updateTelegramJoinLinkTimer: true }),
  // The key is a field of this slice, and the value comes from the imported constants of the same
  // name. Entries in the product map carry a `cacheRestoreState` of their own.
  [actions.RESTORE_COURSE_DETAILS_FROM_CACHE]: () => ({ cacheRestoreState: cacheRestoreState.RESTORING }),
  [actions.COURSES_RESTORE_FROM_CACHE_SUCCESS]: () => ({ cacheRestoreState: cacheRestoreState.RESTORED }),
  [DELETE_FAVOURITE_SUCCESS]: products((courses, { data }) =>
    changeDetails(courses, data, () => ({ favouriteId: null })),
  ),

  [notifications.NAVIGATION_CHANGED]: resetCourseBundleStateOnNavigationChanged,
  [appConfigApiActions.SESSION_LOCATION_INFO_FETCH_SUCCESS]: products((courses, { arePricesStale }) =>
    arePricesStale ? fetchAllAgain(courses) : courses,
  ),
  [notifications.DATA_EXPIRED]: products((courses, { courseIds }) => setDirtyFlag(courses, courseIds)),
  [notifications.USER_SIGNEDIN]: products(clearCache),
  [notifications.USER_SIGNEDOUT]: products(clearCache),
  [notifications.CLEAR_CACHE]: products(clearCache),
  [notifications.NEW_USER_LIKE_ADDED]: takeLike,
  [notifications.USER_LIKE_REMOVED]: takeLike,
};

export function coursesReducer(state: CoursesData = initialCourses, action: Action): CoursesData {
  const change = changeBy(changes, state, action);
  // Without a change the very same object is returned, so code that compares the state by
  // reference sees nothing new. An empty object would count as a change here, which is why the
  // functions above return `undefined` instead.
  return change ? { ...state, ...change } : state;
}
