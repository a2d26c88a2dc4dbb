import { fileType, getFileId, type Slide, type SlideFileSet } from "@/courses";
import { downloadState } from "@/ui-mobile/enums";
import type { DownloadData, DownloadSlideData } from "../models";
import { getSlideObjectFromDownloads } from "../records/lookups";
import { makeFile } from "../records/makeRecords";
import { isPending } from "../records/rollUp";
import type { ScannedFileList } from "../storage/scannedFiles";
import { findStoredPath } from "./storedPaths";

const { SUCCESS, FAILED, INPROGRESS } = downloadState;

/** One kind of access to a course, and what is known of its files. */
export interface SyncedCourse {
  /** The id of the course, and the one under which its files are recorded: bought and trial copies are kept apart. */
  courseId: number;
  virtualId: number;
  isTrial: boolean;
  /** Of the course's files on their host. */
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

/** What is still to be fetched keeps its whole record, without which it can't be. */
function makeSyncedFile(slide: Slide, file: SlideFileSet[number], lesson: SyncedLesson) {
  const { fileName } = file;
  const known = recordOf(lesson, fileName);
  const isCurrent = idOf(lesson, fileName) === lesson.currentFileId;
  if (isCurrent && known) return { record: { ...known, downloadState: INPROGRESS }, isKnown: true };
  const path = known?.former ? undefined : findStoredPath(slide, file, lesson);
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

/** A film's picture is nowhere in the course's data: its record stays as it is. */
function keepPicture({ fileName }: Slide, lesson: SyncedLesson, files: Files): void {
  const pictureName = `${fileName.replace(/\.[^.]*$/, "")}_HQ.png`;
  const picture = recordOf(lesson, pictureName);
  if (picture) files[idOf(lesson, pictureName)] = { ...picture, fileType: fileType.THUMBNAIL };
}

/** Takes a slide's files into the lesson's. Tells whether any of them lies on the device or was asked for. */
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
