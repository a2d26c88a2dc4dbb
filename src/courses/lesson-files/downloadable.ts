import { fileType } from "../constants";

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
