import { type CacheRestoreState, cacheRestoreState, type FetchStatus, fetchStatus } from "@/core/constants";
import { persist } from "@/core/storage";
import { type Action, type Bare, type Bundle, createSelector } from "@/core/store";
import { RESUME_MEDIA_ACTIONS as actions, courseAnalyticsActions, RESUME_MEDIA_CONFIG } from "../constants";
import type { LessonResumeRecord, WatchTimeReport } from "../models/playing";

/** Keys consist of course id and lesson id, such as "512.88". The lesson that was played last comes last. */
type PositionData = Record<string, LessonResumeRecord>;

interface ResumeMediaData {
  fetchStatus: FetchStatus;
  cacheRestoreState: CacheRestoreState;
  positionData: PositionData;
}

declare global {
  interface StoreStates {
    resumeMediaData: ResumeMediaData;
  }
  interface StoreSelectors {
    selectResumeMediaCacheRestoreState: CacheRestoreState;
    selectResumeMediaLastLessonForCourse: number | null;
    selectResumeMediaPositionData: PositionData;
    selectResumeMediaCurrentLessonPosition: LessonResumeRecord | undefined;
    /** The last position in each slide of the open lesson. Undefined if the slide was never played. */
    selectResumeMediaCurrentLessonSlidePositions: ({ link: string } | undefined)[];
  }
  interface StoreActions {
    doRestoreResumeMediaData(): void;
  }
  interface StoreMessages {
    [actions.RESTORE_RESUME_MEDIA_DATA]: Bare;
    [actions.RESTORE_RESUME_MEDIA_DATA_SUCCESS]: { data: ResumeMediaData };
    [actions.RESTORE_RESUME_MEDIA_DATA_FAILURE]: { error: Error };
  }
}

/** The empty initial record. It is frozen, because the reducer mutates later records but must never change this one. */
const nothing: PositionData = Object.freeze({});

const initial: ResumeMediaData = {
  fetchStatus: fetchStatus.IDLE,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  positionData: nothing,
};

const STORED = "resumeMediaData:data";
const A_YEAR_IN_HOURS = 8760;

const keyOf = (courseId: number, lessonId: number) => `${courseId}.${lessonId}`;

function keepNewest(positionData: PositionData): void {
  const keys = Object.keys(positionData);
  for (const oldest of keys.slice(0, Math.max(0, keys.length - RESUME_MEDIA_CONFIG.LOCAL_ENTRIES_LIMIT)))
    delete positionData[oldest];
}

/**
 * Stores the playback position of a lesson. The records are mutated on purpose: the player reports its position every
 * few seconds, and these reports must neither re-render the player nor make it seek to the reported position.
 */
function handlePositionData(state: ResumeMediaData, report: WatchTimeReport): ResumeMediaData {
  const { courseId, lessonId, fileId, mediaType, currentPosition } = report;
  const { currentSlide, currentVideoTime, key: slideKey } = currentPosition;
  const link = `?link:${currentSlide}:${currentVideoTime}:${slideKey ?? ""}`;
  const key = keyOf(courseId, lessonId);
  const filePositions = { ...state.positionData[key]?.filePositions, [fileId]: { link } };
  const record = { serverFileId: fileId, link, mediaType, filePositions };
  if (state.positionData === nothing) return { ...state, positionData: { [key]: record } };
  // The old record is deleted first, so that the new one becomes the last entry.
  delete state.positionData[key];
  state.positionData[key] = record;
  keepNewest(state.positionData);
  return state;
}

/** Positions that were reported before the restore are newer than the stored ones. */
function restore(state: ResumeMediaData, stored: ResumeMediaData): ResumeMediaData {
  const newer = state.positionData;
  const older = Object.entries(stored.positionData ?? {}).filter(([key]) => !newer[key]);
  const positionData = Object.assign(Object.fromEntries(older), newer);
  keepNewest(positionData);
  return { ...state, cacheRestoreState: cacheRestoreState.RESTORED, positionData };
}

