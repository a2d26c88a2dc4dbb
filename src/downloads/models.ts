import type { CacheRestoreState, ScanDownloadState } from "@/core/constants";
import type { DownloadError, DownloadQuality, DownloadState, ReattachState } from "@/core/enums";

/** One file of a lesson. */
export interface DownloadSlideData {
  /** URL from which the file is downloaded. Empty once the download has succeeded or failed. */
  onlineUrl: string;
  downloadPath: string;
  downloadState: DownloadState;
  /** From 0 to 1. */
  downloadPercent: number;
  totalBytes: number;
  fileType: number;
  fileName: string;
  alternateOnlineUrls?: string[];
  contentPath?: string | null;
  contentId?: number | string | null;
  isTrial?: boolean;
  isFreeCourse?: boolean;
  userId?: number;
}

export interface DownloadLessonData {
  /** Version of the lesson's content when the download was requested. */
  version: number;
  downloadPercentage: number;
  downloadState: DownloadState;
  /** The records of the lesson's files, by file id. */
  slides: Record<string, DownloadSlideData>;
}

export interface DownloadSectionData {
  lessons: Record<number, DownloadLessonData>;
}

export interface DownloadCourseData {
  sections: Record<number, DownloadSectionData>;
}

export interface DownloadQueueObject {
  courseId: number;
  sectionId: number;
  lessonId: number;
  fileName: string;
}

/**
 * State of all downloads. The keys of `courses` come from `getVirtualCourseId`: a course has one key for its
 * purchased files and another one for its trial files.
 */
export interface DownloadData {
  courses: Record<number, DownloadCourseData>;
  /** Files to download, in order. The first one is being downloaded. */
  downloadQueue: DownloadQueueObject[];
  userSelectedStorageDir: string | null;
  downloadQuality: DownloadQuality;
  /** Reason why the last download failed: `INVALID` if no download has failed, undefined if the reason is unknown. */
  downloaderError: DownloadError | undefined;
  cacheRestoreState: CacheRestoreState;
  scanDownloadsState: ScanDownloadState;
  reattachDownloadState: ReattachState;
  lastIntercheckTime: number;
  hasCleanedUpHangedDownloads: boolean;
}

/** Identifies a course or, with the optional ids, one of its sections or lessons. */
export interface DownloadTarget {
  courseId: number;
  sectionId?: number;
  lessonId?: number;
  isTrial: boolean;
}

/** The state of a lesson's download, for the buttons of the course player. */
export interface LessonDownloadSummary {
  downloadState: DownloadState;
  /** From 0 to 1. */
  downloadPercentage: number;
  /** Version of the lesson that was downloaded, or 0 if the lesson isn't downloaded. */
  downloadedVersion: number;
}
