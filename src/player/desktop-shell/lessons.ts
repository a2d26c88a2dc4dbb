import { downloadState } from "@/core/enums";
import { toDate } from "@/core/utils";
import { type DownloadRequest, getFileId, type PlatformTime } from "@/courses";
import { askHost } from "./host";

/** Details of the learner's access, which are stored with a downloaded lesson. */
export interface DownloadContext {
  schoolId: number;
  studentId: number;
  isTrialUser: boolean;
  currentBundleId: number;
  currentProductType: number;
  studentCourseExpiryDate: PlatformTime;
}

const DAY = 86_400_000;

type Section = DownloadRequest["sections"][number];
type Place = [courseId: number, sectionId: number, lessonId: number];

const filesOf = (courseId: number, { sectionId, lessons }: Section) =>
  lessons.flatMap(({ lessonId, lessonVersion, slides }) =>
    slides.map((file) => ({ file, lessonVersion, place: [courseId, sectionId, lessonId] as Place })),
  );

/**
 * Lets the desktop app download the files of the requested lessons one after the other. If a file can't be
 * downloaded, the next one is still requested.
 */
export async function downloadLessonInDesktopApp(
  { courseId, sections }: DownloadRequest,
  context: DownloadContext,
): Promise<void> {
  const lastDay = Math.floor(toDate(context.studentCourseExpiryDate).getTime() / DAY);
  for (const { file, lessonVersion, place } of sections.flatMap((section) => filesOf(courseId, section)))
    await askHost(
      "downloadFile",
      context.schoolId,
      context.studentId,
      context.currentBundleId,
      ...place,
      context.currentProductType,
      file.onlineUrl,
      file.downloadPath,
      file.contentPath,
      file.contentId,
      file.fileType,
      file.fileName,
      getFileId(...place, file.fileName),
      lessonVersion,
      context.isTrialUser,
      lastDay,
    );
}

/** A file of a lesson, in the format of the desktop app. */
export interface HostFile {
  uniq_file_id: string;
  download_path: string;
  download_status: number;
  file_name: string;
  file_type: number;
}

interface LessonInView {
  currentCourseId: number;
  currentCourseSectionId: number;
  currentLessonId: number;
  currentLessonDetails: { lessonVersion: number } | null;
}

const toSlide = (file: HostFile) => ({
  downloadPath: file.download_path,
  downloadState: file.download_status,
  fileName: file.file_name,
  fileType: file.file_type,
  uniqFileId: file.uniq_file_id,
});

/** Converts the files that the desktop app has stored for the current lesson to download records. */
export function buildDownloadedDataForPlayer(files: HostFile[], lesson: LessonInView) {
  const stored = {
    version: lesson.currentLessonDetails?.lessonVersion,
    downloadState: downloadState.SUCCESS,
    downloadPercentage: 100,
    slides: Object.fromEntries(files.map((file) => [file.uniq_file_id, toSlide(file)])),
  };
  const section = { lessons: { [lesson.currentLessonId]: stored } };
  return {
    courses: { [lesson.currentCourseId]: { sections: { [lesson.currentCourseSectionId]: section } } },
  };
}
