import { maxLimits, uploadTypes } from "@/core/constants";
import { quizTypes } from "@/core/quiz";
import { getFileNameFromUrl, getMimeType } from "@/core/utils";
import type { PickedFile } from "@/platform/pickers";

const PDF = "application/pdf";
const DOCUMENT_TYPES = ["audio/*", "text/csv", "image/*", "text/plain", PDF, "video/*", "application/zip"];

/** MIME types that the document picker accepts. */
export const getAcceptedTypes = (uploadType: number): string[] =>
  uploadType === uploadTypes.UPLOAD_PROFILE_IMAGE ? ["image/*"] : DOCUMENT_TYPES;

/** The answer sheet of an offline quiz must be a PDF. Picked photos have no `type`, so they are rejected, too. */
export const isTypeSupported = ({ type }: PickedFile, quizType?: number | null): boolean =>
  quizType !== quizTypes.OFFLINE_QUIZ || type === PDF;

/** Whether a file is too large for an upload. Files of unknown size are accepted. */
export const isTooLarge = ({ size = 0 }: PickedFile): boolean =>
  size / 1024 / 1024 > maxLimits.MAX_ATTACHMENT_FILE_SIZE_IN_MB;

/** Returns a unique name for the upload. If the name has several extensions, only the last one is kept. */
export function getUploadName({ name, uri }: PickedFile, now: number): string {
  const parts = (name || getFileNameFromUrl(uri) || "").split(".");
  return `${parts[0]}_tavo${now}.${parts[parts.length - 1]}`;
}

/**
 * Returns the MIME type by the extension of the URI or of the file name. URIs of files from other apps and of files
 * in a browser have no extension.
 */
export const getContentType = ({ uri, name = "" }: PickedFile): string =>
  getMimeType(uri) ?? getMimeType(name) ?? "application/octet-stream";
