import type { DownloadData, DownloadQueueObject } from "../models";
import { type CourseRecords, getQueuedFile, isWanted, type MaybeId, say } from "./lookups";
import { isPending } from "./rollUp";

export function removeCurrentDownloadFromQueue(queue: DownloadQueueObject[]): void {
  queue.shift();
}

/** Drops what can't be downloaded from the head of the queue. */
export function clearInvalidDownloadRequestsFromQueue(
  queue: DownloadQueueObject[],
  courses: CourseRecords,
): void {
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
