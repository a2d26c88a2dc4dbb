import type { CacheRestoreState, ScanDownloadState } from "@/core/constants";
import type { DownloadError, DownloadQuality, DownloadState, ReattachState } from "@/ui-mobile/enums";

/** One file of a lesson. */
export interface DownloadSlideData {
  /** Empty once the file has arrived or failed for good. */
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
  /** The stored copy of the lesson's former version. It counts until this file has come. */
  former?: DownloadSlideData;
}

export interface DownloadLessonData {
  /** Of the lesson's content when its files were asked for. */
  version: number;
  downloadPercentage: number;
  downloadState: DownloadState;
  /** By file id. */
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

/** Courses carry the kind of access in their id: bought and trial copies are kept apart. */
export interface DownloadData {
  courses: Record<number, DownloadCourseData>;
  /** The first file of the queue is being fetched. */
  downloadQueue: DownloadQueueObject[];
  userSelectedStorageDir: string | null;
  downloadQuality: DownloadQuality;
  /** Undefined after a failure that gave no reason. */
  downloaderError: DownloadError | undefined;
  cacheRestoreState: CacheRestoreState;
  scanDownloadsState: ScanDownloadState;
  reattachDownloadState: ReattachState;
  lastIntercheckTime: number;
  hasCleanedUpHangedDownloads: boolean;
}

/** Names a course, or with them one of its sections or lessons. */
export interface DownloadTarget {
  courseId: number;
  sectionId?: number;
  lessonId?: number;
  isTrial: boolean;
}

/** How far a lesson's download is, for the buttons of the course player. */
export interface LessonDownloadSummary {
  downloadState: DownloadState;
  /** From 0 to 1. */
  downloadPercentage: number;
  /** 0 for a lesson without a record. */
  downloadedVersion: number;
}
