import type { DownloadState } from "@/core/enums";
import type { FileType } from "../constants";

/**
 * What the player needs to know about a slide: where its content is, and the name under which positions are stored.
 */
export interface SlidePlayRecord {
  fileType: FileType;
  /** Address to play from, or the "file://" path of the downloaded copy. */
  uri: string;
  hasFullyTranscoded?: unknown;
  slideState: number;
  bookmarkFileName: string | null;
  serverFileId: number;
  contentPath?: string | null;
  contentPathExtn?: string | null;
  contentId?: number | string | null;
  /** The last playback position: slide index, seconds or page, and file name ("?link:2:75:intro.mp4"). */
  link?: string | null;
}

export interface LessonChapter {
  startTime: string;
  name: string;
  /** `timeFrame` is the chapter's start in seconds, `position` is the start as a fraction of the lesson's duration. */
  timeFrame: number;
  position: number;
}

/** One possible set of files for a slide on the device. The player opens the main file. */
export type SlideFileSet = { fileName: string; isMainFile: boolean; fileId?: string }[];

/** A file on the device, according to the download records. */
export interface StoredFile {
  downloadState: DownloadState;
  /** Path of the file. For a ZIP file, path of the folder into which it was unpacked. */
  downloadPath: string;
}

/** The download records of lessons on the device. */
export interface StoredCourses {
  courses: Record<
    number,
    {
      sections: Record<
        number,
        { lessons: Record<number, { downloadState: DownloadState; slides: Record<string, StoredFile> }> }
      >;
    }
  >;
}

/** One file that a lesson needs to play without a network. */
export interface DownloadFileEntry {
  onlineUrl: string;
  downloadPath: string;
  /** Identifies the file in the download records. */
  fileName: string;
  /** The slide's kind, or 100 for the poster image of a video. */
  fileType: number;
  totalBytes: number;
  alternateOnlineUrls?: string[];
  contentPath?: string | null;
  contentId?: number | string | null;
}

export interface DownloadRequest {
  /** The id from `getVirtualCourseId`, which differs between purchased and trial downloads of a course. */
  courseId: number;
  sections: {
    sectionId: number;
    lessons: { lessonId: number; lessonVersion: number; slides: DownloadFileEntry[] }[];
  }[];
}
