import { fileType as kinds, type Slide, type SlideFileSet } from "@/courses";
import { device } from "@/platform/device";
import { say } from "../records/lookups";
import type { ScannedFileList } from "../storage/scannedFiles";

const streams = [
  ".cencm4f",
  "_cencm4f.mp4",
  "_cenc.mpd",
  "_ctr.mpd",
  "_lctr.mpd",
  "_ctr.lds",
  "_lctr.lds",
  "_cenc.m3u8",
  "_cbcs.m3u8",
  "_videostream.mp4",
  "_audiostream.mp4",
];
/** Endings of the folders into which archives were unpacked. */
const packages = ["_dcf", "_lenc"];
const pictures = [".png", ".jpg", ".jpeg", ".gif"];

const endings: Partial<Record<number, readonly string[]>> = {
  [kinds.ENCRYPTED_VIDEO]: streams,
  [kinds.ENCRYPTED_AUDIO]: streams,
  [kinds.ENCRYPTED_PDF]: [".dcfpdf", "_dcf.pdf", "_lenc.pdf"],
  [kinds.ENCRYPTED_SCORM]: packages,
  [kinds.ENCRYPTED_TINCAN]: packages,
  [kinds.ENCRYPTED_HTML]: packages,
  [kinds.UNENCRYPTED_IMAGE]: pictures,
  [kinds.ENCRYPTED_IMAGE]: pictures,
};

/** Whether a stored file has the right type for a slide of this kind. */
export function isFileTypeMatchWithDownloadFile(kind: number, path: string | null | undefined): boolean {
  const name = path?.trim().toLowerCase() ?? "";
  const isMatch = name !== "" && Boolean(endings[kind]?.some((ending) => name.endsWith(ending)));
  if (!isMatch) say(`Download error: isFileTypeMatchWithDownloadFile failed!!!!!${kind}:${path}`);
  return isMatch;
}

type WantedFile = SlideFileSet[number];

export interface StoredPlace {
  index: ScannedFileList;
  /** The course's id on the server. Download records use the id from `getVirtualCourseId` instead. */
  courseId: number;
  lessonId: number;
  isTrial: boolean;
}

const shared = ["audiostream.mp4", "videostream.mp4", "_ctrcenc.m3u8"];

/**
 * Audio and video streams that several courses share are stored under their content id, not under the lesson's file id.
 */
function sharedFileId({ contentId }: Slide, { fileName, fileId }: WantedFile): string | undefined {
  const content = String(contentId ?? "");
  if (!fileId || content.indexOf("/") < 1 || !shared.some((part) => fileName.indexOf(part) > 0))
    return undefined;
  return `${content.split("/")[device.isIos ? 1 : 0]}-${fileId.split("-")[1]}`;
}

export function findStoredPath(slide: Slide, file: WantedFile, place: StoredPlace): string | undefined {
  const { index, courseId, lessonId, isTrial } = place;
  const find = (id: string | undefined): string | undefined =>
    index.fileListByFileId[[`${isTrial ? "TRIAL" : "PAID"}_${courseId}`, lessonId, id].join("_")];
  const own = find(file.fileId);
  const sharedId = own ? undefined : sharedFileId(slide, file);
  const path = own ?? (sharedId && find(sharedId));
  if (!path) return undefined;
  const isOfOtherLesson = !own && path.indexOf("RARAD_") > 0 && !path.includes(String(lessonId));
  return !isOfOtherLesson && isFileTypeMatchWithDownloadFile(slide.fileType, path) ? path : undefined;
}
