/*
 * Builds the records of the download state with their start values. Each call returns a new
 * object, which matters because the reducer's helpers change records in place and a shared default
 * would leak from one lesson or test into another.
 */
import { cacheRestoreState, scanDownloadState } from "@/core/constants";
import { type DownloadState, downloadError, downloadQuality, reattachState } from "@/core/enums";
import type {
  DownloadCourseData,
  DownloadData,
  DownloadLessonData,
  DownloadQueueObject,
  DownloadSectionData,
  DownloadSlideData,
} from "../models";

/**
 * The cleanup flag starts as true because an empty queue can't leave any download hanging.
 */
export const makeDownloadData = (): DownloadData => ({
  lastIntercheckTime: 0,
  hasCleanedUpHangedDownloads: true,
  cacheRestoreState: cacheRestoreState.NOT_RESTORED,
  reattachDownloadState: reattachState.NOT_ATTACHED,
  scanDownloadsState: scanDownloadState.NOT_SCANNED,
  courses: {},
  downloadQueue: [],
  userSelectedStorageDir: null,
  downloadQuality: downloadQuality.BEST,
  downloaderError: downloadError.INVALID,
});

export const makeCourse = (sections: DownloadCourseData["sections"] = {}): DownloadCourseData => ({
  sections,
});

export const makeSection = (lessons: DownloadSectionData["lessons"] = {}): DownloadSectionData => ({
  lessons,
});

export const makeLesson = (version: number, downloadState: DownloadState): DownloadLessonData => ({
  version,
  downloadPercentage: 0,
  downloadState,
  slides: {},
});

/**
 * The progress fields are left out, so a caller can't create a file that has already made
 * progress.
 */
export type FileFacts = Omit<DownloadSlideData, "downloadPercent" | "totalBytes">;

/**
 * The zeros come after the spread, so they win even if `facts` carries such fields at run time.
 */
export const makeFile = (facts: FileFacts): DownloadSlideData => ({
  ...facts,
  downloadPercent: 0,
  totalBytes: 0,
});

export const makeQueueEntry = (
  courseId: number,
  sectionId: number,
  lessonId: number,
  fileName: string,
): DownloadQueueObject => ({ courseId, sectionId, lessonId, fileName });
