import { CourseType } from "@/core/enums";
import type { Course } from "@/courses";
import { say } from "../records/lookups";
import { courseScannedData } from "../records/scanMemory";

export type LoadedCourses = Record<number, Course>;

/**
 * Whether a course has been fetched again since its download records were last updated. Always false for other
 * products, such as tests, because they have no lessons to download.
 */
export const isCourseChanged = (courseId: number, { courseDetails }: Course): boolean =>
  courseDetails !== null &&
  courseDetails.courseType === CourseType.COURSE &&
  courseDetails.lastFetchTime !== courseScannedData.courseVersionMap[courseId];

export function isAnyCourseDataChangedFromLastSync(courses: LoadedCourses | null | undefined): boolean {
  if (!courses) say("isAnyCourseDataChangedFromLastSync: Invalid allCourseDetails");
  const changed = Object.entries(courses ?? {}).find(([id, course]) => isCourseChanged(Number(id), course));
  if (changed) {
    const [id, { courseDetails }] = changed;
    say(`course ${id} has changed, fetched at ${courseDetails?.lastFetchTime}`);
    say(`compared as of ${courseScannedData.courseVersionMap[Number(id)]}`);
  }
  return Boolean(changed);
}

export const isUserSelectedDirectoryChanged = (directory: string | null | undefined): boolean =>
  (directory ?? undefined) !== (courseScannedData.userSelectedDir ?? undefined);
