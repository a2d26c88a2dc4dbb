import { maxLimits, uploadTypes } from "@/core/constants";
import { quizTypes } from "@/core/quiz";
import { getFileNameFromUrl, getMimeType } from "@/core/utils";
import type { PickedFile } from "@/platform/pickers";

const PDF = "application/pdf";
const DOCUMENT_TYPES = ["audio/*", "text/csv", "image/*", "text/plain", PDF, "video/*", "application/zip"];

/** What the document picker offers. */
export const getAcceptedTypes = (uploadType: number): string[] =>
  uploadType === uploadTypes.UPLOAD_PROFILE_IMAGE ? ["image/*"] : DOCUMENT_TYPES;

/** The answer sheet of an offline quiz must be a PDF; a photo has no type and is refused too. */
export const isTypeSupported = ({ type }: PickedFile, quizType?: number | null): boolean =>
  quizType !== quizTypes.OFFLINE_QUIZ || type === PDF;

/** A file whose size its picker doesn't tell passes. */
export const isTooLarge = ({ size = 0 }: PickedFile): boolean =>
  size / 1024 / 1024 > maxLimits.MAX_ATTACHMENT_FILE_SIZE_IN_MB;

/** A name that no other upload has; of several extensions the last one stays. */
export function getUploadName({ name, uri }: PickedFile, now: number): string {
  const parts = (name || getFileNameFromUrl(uri) || "").split(".");
  return `${parts[0]}_tavo${now}.${parts[parts.length - 1]}`;
}

/** Files of other apps, and those of a browser, have addresses without an extension. */
export const getContentType = ({ uri, name = "" }: PickedFile): string =>
  getMimeType(uri) ?? getMimeType(name) ?? "application/octet-stream";
