import type { DownloadError } from "@/core/enums";
import type { downloadStatus } from "@/courses";

type Status = typeof downloadStatus;

/**
 * Reports the state of a download. The value is the expected size in bytes for STARTED, the progress from 0 to 1 for
 * INPROGRESS, the folder with the unpacked files of an archive for SUCCESS, and a `downloadError` code for FAILED.
 */
export type DownloadReport = (
  ...report:
    | [fileId: string, status: Status["STARTED" | "INPROGRESS"], value: number]
    | [fileId: string, status: Status["SUCCESS"], value?: string]
    | [fileId: string, status: Status["FAILED"], value: DownloadError]
) => void;

/** The URL to be signed, and the learner and the lesson for which it is needed. */
export interface SignedUrlWish {
  url: string;
  userId: number | null | undefined;
  authToken: string | null | undefined;
  /** The course's id on the server. Download records use the id from `getVirtualCourseId` instead. */
  courseId: number;
  lessonId: number;
  contentPath?: string | null;
}

export interface FileOrder extends SignedUrlWish {
  fileId: string;
  /** Path of the complete file. A ".zip" is unpacked into the folder of the same name without the extension. */
  path: string;
  alternateUrls?: string[];
}