function reducer(state: ResumeMediaData = initial, action: Action): ResumeMediaData {
  switch (action.type) {
    case courseAnalyticsActions.COURSE_TIME_CONSUMED:
      return handlePositionData(state, action.data);
    case actions.RESTORE_RESUME_MEDIA_DATA:
      return { ...state, cacheRestoreState: cacheRestoreState.RESTORING };
    case actions.RESTORE_RESUME_MEDIA_DATA_SUCCESS:
      return restore(state, action.data);
    case actions.RESTORE_RESUME_MEDIA_DATA_FAILURE:
      return { ...state, cacheRestoreState: cacheRestoreState.RESTORE_FAILED };
    default:
      return state;
  }
}

const noPositions: never[] = [];

/** The last playback position in each lesson. */
export const resumeMediaBundle = (): Bundle => ({
  name: "resumeMediaData",
  getReducer: () => reducer,
  learnerState: "all",

  selectResumeMediaCacheRestoreState: (state) => state.resumeMediaData.cacheRestoreState,
  selectResumeMediaPositionData: (state) => state.resumeMediaData.positionData,
  selectResumeMediaCurrentLessonPosition: createSelector(
    "selectCurrentCourseId",
    "selectCurrentLessonId",
    "selectResumeMediaPositionData",
    "selectNavigationCurrentNavId",
    (courseId, lessonId, positions) => positions[keyOf(courseId, lessonId)],
  ),
  selectResumeMediaLastLessonForCourse: createSelector(
    "selectCurrentCourseId",
    "selectResumeMediaPositionData",
    "selectNavigationCurrentNavId",
    (courseId, positions) => {
      const last = Object.keys(positions).findLast((key) => key.startsWith(`${courseId}.`));
      return last ? Number(last.split(".")[1]) : null;
    },
  ),
  selectResumeMediaCurrentLessonSlidePositions: createSelector(
    "selectCurrentCourseId",
    "selectCurrentLessonId",
    "selectCurrentLessonDetails",
    "selectResumeMediaPositionData",
    "selectNavigationCurrentNavId",
    (courseId, lessonId, lesson, positions) => {
      if (!lesson?.slides.slideIds.length) return noPositions;
      const files = positions[keyOf(courseId, lessonId)]?.filePositions;
      return lesson.slides.slideIds.map((id) => files?.[lesson.slides.slideDetails[id].fileId]);
    },
  ),

  doRestoreResumeMediaData:
    () =>
    ({ dispatch }) => {
      dispatch({ type: actions.RESTORE_RESUME_MEDIA_DATA });
      const data = persist.getValueSync<ResumeMediaData>(
        STORED,
        RESUME_MEDIA_CONFIG.CACHE_VERSION,
        A_YEAR_IN_HOURS,
      );
      if (data) dispatch({ type: actions.RESTORE_RESUME_MEDIA_DATA_SUCCESS, data });
      else dispatch({ type: actions.RESTORE_RESUME_MEDIA_DATA_FAILURE, error: new Error("No local data") });
    },
  reactShouldRestoreResumeMediaData: createSelector(
    "selectSharedIsUserLoggedIn",
    "selectResumeMediaCacheRestoreState",
    (isLoggedIn, state) =>
      isLoggedIn && state === cacheRestoreState.NOT_RESTORED
        ? { actionCreator: "doRestoreResumeMediaData" }
        : undefined,
  ),

  persistActions: [courseAnalyticsActions.COURSE_TIME_CONSUMED],
  persistVersion: RESUME_MEDIA_CONFIG.CACHE_VERSION,
  // Nothing is written until the stored positions have been restored, because the write would delete them.
  persistFunc: (_name, state: ResumeMediaData) =>
    state.cacheRestoreState === cacheRestoreState.RESTORED ||
    state.cacheRestoreState === cacheRestoreState.RESTORE_FAILED
      ? [{ key: STORED, value: state }]
      : [],
});
