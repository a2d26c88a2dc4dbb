/*
 * Answers questions about the download records and the queue without changing them. Callers pass
 * the course's id on the server, which is converted first, because records and queue entries use
 * separate ids for trial and purchase.
 */
import { downloadState } from "@/core/enums";
import { getVirtualCourseId } from "@/courses";
import type { DownloadData, LessonDownloadSummary } from "../models";
import { filesBelow, getCourse, isWanted, type MaybeId } from "./lookups";

const { SUCCESS, PARTIALLY_SUCCESS, OUTDATED_VERSION, INVALID } = downloadState;

/** `courseId` is the course's id on the server, and not the id from `getVirtualCourseId`. */
export function getLessonDownloadData(
  { courses }: DownloadData,
  courseId: MaybeId,
  sectionId: MaybeId,
  lessonId: MaybeId,
  currentVersion: number | null | undefined,
  isTrial: boolean,
): LessonDownloadSummary {
  const lesson =
    courseId && sectionId && lessonId
      ? courses[getVirtualCourseId(courseId, isTrial)]?.sections[sectionId]?.lessons[lessonId]
      : undefined;
  // An id that is null or 0 gives the same result as a lesson without a record.
  if (!lesson) return { downloadState: INVALID, downloadPercentage: 0, downloadedVersion: 0 };
  const { version, downloadPercentage, downloadState: state } = lesson;
  const isFinished = state === SUCCESS || state === PARTIALLY_SUCCESS;
  // Only finished lessons can be outdated: version 3 on the device and 4 on the server gives
  // OUTDATED_VERSION, but a running download keeps its state. If either version is missing or 0,
  // they aren't compared.
  const isOutdated = isFinished && version && currentVersion && version !== currentVersion;
  return {
    downloadState: isOutdated ? OUTDATED_VERSION : state,
    downloadPercentage,
    downloadedVersion: version,
  };
}

export function isAnyDownloadAttempted(
  { courses }: DownloadData,
  courseId: number,
  sectionId: MaybeId,
  isTrial: boolean,
): boolean {
  const course = courseId > 0 ? getCourse(courses, getVirtualCourseId(courseId, isTrial)) : undefined;
  return Boolean(course && filesBelow(course, sectionId).some((file) => file.downloadState !== INVALID));
}

export function isAnyDownloadInProgress(
  { downloadQueue }: DownloadData,
  courseId: number,
  sectionId: MaybeId,
  isTrial: boolean,
): boolean {
  const virtualId = getVirtualCourseId(courseId, isTrial);
  return downloadQueue.some((entry) => entry.courseId === virtualId && isWanted(entry.sectionId, sectionId));
}
