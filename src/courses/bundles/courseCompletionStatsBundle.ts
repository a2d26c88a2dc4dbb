import { type Failed, type RequestFailure, run, send } from "@/core/app-state";
import { cacheVersions, type FetchStatus, fetchStatus, notifications, OS } from "@/core/constants";
import { isDenied } from "@/core/http";
import { persist } from "@/core/storage";
import { type Action, type Bare, type Bundle, createSelector, type Sent } from "@/core/store";
import { API_URLS, courseCompletionActions as actions } from "../constants";
import { marksOnTheirWay, unsentCompletions } from "./unsentCompletions";

/** Ids of the lessons that the learner has completed, by course, latest first. */
export type CourseCompletionData = Record<number, number[]>;

interface CourseCompletionStats {
  fetchStatus: FetchStatus;
  /** Null until the completed lessons have loaded. */
  courseCompletionData: CourseCompletionData | null;
  completedLessonData: Record<number, Omit<Completed, "courseId">> | null;
  markAsCompleteError: RequestFailure | null;
  markAsIncompleteError: RequestFailure | null;
  getCourseStatsError: RequestFailure | null;
}

interface Place {
  courseId: number;
  lessonId: number;
}

interface Completed extends Place {
  /** Missing until the school's server has confirmed the completion. */
  sectionId?: number;
}

interface Completion {
  course_id: number;
  lesson_id: number;
  /** Missing for a completion that has not been sent to the school's server yet. */
  section_id?: number;
}

declare global {
  interface StoreStates {
    courseCompletionStats: CourseCompletionStats;
  }
  interface StoreSelectors {
    selectCourseCompletionStatsRaw: CourseCompletionStats;
    selectCourseCompletionData: CourseCompletionData | null;
    /** Undefined for a course without completed lessons, null if no course is open or no data has loaded. */
    selectCurrentCourseCompletionStats: number[] | null | undefined;
    /** The section of each completed lesson. */
    selectCompletedLessonData: NonNullable<CourseCompletionStats["completedLessonData"]>;
  }
  interface StoreActions {
    doFetchCourseCompletionStats(): Promise<void>;
    /**
     * `isByHand` is true if the learner pressed the button that marks a lesson as completed, and false if the
     * lesson was played to its end.
     */
    doMarkLessonAsComplete(lessonId: number, courseId: number, isByHand: boolean): Sent;
    doMarkLessonAsIncomplete(lessonId: number, courseId: number): Sent;
  }
  interface StoreMessages {
    [actions.GET_COURSE_COMPLETION_STATS]: Bare;
    [actions.GET_COURSE_COMPLETION_STATS_SUCCESS]: { response: { stats?: Completion[] } };
    [actions.GET_COURSE_COMPLETION_STATS_FAILED]: Failed;
    [actions.RESTORE_STATS_FROM_PERSIST]: { courseCompletionData: CourseCompletionData };
    [actions.MARK_LESSON_AS_COMPLETE]: { payload: Place };
    [actions.MARK_LESSON_AS_COMPLETE_SUCCESS]: Completed & {
      response: { response: Completion | null };
      /** Whether the learner pressed the button that marks a lesson as completed. */
      isCompletionType: boolean;
    };
    /** The school's server could not be reached. The completion is stored and sent later. */
    [actions.MARK_LESSON_AS_COMPLETE_KEPT]: Place & { now: number };
    [actions.MARK_LESSON_AS_COMPLETE_FAILED]: Place & Failed;
    [actions.MARK_LESSON_AS_INCOMPLETE]: { payload: Place };
    [actions.MARK_LESSON_AS_INCOMPLETE_SUCCESS]: Place & { response: unknown };
    [actions.MARK_LESSON_AS_INCOMPLETE_FAILED]: Place & Failed;
  }
}

type State = CourseCompletionStats;

const initial: State = {
  fetchStatus: fetchStatus.IDLE,
  courseCompletionData: null,
  completedLessonData: null,
  markAsCompleteError: null,
  markAsIncompleteError: null,
  getCourseStatsError: null,
};

const none = {};
const STORED = "courseCompletionStats";
const NO_AGE_LIMIT = 0;

function setCourseCompletionData(stats: Completion[] = []) {
  const courseCompletionData: CourseCompletionData = {};
  const completedLessonData: NonNullable<State["completedLessonData"]> = {};
  for (const { course_id, lesson_id, section_id } of stats) {
    courseCompletionData[course_id] = [...(courseCompletionData[course_id] ?? []), lesson_id];
    completedLessonData[lesson_id] = { lessonId: lesson_id, sectionId: section_id };
  }
  return { courseCompletionData, completedLessonData };
}

