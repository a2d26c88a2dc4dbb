import { downloadState } from "@/core/enums";
import { type DownloadRequest, getFileId } from "@/courses";
import type {
  DownloadCourseData,
  DownloadLessonData,
  DownloadQueueObject,
  DownloadSectionData,
  DownloadSlideData,
} from "../models";
import { type CourseRecords, say } from "./lookups";
import { makeCourse, makeFile, makeLesson, makeQueueEntry, makeSection } from "./makeRecords";
import { modifyLessonDownloadStatus } from "./rollUp";

type RequestedLesson = DownloadRequest["sections"][number]["lessons"][number];

/**
 * Adds a file to the records, unless it is already stored or queued. If its course, section or lesson
 * has no record yet, a copy of `newCourse`, `newSection` or `newLesson` is added.
 */
export function addSlideToDownloads(
  courses: CourseRecords,
  virtualId: number,
  sectionId: number,
  lessonId: number,
  newCourse: DownloadCourseData,
  newSection: DownloadSectionData,
  newLesson: DownloadLessonData,
  file: DownloadSlideData,
): boolean {
  courses[virtualId] ??= { sections: { ...newCourse.sections } };
  const { sections } = courses[virtualId];
  sections[sectionId] ??= { lessons: { ...newSection.lessons } };
  const { lessons } = sections[sectionId];
  lessons[lessonId] ??= { ...newLesson, slides: { ...newLesson.slides } };
  const lesson = lessons[lessonId];

  const fileId = getFileId(virtualId, sectionId, lessonId, file.fileName);
  const known = lesson.slides[fileId];
  if (known && known.downloadState !== downloadState.FAILED) return false;
  lesson.slides[fileId] = file;
  lesson.downloadState = downloadState.QUEUED;
  lesson.version = newLesson.version;
  return true;
}

export function addToDownloadQueue(
  queue: DownloadQueueObject[],
  virtualId: number,
  sectionId: number,
  lessonId: number,
  fileName: string,
): void {
  queue.push(makeQueueEntry(virtualId, sectionId, lessonId, fileName));
}

/**
 * Removes the records of failed files that the lesson no longer contains. With these records, the lesson's download
 * would never count as complete.
 */
function forgetFilesOfThePast(
  courses: CourseRecords,
  virtualId: number,
  sectionId: number,
  { lessonId, slides }: RequestedLesson,
): void {
  const lesson = courses[virtualId]?.sections[sectionId]?.lessons[lessonId];
  if (!lesson) return;
  const current = new Set(slides.map(({ fileName }) => getFileId(virtualId, sectionId, lessonId, fileName)));
  for (const [fileId, file] of Object.entries(lesson.slides)) {
    if (current.has(fileId) || file.downloadState !== downloadState.FAILED) continue;
    say(`Deleting slide from downloads with file ID ${fileId} since it is not present in latest data`);
    delete lesson.slides[fileId];
    modifyLessonDownloadStatus(courses, virtualId, sectionId, lessonId);
  }
}

/** Adds all files of a download request to the records, and appends them to the queue in the order of the request. */
export function addNewDownloads(
  queue: DownloadQueueObject[],
  courses: CourseRecords,
  virtualId: number,
  sections: DownloadRequest["sections"],
  isTrial: boolean,
  isFreeCourse: boolean,
  userId: number,
): void {
  for (const { sectionId, lessons } of sections)
    for (const lesson of lessons) {
      const { lessonId, lessonVersion } = lesson;
      const newLesson = makeLesson(lessonVersion, downloadState.QUEUED);
      for (const { totalBytes: _, ...entry } of lesson.slides) {
        const file = makeFile({
          ...entry,
          downloadState: downloadState.QUEUED,
          isTrial,
          isFreeCourse,
          userId,
        });
        const place = [virtualId, sectionId, lessonId] as const;
        if (addSlideToDownloads(courses, ...place, makeCourse(), makeSection(), newLesson, file))
          addToDownloadQueue(queue, ...place, entry.fileName);
      }
      forgetFilesOfThePast(courses, virtualId, sectionId, lesson);
    }
}
