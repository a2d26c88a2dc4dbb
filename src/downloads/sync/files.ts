import { downloadState } from "@/core/enums";
import { fileType, getFileId, type Slide, type SlideFileSet } from "@/courses";
import type { DownloadData, DownloadSlideData } from "../models";
import { getSlideObjectFromDownloads } from "../records/lookups";
import { makeFile } from "../records/makeRecords";
import { isPending } from "../records/rollUp";
import type { ScannedFileList } from "../storage/scannedFiles";
import { findStoredPath } from "./storedPaths";

const { SUCCESS, FAILED, INPROGRESS } = downloadState;

/** A course whose download records are being updated. Purchased and trial files are updated separately. */
export interface SyncedCourse {
  /**
   * `courseId` is the course's id on the server. `virtualId` is the key of its download records: a course has
   * one key for its purchased files and another one for its trial files.
   */
  courseId: number;
  virtualId: number;
  isTrial: boolean;
  signedUrl: string | null;
  data: DownloadData;
  index: ScannedFileList;
  currentFileId?: string;
}

export interface SyncedLesson extends SyncedCourse {
  sectionId: number;
  lessonId: number;
}

type Files = Record<string, DownloadSlideData>;

const idOf = ({ virtualId, sectionId, lessonId }: SyncedLesson, fileName: string) =>
  getFileId(virtualId, sectionId, lessonId, fileName);

const recordOf = ({ data, virtualId, sectionId, lessonId }: SyncedLesson, fileName: string) =>
  getSlideObjectFromDownloads(data.courses, virtualId, sectionId, lessonId, fileName);

/**
 * Creates the updated record of a file. If the file is queued or being downloaded, its old record is kept, because the
 * download needs it.
 */
function makeSyncedFile(slide: Slide, file: SlideFileSet[number], lesson: SyncedLesson) {
  const { fileName } = file;
  const known = recordOf(lesson, fileName);
  const isCurrent = idOf(lesson, fileName) === lesson.currentFileId;
  if (isCurrent && known) return { record: { ...known, downloadState: INPROGRESS }, isKnown: true };
  const path = findStoredPath(slide, file, lesson);
  if (!path && known && isPending(known)) return { record: known, isKnown: true };
  const state = path ? SUCCESS : FAILED;
  const record = makeFile({
    onlineUrl: "",
    downloadPath: path ?? known?.downloadPath ?? "",
    downloadState: isCurrent ? INPROGRESS : state,
    fileType: slide.fileType,
    fileName,
  });
  return { record, isKnown: Boolean(path || known) };
}

/**
 * The new records are built from the course's data, which doesn't mention the thumbnails of videos. Their old
 * records are therefore kept.
 */
function keepPicture({ fileName }: Slide, lesson: SyncedLesson, files: Files): void {
  const pictureName = `${fileName.replace(/\.[^.]*$/, "")}_HQ.png`;
  const picture = recordOf(lesson, pictureName);
  if (picture) files[idOf(lesson, pictureName)] = { ...picture, fileType: fileType.THUMBNAIL };
}

/**
 * Adds the records of a slide's files to `files`. Returns whether any of these files is stored on the device or already
 * had a download record.
 */
export function addSyncedFiles(
  slide: Slide,
  sets: SlideFileSet[],
  lesson: SyncedLesson,
  files: Files,
): boolean {
  const synced = sets.map((set) => set.map((file) => makeSyncedFile(slide, file, lesson)));
  const known = synced.find((set) => set.some(({ isKnown }) => isKnown));
  for (const { record } of known ?? synced[0]) files[idOf(lesson, record.fileName)] = record;
  if (slide.fileType === fileType.ENCRYPTED_VIDEO) keepPicture(slide, lesson, files);
  return Boolean(known);
}