/**
 * Puts the lesson first in its course's list of completed lessons. Also clears an earlier fetch error, so that the
 * list is fetched again.
 */
function addCompletedLesson(state: State, { courseId, lessonId, sectionId }: Completed): State {
  const others = (state.courseCompletionData?.[courseId] ?? []).filter((id) => id !== lessonId);
  return {
    ...state,
    getCourseStatsError: null,
    courseCompletionData: { ...state.courseCompletionData, [courseId]: [lessonId, ...others] },
    completedLessonData: { [lessonId]: { lessonId, sectionId }, ...state.completedLessonData },
  };
}

function deleteUnmarkedLesson(state: State, { courseId, lessonId }: Place): State {
  const lessons = state.courseCompletionData?.[courseId];
  if (!lessons?.includes(lessonId)) return state;
  const { [lessonId]: _unmarked, ...completedLessonData } = state.completedLessonData ?? {};
  return {
    ...state,
    courseCompletionData: {
      ...state.courseCompletionData,
      [courseId]: lessons.filter((id) => id !== lessonId),
    },
    completedLessonData,
  };
}

function reducer(state: State = initial, action: Action): State {
  switch (action.type) {
    case actions.GET_COURSE_COMPLETION_STATS:
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS, getCourseStatsError: null };
    case actions.GET_COURSE_COMPLETION_STATS_SUCCESS:
      return {
        ...state,
        fetchStatus: fetchStatus.SUCCESS,
        ...setCourseCompletionData(action.response.stats),
      };
    case actions.GET_COURSE_COMPLETION_STATS_FAILED:
      return { ...state, fetchStatus: fetchStatus.FAILED, getCourseStatsError: action.error };
    case actions.RESTORE_STATS_FROM_PERSIST:
      return {
        ...state,
        fetchStatus: fetchStatus.SUCCESS,
        courseCompletionData: action.courseCompletionData,
      };
    case actions.MARK_LESSON_AS_COMPLETE_SUCCESS:
    case actions.MARK_LESSON_AS_COMPLETE_KEPT:
      return addCompletedLesson(state, action);
    case actions.MARK_LESSON_AS_INCOMPLETE_SUCCESS:
      return deleteUnmarkedLesson(state, action);
    case actions.MARK_LESSON_AS_COMPLETE_FAILED:
      return { ...state, markAsCompleteError: action.error };
    case actions.MARK_LESSON_AS_INCOMPLETE_FAILED:
      return { ...state, markAsIncompleteError: action.error };
    case notifications.CLEAR_CACHE:
      return action.isRefresh
        ? { ...state, fetchStatus: fetchStatus.IDLE, getCourseStatsError: null }
        : initial;
    case notifications.CLEAR_COURSE_STATS_DATA:
    case notifications.DATA_EXPIRED:
    case notifications.AUTH_TOKEN_EXPIRED:
      return initial;
    default:
      return state;
  }
}

/** Adds unsent completions to the server's list, so that the app still shows these lessons as completed. */
function withUnsent(told: readonly Completion[]): Completion[] {
  const known = new Set(told.map(({ lesson_id }) => lesson_id));
  const unsent = unsentCompletions.all().filter(({ lessonId }) => !known.has(lessonId));
  return [...unsent.map(({ lessonId, courseId }) => ({ course_id: courseId, lesson_id: lessonId })), ...told];
}

const readStored = () =>
  persist.getValueSync<CourseCompletionData>(
    STORED,
    cacheVersions.COURSE_COMPLETION_STATS_VERSION,
    NO_AGE_LIMIT,
  );

/**
 * Until the completed lessons have loaded from the server, the state may lack some of them. The action is
 * then applied to the stored list, so that these lessons aren't lost.
 */
const listToStore = (state: State, action: Action) =>
  state.fetchStatus === fetchStatus.SUCCESS
    ? state.courseCompletionData
    : reducer({ ...initial, courseCompletionData: readStored() }, action).courseCompletionData;

/** If the request fails, for example without a network, the stored list of completed lessons is used. */
function restoreOr(error: RequestFailure): Action {
  const courseCompletionData = readStored();
  return courseCompletionData
    ? { type: actions.RESTORE_STATS_FROM_PERSIST, courseCompletionData }
    : { type: actions.GET_COURSE_COMPLETION_STATS_FAILED, error };
}

