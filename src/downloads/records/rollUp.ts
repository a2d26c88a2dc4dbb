/*
 * Derives a lesson's state and progress from the records of its files. Both values are computed
 * afresh from all files on each update, so the file records must be changed before
 * `modifyLessonDownloadStatus` is called.
 */
import { type DownloadState, downloadState } from "@/core/enums";
import { fileType as kinds } from "@/courses";
import type { DownloadSlideData } from "../models";
import type { CourseRecords } from "./lookups";

const { QUEUED, INPROGRESS, SUCCESS, FAILED, PARTIALLY_SUCCESS } = downloadState;
const OTHER_WEIGHT = 10;

const weights: Partial<Record<number, number>> = {
  [kinds.UNENCRYPTED_IMAGE]: 5,
  [kinds.ENCRYPTED_IMAGE]: 5,
  [kinds.ENCRYPTED_VIDEO]: 100,
  [kinds.UNENCRYPTED_VIDEO]: 100,
  [kinds.ENCRYPTED_AUDIO]: 20,
  [kinds.UNENCRYPTED_AUDIO]: 20,
  [kinds.ENCRYPTED_PDF]: 10,
  [kinds.UNENCRYPTED_PDF]: 10,
  [kinds.ENCRYPTED_SCORM]: 50,
  [kinds.UNENCRYPTED_SCORM]: 50,
  [kinds.ENCRYPTED_TINCAN]: 50,
  [kinds.UNENCRYPTED_TINCAN]: 50,
  [kinds.ENCRYPTED_HTML]: 50,
  [kinds.UNENCRYPTED_HTML]: 50,
};

/** The weight of a file in the progress of its lesson. */
export const getSlideWeight = (kind: number): number => weights[kind] ?? OTHER_WEIGHT;

export const isPending = (file: { downloadState: DownloadState }): boolean =>
  file.downloadState === QUEUED || file.downloadState === INPROGRESS;

/** A video plays without its thumbnail, so a missing thumbnail doesn't make a lesson incomplete. */
const isNeeded = ({ fileType, downloadState: state }: DownloadSlideData) =>
  fileType !== kinds.THUMBNAIL || state !== FAILED;

/**
 * A single pending file makes the result INPROGRESS, even if others have failed. After that, a
 * stored video with a failed thumbnail gives SUCCESS, and a stored PDF with a failed video gives
 * PARTIALLY_SUCCESS. An empty list gives FAILED.
 */
export function stateOfFiles(files: DownloadSlideData[]): DownloadState {
  if (files.some(isPending)) return INPROGRESS;
  const needed = files.filter(isNeeded);
  if (!needed.some((file) => file.downloadState === SUCCESS)) return FAILED;
  return needed.some((file) => file.downloadState === FAILED) ? PARTIALLY_SUCCESS : SUCCESS;
}

function progressOf(files: DownloadSlideData[]): number {
  let total = 0;
  let done = 0;
  for (const file of files) {
    const weight = getSlideWeight(file.fileType);
    total += weight;
    // A file that is no longer pending counts in full, even if it failed. With a video (weight
    // 100) at 0.5 and a finished PDF (weight 10), the progress is 60 / 110, about 0.55.
    done += weight * (isPending(file) ? file.downloadPercent : 1);
  }
  // A lesson without files has a total of 0, and the division would give NaN.
  return total ? done / total : 0;
}

/** Updates a lesson's progress and state from its files. */
export function modifyLessonDownloadStatus(
  courses: CourseRecords,
  virtualId: number,
  sectionId: number,
  lessonId: number,
): void {
  const lesson = courses[virtualId]?.sections[sectionId]?.lessons[lessonId];
  if (!lesson) return;
  const files = Object.values(lesson.slides);
  lesson.downloadPercentage = progressOf(files);
  lesson.downloadState = stateOfFiles(files);
}
