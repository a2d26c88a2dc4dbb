import type { DownloadError } from "@/core/enums";
import type { downloadStatus } from "@/courses";

type Status = typeof downloadStatus;

/**
 * Hears how a file fares: STARTED with the announced bytes, INPROGRESS with the part that has come, SUCCESS with the
 * folder into which a package was unpacked, FAILED with a `downloadError` code.
 */
export type DownloadReport = (
  ...report:
    | [fileId: string, status: Status["STARTED" | "INPROGRESS"], value: number]
    | [fileId: string, status: Status["SUCCESS"], value?: string]
    | [fileId: string, status: Status["FAILED"], value: DownloadError]
) => void;

/** What has to be signed, and for whom. Course and lesson go by their own ids. */
export interface SignedUrlWish {
  url: string;
  userId: number | null | undefined;
  authToken: string | null | undefined;
  courseId: number;
  lessonId: number;
  contentPath?: string | null;
}

export interface FileOrder extends SignedUrlWish {
  fileId: string;
  /** Where the file goes; a ".zip" is unpacked into the folder of that name without the ending. */
  path: string;
  alternateUrls?: string[];
}
