import { fileType } from "../constants";
import type { Slide } from "../models/syllabus";
import { schemeOf } from "./signedUrls";

const { ENCRYPTED_HTML, UNENCRYPTED_HTML, ENCRYPTED_SCORM, UNENCRYPTED_SCORM } = fileType;

/** Recordings of meetings stay where they are. */
const RECORDING = "zoom_recording.mp4";
const WRITTEN_LESSON = "htmllesson.html";

const downloadable: readonly number[] = [
  fileType.ENCRYPTED_VIDEO,
  fileType.ENCRYPTED_PDF,
  fileType.ENCRYPTED_AUDIO,
  fileType.ENCRYPTED_IMAGE,
  fileType.UNENCRYPTED_IMAGE,
  ENCRYPTED_SCORM,
  fileType.ENCRYPTED_TINCAN,
];

/** Pages are packages, unless they were written in the school's editor: those are never encrypted. */
export function effectiveFileKind(kind: number, fileName: string): number {
  const isWritten = fileName.trim().toLowerCase().includes(WRITTEN_LESSON);
  if (kind === ENCRYPTED_HTML) return isWritten ? UNENCRYPTED_HTML : ENCRYPTED_SCORM;
  return kind === UNENCRYPTED_HTML && !isWritten ? UNENCRYPTED_SCORM : kind;
}

/** Whether a slide's file can be kept on the phone. */
export const isSlideDownloadable = (kind: number, fileName?: string | null): boolean =>
  Boolean(fileName) &&
  !fileName?.includes(RECORDING) &&
  downloadable.includes(effectiveFileKind(kind, fileName as string));

/**
 * Whether a slide belongs to what is fetched of a lesson. Plain pictures do only where the school's content is laid out
 * the older way; elsewhere they are always streamed, and a lesson is complete without them.
 */
export const isSlideFetched = ({ fileType: kind, fileName }: Slide, signedUrl?: string | null): boolean =>
  isSlideDownloadable(kind, fileName) &&
  (kind !== fileType.UNENCRYPTED_IMAGE || schemeOf(signedUrl ?? "", [4, 5, 6]) === 3);
