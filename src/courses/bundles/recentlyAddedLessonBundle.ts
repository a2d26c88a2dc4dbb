/*
 * Loads the lessons recently added to the open course and holds them as a single list, not one per
 * course. The fetch status drives the loading: while it is idle in the lesson player, the reactor
 * asks for `doFetchRecentlyAddedLessons`, whose messages move the status on and fill the list.
 * Navigation sets everything back to idle, so the next visit to the player loads the list again.
 */
import { type Failed, type RequestFailure, run } from "@/core/app-state";
import { type FetchStatus, fetchStatus, navigatorScreens, notifications } from "@/core/constants";
import type { LessonsType } from "@/core/enums";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import { API_URLS, coursesActions as actions } from "../constants";
import type { RecentLessonEntry } from "../models/extras";
import type { PlatformTime } from "../models/times";

/**
 * The shape expected from the server. It is not checked at run time beyond the array test in the
 * reducer.
 */
interface LessonAnswer {
  id: number;
  title: string;
  lesson_type: LessonsType;
  course_id: number;
  section_id: number;
  section_title: string;
  created_at: PlatformTime;
}

interface RecentlyAddedLessons {
  /**
   * Anything but `IDLE` keeps the reactor from asking for another fetch.
   */
  fetchStatus: FetchStatus;
  recentlyAddedLessons: RecentLessonEntry[];
  error: Partial<RequestFailure> | null;
}

declare global {
  interface StoreStates {
    recentlyAddedLessonsData: RecentlyAddedLessons;
  }
  interface StoreSelectors {
    selectRecentlyAddedLessonsData: RecentLessonEntry[];
    selectRecentlyAddedLessonsDataFetchStatus: FetchStatus;
    selectRecentlyAddedLessonsDataError: Partial<RequestFailure> | null;
  }
  interface StoreActions {
    doFetchRecentlyAddedLessons(courseId: number): Promise<void>;
  }
  interface StoreMessages {
    /**
     * Carries no course id, because the state has room for one list only.
     */
    [actions.RECENTLY_ADDED_LESSONS_FETCH]: Bare;
    [actions.RECENTLY_ADDED_LESSONS_FETCH_SUCCESS]: { response: LessonAnswer[] };
    [actions.RECENTLY_ADDED_LESSONS_FETCH_FAILED]: Failed;
  }
}

const initial: RecentlyAddedLessons = {
  fetchStatus: fetchStatus.IDLE,
  recentlyAddedLessons: [],
  error: null,
};

/**
 * Translates the server's field names into those used in the store. Fields not named here are
 * dropped.
 */
const toEntry = (lesson: LessonAnswer): RecentLessonEntry => ({
  courseId: lesson.course_id,
  createdAt: lesson.created_at,
  id: lesson.id,
  lessonType: lesson.lesson_type,
  sectionId: lesson.section_id,
  sectionTitle: lesson.section_title,
  title: lesson.title,
});

function reducer(state: RecentlyAddedLessons = initial, action: Action): RecentlyAddedLessons {
  switch (action.type) {
    case actions.RECENTLY_ADDED_LESSONS_FETCH:
      // Leaving the idle state here stops the reactor from asking again while the request is
      // running. The list held so far stays available.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case actions.RECENTLY_ADDED_LESSONS_FETCH_SUCCESS: {
      // A response that is not an array, such as null or an object, becomes an empty list and
      // still counts as a success, so it is not requested again.
      const recentlyAddedLessons = Array.isArray(action.response) ? action.response.map(toEntry) : [];
      return { ...state, fetchStatus: fetchStatus.SUCCESS, recentlyAddedLessons };
    }
    case actions.RECENTLY_ADDED_LESSONS_FETCH_FAILED:
      // The status does not return to idle, so a failure is not retried by the reactor until
      // navigation or a cleared cache resets the state.
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.error };
    // The list does not record which course it belongs to. Resetting it on navigation removes the
    // lessons of the course that was open before and makes the reactor eligible to fetch again.
    case notifications.NAVIGATION_CHANGED:
    case notifications.CLEAR_CACHE:
      return initial;
    default:
      return state;
  }
}

/** Recently added lessons of the course that is open in the lesson player. */
export const recentlyAddedLessonBundle: Bundle = {
  name: "recentlyAddedLessonsData",
  getReducer: () => reducer,
  learnerState: "all",
  selectRecentlyAddedLessonsData: (state) => state.recentlyAddedLessonsData.recentlyAddedLessons,
  selectRecentlyAddedLessonsDataFetchStatus: (state) => state.recentlyAddedLessonsData.fetchStatus,
  selectRecentlyAddedLessonsDataError: (state) => state.recentlyAddedLessonsData.error,

  doFetchRecentlyAddedLessons: (courseId) => (context) =>
    run(context, {
      start: { type: actions.RECENTLY_ADDED_LESSONS_FETCH },
      key: courseId,
      request: () => context.httpApi.get(API_URLS.RECENTLY_ADDED_LESSON, { course_id: courseId }),
      succeed: (response) => ({ type: actions.RECENTLY_ADDED_LESSONS_FETCH_SUCCESS, response }),
      fail: (error) => ({ type: actions.RECENTLY_ADDED_LESSONS_FETCH_FAILED, error }),
    }),

  reactShouldFetchRecentlyAddedLessons: createSelector(
    "selectRecentlyAddedLessonsDataFetchStatus",
    "selectCurrentCourseId",
    "selectNavigationCurrentScreen",
    (status, courseId, screen) =>
      status === fetchStatus.IDLE && courseId && screen === navigatorScreens.LESSON_PLAYER
        ? { actionCreator: "doFetchRecentlyAddedLessons", args: [courseId] }
        : undefined,
  ),
};
