/*
 * Takes entries out of the download queue, either from its head or by course, section and lesson.
 * The first two functions shorten the given array, while the last one puts a new array into
 * `data`, so a reference to the old queue is out of date afterwards.
 */
import type { DownloadData, DownloadQueueObject } from "../models";
import { type CourseRecords, getQueuedFile, isWanted, type MaybeId, say } from "./lookups";
import { isPending } from "./rollUp";

export function removeCurrentDownloadFromQueue(queue: DownloadQueueObject[]): void {
  queue.shift();
}

/** Removes entries from the start of the queue until the first entry can be downloaded. */
export function clearInvalidDownloadRequestsFromQueue(
  queue: DownloadQueueObject[],
  courses: CourseRecords,
): void {
  // With a stored file, an entry without a record and a pending file in the queue, the first two
  // are dropped and the third becomes the head.
  while (queue.length) {
    const file = getQueuedFile(courses, queue[0]);
    if (file && isPending(file)) return;
    if (file) say(`Dropping ${queue[0].fileName} from the queue in state ${file.downloadState}`);
    removeCurrentDownloadFromQueue(queue);
  }
}

export function removeAllMatchesFromQueue(
  data: DownloadData,
  virtualId: number,
  sectionId?: MaybeId,
  lessonId?: MaybeId,
): void {
  data.downloadQueue = data.downloadQueue.filter(
    (entry) =>
      entry.courseId !== virtualId ||
      !isWanted(entry.sectionId, sectionId) ||
      !isWanted(entry.lessonId, lessonId),
  );
}
