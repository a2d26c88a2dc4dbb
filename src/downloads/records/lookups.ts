import { type DownloadState, downloadState } from "@/core/enums";
import { getFileId } from "@/courses";
import type { DownloadCourseData, DownloadData, DownloadQueueObject, DownloadSlideData } from "../models";

export type CourseRecords = DownloadData["courses"];
/** An id that can be missing. For sections and lessons, a missing id or 0 stands for all of them. */
export type MaybeId = number | null | undefined;

export const say = (message: string): void => console.log(`download: ${message}`);

export const isWanted = (id: number, wanted: MaybeId): boolean => !wanted || wanted < 0 || id === wanted;

export const getQueuedFileId = ({ courseId, sectionId, lessonId, fileName }: DownloadQueueObject): string =>
  getFileId(courseId, sectionId, lessonId, fileName);

/** Returns the records of a course's purchased files or of its trial files, depending on `virtualId`. */
export const getCourse = (courses: CourseRecords, virtualId: MaybeId): DownloadCourseData | undefined =>
  virtualId && virtualId > 0 ? courses[virtualId] : undefined;

export function getSlideObjectFromDownloads(
  courses: CourseRecords,
  virtualId: number,
  sectionId: number,
  lessonId: number,
  fileName: string,
): DownloadSlideData | undefined {
  const lesson = courses[virtualId]?.sections[sectionId]?.lessons[lessonId];
  const file = lesson?.slides[getFileId(virtualId, sectionId, lessonId, fileName)];
  if (lesson && !file)
    say(`failed to get slide object for course: ${virtualId} lesson: ${lessonId} file: ${fileName}`);
  return file;
}

export const getQueuedFile = (
  courses: CourseRecords,
  { courseId, sectionId, lessonId, fileName }: DownloadQueueObject,
): DownloadSlideData | undefined =>
  getSlideObjectFromDownloads(courses, courseId, sectionId, lessonId, fileName);

export const getSlideDownloadState = (
  ...place: Parameters<typeof getSlideObjectFromDownloads>
): DownloadState => getSlideObjectFromDownloads(...place)?.downloadState ?? downloadState.INVALID;

/** The files of a course, or of one of its sections or lessons. */
export const filesBelow = (course: DownloadCourseData, sectionId?: MaybeId, lessonId?: MaybeId) =>
  Object.entries(course.sections)
    .filter(([id]) => isWanted(Number(id), sectionId))
    .flatMap(([, { lessons }]) => Object.entries(lessons))
    .filter(([id]) => isWanted(Number(id), lessonId))
    .flatMap(([, { slides }]) => Object.values(slides));

/** Returns the ids of the lessons that have download records in a course, or in one of its sections. */
export const lessonsBelow = (course: DownloadCourseData | undefined, sectionId?: MaybeId): number[] =>
  Object.entries(course?.sections ?? {})
    .filter(([id]) => isWanted(Number(id), sectionId))
    .flatMap(([, { lessons }]) => Object.keys(lessons).map(Number));

export function getDownloadedFileList(
  courses: CourseRecords,
  virtualId: MaybeId,
  sectionId?: MaybeId,
  lessonId?: MaybeId,
): string[] {
  const course = getCourse(courses, virtualId);
  if (!course) {
    say("getDownloadedFileList, invalid courseId");
    return [];
  }
  return filesBelow(course, sectionId, lessonId)
    .filter((file) => file.downloadState === downloadState.SUCCESS)
    .map(({ downloadPath }) => downloadPath);
}
