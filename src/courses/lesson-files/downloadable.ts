import { fileType } from "../constants";
import type { Slide } from "../models/syllabus";
import { schemeOf } from "./signedUrls";

const { ENCRYPTED_HTML, UNENCRYPTED_HTML, ENCRYPTED_SCORM, UNENCRYPTED_SCORM } = fileType;

/** Recordings of meetings can't be downloaded. */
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

/**
 * Treats an HTML slide as a SCORM package, unless it is a page that was written in the school's editor. Such
 * pages are never encrypted.
 */
export function effectiveFileKind(kind: number, fileName: string): number {
  const isWritten = fileName.trim().toLowerCase().includes(WRITTEN_LESSON);
  if (kind === ENCRYPTED_HTML) return isWritten ? UNENCRYPTED_HTML : ENCRYPTED_SCORM;
  return kind === UNENCRYPTED_HTML && !isWritten ? UNENCRYPTED_SCORM : kind;
}

export const isSlideDownloadable = (kind: number, fileName?: string | null): boolean =>
  Boolean(fileName) &&
  !fileName?.includes(RECORDING) &&
  downloadable.includes(effectiveFileKind(kind, fileName as string));

/**
 * Whether a slide is part of its lesson's download. Unencrypted images are downloaded only if the content
 * host uses its oldest folder structure, scheme 3. Otherwise, they are always streamed, and a lesson counts
 * as fully downloaded without them.
 */
export const isSlideFetched = ({ fileType: kind, fileName }: Slide, signedUrl?: string | null): boolean =>
  isSlideDownloadable(kind, fileName) &&
  (kind !== fileType.UNENCRYPTED_IMAGE || schemeOf(signedUrl ?? "", [4, 5, 6]) === 3);
