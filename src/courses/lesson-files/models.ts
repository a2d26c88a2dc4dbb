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
