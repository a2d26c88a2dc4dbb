/*
 * Applies reports about the download in progress to the records of the queue's first file. Each
 * exported function first compares the reported file id with that entry, and on a mismatch only
 * logs. Start and progress reports then change the file's state and figures, while a result also
 * ends the entry's time in the queue. Progress and results are rolled up into the lesson at the
 * end, once the file's record is up to date.
 */
import { downloadState } from "@/core/enums";
import { downloadStatus } from "@/courses";
import type { DownloadQueueObject } from "../models";
import { addToScannedFiles, listStoredFile } from "../storage/scannedFiles";
import { type CourseRecords, getQueuedFile, getQueuedFileId, say } from "./lookups";
import { removeCurrentDownloadFromQueue } from "./queue";
import { isPending, modifyLessonDownloadStatus } from "./rollUp";

const { INPROGRESS, SUCCESS, FAILED } = downloadState;

/**
 * Returns the first entry of the queue if the report is about its file. Reports about other files are ignored, because
 * their downloads were stopped or replaced in the meantime.
 */
function findHead(queue: DownloadQueueObject[], fileId: string): DownloadQueueObject | undefined {
  const [head] = queue;
  if (!head) {
    say(`no active downloads, ignoring current download ${fileId}`);
    return undefined;
  }
  const headId = getQueuedFileId(head);
  if (headId === fileId) return head;
  say(`Downloaded fileId does not match, fileId: ${fileId} fileIdForCurDownload: ${headId}`);
  return undefined;
}

const rollUp = (courses: CourseRecords, { courseId, sectionId, lessonId }: DownloadQueueObject) =>
  modifyLessonDownloadStatus(courses, courseId, sectionId, lessonId);

export function startDownload(queue: DownloadQueueObject[], courses: CourseRecords, fileId: string): void {
  const head = findHead(queue, fileId);
  const file = head && getQueuedFile(courses, head);
  if (file) file.downloadState = INPROGRESS;
  else if (head) say(`startDownload, no record of ${fileId}`);
}

export function handleDownloadStart(
  fileId: string,
  queue: DownloadQueueObject[],
  courses: CourseRecords,
  expectedBytes: number,
  isForced: boolean,
): void {
  const head = findHead(queue, fileId);
  const file = head && getQueuedFile(courses, head);
  if (!file) return;
  // A forced start skips this check, so even a file marked SUCCESS or FAILED goes back to
  // INPROGRESS.
  if (!isForced && !isPending(file)) {
    say("Invalid queue state. State is not queued or in_progress when handling download start");
    return;
  }
  file.downloadState = INPROGRESS;
  // Without a positive size, the `totalBytes` known so far is kept.
  if (expectedBytes > 0) file.totalBytes = expectedBytes;
}

export function handleDownloadProgress(
  fileId: string,
  queue: DownloadQueueObject[],
  courses: CourseRecords,
  fraction: number,
): void {
  const head = findHead(queue, fileId);
  const file = head && getQueuedFile(courses, head);
  if (!head || !file) return;
  // A progress report that comes after the result must not set a finished file back to INPROGRESS.
  if (!isPending(file)) {
    say("Invalid queue state. State in not in_progress when handling download progress");
    return;
  }
  file.downloadState = INPROGRESS;
  file.downloadPercent = fraction;
  rollUp(courses, head);
}

/**
 * Updates the records when the download of the first file in the queue has succeeded or failed. If the file was an
 * archive, `targetPath` is the folder into which it was unpacked.
 */
export function handleDownloadResult(
  fileId: string,
  queue: DownloadQueueObject[],
  courses: CourseRecords,
  result: number,
  targetPath?: string | null,
): void {
  const head = findHead(queue, fileId);
  if (!head) return;
  const file = getQueuedFile(courses, head);
  // Without a record, the entry still leaves the queue below. Otherwise it would stay first, and
  // reports about later files would be ignored.
  if (file) {
    file.downloadState = result === downloadStatus.SUCCESS ? SUCCESS : FAILED;
    file.downloadPercent = 1;
    file.onlineUrl = "";
    const folder = targetPath?.trim();
    if (folder) file.downloadPath = folder;
    if (file.downloadState === SUCCESS) {
      // Lists the path at once, so lookups find it immediately. The call below first waits for the
      // file size, which it then records too.
      listStoredFile(file.downloadPath, Boolean(folder));
      void addToScannedFiles(file.downloadPath, Boolean(folder));
    }
  }
  removeCurrentDownloadFromQueue(queue);
  // `head` was read before the removal, so this still updates the lesson of the finished file.
  rollUp(courses, head);
}
