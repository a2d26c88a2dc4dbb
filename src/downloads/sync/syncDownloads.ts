import { downloadState } from "@/core/enums";
import { describeError } from "@/core/log";
import {
  type Course,
  getAllFileSetsOfSlide,
  getVirtualCourseId,
  isSlideFetched,
  type Lesson,
} from "@/courses";
import type { DownloadData, DownloadSectionData, DownloadSlideData } from "../models";
import { say } from "../records/lookups";
import { makeCourse, makeLesson, makeSection } from "../records/makeRecords";
import { modifyLessonDownloadStatus } from "../records/rollUp";
import { courseScannedData } from "../records/scanMemory";
import type { ScannedFileList } from "../storage/scannedFiles";
import { versionOf } from "../storage/storedNames";
import { isCourseChanged, type LoadedCourses } from "./changes";
import { addSyncedFiles, type SyncedCourse } from "./files";

type Details = NonNullable<Course["courseDetails"]>;

/**
 * Returns the version of a lesson's downloaded files. This version is older than `lessonVersion` if the school has
 * changed the lesson since.
 */
function versionOfFiles(files: DownloadSlideData[], lessonVersion: number): number {
  const stored = files.filter((file) => file.downloadState === downloadState.SUCCESS);
  const versions = stored.map(({ downloadPath }) => versionOf(downloadPath));
  return versions.find((version) => version && version !== lessonVersion) ?? lessonVersion;
}

/** Creates the record of a lesson that has files on the device or in the queue. */
function makeSyncedLesson({ id, lessonVersion, slides }: Lesson, sectionId: number, course: SyncedCourse) {
  if (!slides?.slideIds?.length) return void say(`empty lesson ${id}`);
  const record = makeLesson(lessonVersion, downloadState.QUEUED);
  const place = { ...course, sectionId, lessonId: id };
  let isKnown = false;
  for (const slideId of slides.slideIds) {
    const slide = slides.slideDetails[slideId];
    if (!slide) say(`slide ${slideId} of lesson ${id} is missing`);
    if (!slide || !isSlideFetched(slide, course.signedUrl)) continue;
    const sets = getAllFileSetsOfSlide(slide.fileType, slide.fileName, slide.fileId);
    if (addSyncedFiles(slide, sets, place, record.slides)) isKnown = true;
  }
  record.version = versionOfFiles(Object.values(record.slides), lessonVersion);
  return isKnown ? record : undefined;
}

function makeSyncedSection(sectionId: number, { sections, lessons }: Details, course: SyncedCourse) {
  const section = sections?.sectionDetails[sectionId];
  if (!section?.lessonIds?.length) return void say(`${section ? "empty" : "missing"} section ${sectionId}`);
  const record: DownloadSectionData = makeSection();
  for (const lessonId of section.lessonIds) {
    const lesson = lessons?.lessonDetails[lessonId];
    const synced = lesson && makeSyncedLesson(lesson, sectionId, course);
    if (synced) record.lessons[lessonId] = synced;
    if (!lesson) say(`lesson ${lessonId} of section ${sectionId} is missing`);
  }
  return record;
}

/**
 * Whether a course has files on the device or lessons with download records. If not, the lessons of the course are
 * skipped, because it takes long to process them.
 */
function hasFiles({ data, virtualId, courseId, isTrial, index }: SyncedCourse): boolean {
  const sections = Object.values(data.courses[virtualId]?.sections ?? {});
  if (sections.some(({ lessons }) => Object.keys(lessons).length)) return true;
  const ownKeys = `${isTrial ? "TRIAL" : "PAID"}_${courseId}_`;
  return Object.keys(index.fileListByFileId).some((key) => key.startsWith(ownKeys));
}

/**
 * Rebuilds the download records of a course from the course data and the files on the device. Files from a
 * trial and files from a purchase have separate records. `isTrial` tells which of them to rebuild.
 */
export function syncDownloadDataWithScannedFilesAndCourse(
  courseId: number,
  index: ScannedFileList,
  data: DownloadData,
  course: Course,
  currentFileId: string | undefined,
  isTrial: boolean,
  isVersionKept: boolean,
): void {
  const { courseDetails: details } = course;
  if (!details || !isCourseChanged(courseId, course)) return;
  const virtualId = getVirtualCourseId(courseId, isTrial);
  const signedUrl = details.paidDownloadSignedUrl || details.trialDownloadSignedUrl;
  const place = { courseId, virtualId, isTrial, signedUrl, data, index, currentFileId };
  const record = makeCourse();
  try {
    // If no storage volume could be read, the downloaded files may still be there, so their records are kept.
    if (!index.isStorageRead) return;
    const isKept = hasFiles(place);
    for (const sectionId of details.sections?.sectionIds ?? []) {
      const section = isKept ? makeSyncedSection(sectionId, details, place) : makeSection();
      if (section) record.sections[sectionId] = section;
    }
    data.courses[virtualId] = record;
    for (const [sectionId, { lessons }] of Object.entries(record.sections))
      for (const lessonId of Object.keys(lessons))
        modifyLessonDownloadStatus(data.courses, virtualId, Number(sectionId), Number(lessonId));
  } catch (error) {
    say(`course ${courseId} can't be compared with the storage, ${describeError(error)}`);
  } finally {
    // The fetch time is stored even after an error, so that the reactor doesn't compare the course again immediately,
    // in an endless loop.
    if (isVersionKept) courseScannedData.courseVersionMap[courseId] = details.lastFetchTime;
  }
}

export function syncDownloadDataWithScannedFilesAndCourses(
  courses: LoadedCourses | null | undefined,
  data: DownloadData,
  index: ScannedFileList,
  currentFileId: string | undefined,
): void {
  if (!courses) say("syncDownloadDataWithScannedFilesAndCourses: Invalid allCourseDetails");
  for (const [id, course] of Object.entries(courses ?? {}))
    for (const isTrial of [true, false])
      syncDownloadDataWithScannedFilesAndCourse(
        Number(id),
        index,
        data,
        course,
        currentFileId,
        isTrial,
        !isTrial,
      );
}
