import { type CacheRestoreState, cacheRestoreState, type FetchStatus, fetchStatus } from "@/core/constants";
import { type Bundle, stateBundle } from "@/core/store";
import type { LessonResumeRecord } from "../models/playing";

/** By course and lesson, such as "512.88"; the one left last stands last. */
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
    selectResumeMediaPositionData: PositionData;
    selectResumeMediaCurrentLessonPosition: LessonResumeRecord | undefined;
    /** One for each slide of the lesson in view; undefined for a slide that was never played. */
    selectResumeMediaCurrentLessonSlidePositions: ({ link: string } | undefined)[];
  }
}

const initial: ResumeMediaData = {
  fetchStatus: fetchStatus.IDLE,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  positionData: {},
};
const noPositions: never[] = [];

/** Where each lesson was left. */
export const resumeMediaBundle = (): Bundle => ({
  ...stateBundle("resumeMediaData", initial),
  selectResumeMediaPositionData: (state) => state.resumeMediaData.positionData,
  selectResumeMediaCurrentLessonPosition: () => undefined,
  selectResumeMediaCurrentLessonSlidePositions: () => noPositions,
});