/**
 * Only a rejection by the school's server undoes a completion. Without a network, after a server error or behind a
 * captive portal, the lesson counts as completed, and the completion is sent later.
 */
function keepOr(error: RequestFailure, place: Place): Action {
  if (!isDenied(error)) return { type: actions.MARK_LESSON_AS_COMPLETE_KEPT, ...place, now: Date.now() };
  unsentCompletions.drop(place.lessonId);
  return { type: actions.MARK_LESSON_AS_COMPLETE_FAILED, error, ...place };
}

export const courseCompletionStatsBundle: Bundle = {
  name: "courseCompletionStats",
  getReducer: () => reducer,
  learnerState: { members: Object.keys(initial), stored: [STORED] },

  selectCourseCompletionStatsRaw: (state) => state.courseCompletionStats,
  selectCourseCompletionData: (state) => state.courseCompletionStats.courseCompletionData,
  selectCurrentCourseCompletionStats: createSelector(
    "selectCourseCompletionData",
    "selectCurrentCourseId",
    (completed, courseId) => (completed && courseId ? completed[courseId] : null),
  ),
  selectCompletedLessonData: (state) => state.courseCompletionStats.completedLessonData ?? none,

  doFetchCourseCompletionStats: () => (context) =>
    run<{ stats?: Completion[] }>(context, {
      start: { type: actions.GET_COURSE_COMPLETION_STATS },
      key: "all",
      isRepeatedOnline: true,
      request: () => context.httpApi.get(API_URLS.STATS_URL),
      succeed: ({ stats = [] }) => ({
        type: actions.GET_COURSE_COMPLETION_STATS_SUCCESS,
        response: { stats: withUnsent(stats) },
      }),
      fail: restoreOr,
    }),
  doMarkLessonAsComplete: (lessonId, courseId, isCompletionType) => async (context) => {
    unsentCompletions.keep(lessonId, courseId);
    const sending = send<Completion | null>(context, {
      start: { type: actions.MARK_LESSON_AS_COMPLETE, payload: { courseId, lessonId } },
      request: () => context.httpApi.post(API_URLS.STATS_URL, { lesson_id: lessonId, device_type: OS }),
      succeed: (response) => {
        unsentCompletions.drop(lessonId);
        return {
          type: actions.MARK_LESSON_AS_COMPLETE_SUCCESS,
          response: { response },
          courseId,
          lessonId,
          sectionId: response?.section_id,
          isCompletionType,
        };
      },
      fail: (error) => keepOr(error, { courseId, lessonId }),
    });
    marksOnTheirWay.set(lessonId, sending);
    const refusal = await sending;
    if (marksOnTheirWay.get(lessonId) === sending) marksOnTheirWay.delete(lessonId);
    return unsentCompletions.has(lessonId) ? undefined : refusal;
  },
  doMarkLessonAsIncomplete: (lessonId, courseId) => (context) =>
    send(context, {
      start: { type: actions.MARK_LESSON_AS_INCOMPLETE, payload: { courseId, lessonId } },
      request: () => context.httpApi.delete(`${API_URLS.STATS_URL}/${lessonId}`),
      succeed: (response) => {
        unsentCompletions.drop(lessonId);
        return { type: actions.MARK_LESSON_AS_INCOMPLETE_SUCCESS, response, courseId, lessonId };
      },
      fail: (error) => ({ type: actions.MARK_LESSON_AS_INCOMPLETE_FAILED, error, courseId, lessonId }),
    }),

  reactShouldFetchCourseCompletionStats: createSelector(
    "selectCourseCompletionStatsRaw",
    "selectSharedIsUserLoggedIn",
    ({ fetchStatus: status, getCourseStatsError }, isLoggedIn) =>
      isLoggedIn && !getCourseStatsError && (status === fetchStatus.IDLE || status === fetchStatus.FAILED)
        ? { actionCreator: "doFetchCourseCompletionStats" }
        : undefined,
  ),

  persistActions: [
    actions.GET_COURSE_COMPLETION_STATS_SUCCESS,
    actions.MARK_LESSON_AS_COMPLETE_SUCCESS,
    actions.MARK_LESSON_AS_COMPLETE_KEPT,
    actions.MARK_LESSON_AS_INCOMPLETE_SUCCESS,
    notifications.DATA_EXPIRED,
  ],
  persistVersion: cacheVersions.COURSE_COMPLETION_STATS_VERSION,
  persistFunc: (_name, state: State, action) => [
    {
      key: STORED,
      value: action.type === notifications.DATA_EXPIRED ? undefined : listToStore(state, action),
    },
  ],
};
