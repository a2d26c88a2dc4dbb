import type { DownloadState } from "@/ui-mobile/enums";
import type { FileType } from "../constants";

/** A slide as the player needs it: where its content is, and under which name its positions are kept. */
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
  /** Slide, position and key of the last visit, joined by colons. */
  link?: string | null;
}

export interface LessonChapter {
  startTime: string;
  name: string;
  /** Start in seconds, and as a fraction of the lesson. */
  timeFrame: number;
  position: number;
}

/** A way in which a slide can lie on the device; one of its files is played. */
export type SlideFileSet = { fileName: string; isMainFile: boolean; fileId?: string }[];

/** A file on the device as the download records tell of it. */
export interface StoredFile {
  downloadState: DownloadState;
  /** Of a package, the folder into which it was unpacked. */
  downloadPath: string;
  /** The copy of the lesson's former version, while this file is on its way. */
  former?: StoredFile;
}

/** What the download records tell of lessons on the device. */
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
  /** Names the file in the download records. */
  fileName: string;
  /** The slide's kind; 100 for the picture of a video. */
  fileType: number;
  totalBytes: number;
  alternateOnlineUrls?: string[];
  contentPath?: string | null;
  contentId?: number | string | null;
}

export interface DownloadRequest {
  /** The course's id with the kind of access in it: bought and trial copies are kept apart. */
  courseId: number;
  sections: {
    sectionId: number;
    lessons: { lessonId: number; lessonVersion: number; slides: DownloadFileEntry[] }[];
  }[];
}
