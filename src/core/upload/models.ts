import type { FileChooseType, UploadError } from "@/core/constants";

/** What one upload is for and who wants to hear of it. */
export interface UploadCall {
  uploadToken?: string | null;
  /** One more member of the request for the upload address, such as "course_id". */
  extra?: Record<string, unknown>;
  authToken?: string | null;
  chooseType: FileChooseType;
  /** The purpose code. */
  uploadType: number;
  userId?: number | string | null;
  quizType?: number | null;
  onFileChosen?: () => void;
  onSuccess?: (url: string) => void;
  onError?: (code: UploadError) => void;
  onProgress?: ProgressListener;
}

export type ProgressListener = (fraction: number, sentBytes: number, totalBytes: number, url: string) => void;
