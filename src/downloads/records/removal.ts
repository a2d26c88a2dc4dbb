import { downloadState } from "@/core/enums";
import type { DownloadData, DownloadLessonData } from "../models";
import { type CourseRecords, getCourse, isWanted, type MaybeId, say } from "./lookups";
import { isPending, stateOfFiles } from "./rollUp";

const { SUCCESS, FAILED } = downloadState;
const isId = (id: MaybeId): id is number => Boolean(id && id > 0);

/** Removes the records of a deleted course, section or lesson. */
export function removeFromDownloads(
  courses: CourseRecords,
  virtualId: MaybeId,
  sectionId?: MaybeId,
  lessonId?: MaybeId,
): void {
  const course = getCourse(courses, virtualId);
  const section = isId(sectionId) ? course?.sections[sectionId] : undefined;
  if (!course) say(`removeFromDownloads, invalid courseId ${virtualId}`);
  else if (!isId(sectionId)) delete courses[virtualId as number];
  else if (!section) say(`removeFromDownloads, no section ${sectionId}`);
  else if (!isId(lessonId)) delete course.sections[sectionId];
  else if (!section.lessons[lessonId]) say(`removeFromDownloads, no lesson ${lessonId}`);
  else delete section.lessons[lessonId];
}

/** Marks the unfinished files of a lesson as failed. Returns whether any complete file is left. */
function keepStoredFiles(lesson: DownloadLessonData): boolean {
  const files = Object.values(lesson.slides);
  for (const file of files) if (file.downloadState !== SUCCESS) file.downloadState = FAILED;
  lesson.downloadState = stateOfFiles(files);
  return files.some((file) => file.downloadState === SUCCESS);
}

/** Cancels the unfinished files of a course, section or lesson, and removes lessons without a complete file. */
export function removeNonSuccessDownloads(
  courses: CourseRecords,
  virtualId: MaybeId,
  sectionId?: MaybeId,
  lessonId?: MaybeId,
): void {
  const course = getCourse(courses, virtualId);
  if (!course) {
    say(`removeNonSuccessDownloads, invalid courseId ${virtualId}`);
    return;
  }
  for (const [section, { lessons }] of Object.entries(course.sections)) {
    if (!isWanted(Number(section), sectionId)) continue;
    for (const [lesson, record] of Object.entries(lessons))
      if (isWanted(Number(lesson), lessonId) && !keepStoredFiles(record)) delete lessons[Number(lesson)];
    if (!Object.keys(lessons).length) delete course.sections[Number(section)];
  }
}

/** Marks downloads as failed that were still pending when the app was last closed. */
export function cleanupHangedDownloads({ courses }: DownloadData): void {
  const sections = Object.values(courses).flatMap((course) => Object.values(course.sections));
  for (const lesson of sections.flatMap(({ lessons }) => Object.values(lessons))) {
    if (isPending(lesson)) Object.assign(lesson, { downloadState: FAILED, downloadPercentage: 0 });
    for (const file of Object.values(lesson.slides))
      if (isPending(file)) Object.assign(file, { downloadState: FAILED, downloadPercent: 0, onlineUrl: "" });
  }
}
