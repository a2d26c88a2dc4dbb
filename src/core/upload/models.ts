import type { FileChooseType, UploadError } from "@/core/constants";

export interface UploadCall {
  uploadToken?: string | null;
  /** Additional fields of the request for the upload URL, such as "course_id". */
  extra?: Record<string, unknown>;
  authToken?: string | null;
  chooseType: FileChooseType;
  /** The purpose of the upload, an `uploadTypes` value. */
  uploadType: number;
  userId?: number | string | null;
  quizType?: number | null;
  onFileChosen?: () => void;
  onSuccess?: (url: string) => void;
  onError?: (code: UploadError) => void;
  onProgress?: ProgressListener;
}

export type ProgressListener = (fraction: number, sentBytes: number, totalBytes: number, url: string) => void;
