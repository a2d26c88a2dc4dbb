import type { RequestFailure } from "@/core/app-state";
import { type FetchStatus, fetchStatus } from "@/core/constants";
import { type Bundle, fetchNothing, stateBundle } from "@/core/store";
import type { RecentLessonEntry } from "../models/extras";

interface RecentlyAddedLessons {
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
}

const initial: RecentlyAddedLessons = {
  fetchStatus: fetchStatus.SUCCESS,
  recentlyAddedLessons: [],
  error: null,
};

/** Lessons added lately to the course in view. */
export const recentlyAddedLessonBundle: Bundle = {
  ...stateBundle("recentlyAddedLessonsData", initial),
  selectRecentlyAddedLessonsData: (state) => state.recentlyAddedLessonsData.recentlyAddedLessons,
  selectRecentlyAddedLessonsDataFetchStatus: (state) => state.recentlyAddedLessonsData.fetchStatus,
  selectRecentlyAddedLessonsDataError: (state) => state.recentlyAddedLessonsData.error,
  doFetchRecentlyAddedLessons: fetchNothing,
};
