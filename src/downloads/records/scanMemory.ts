/** What the last look at the storage was for. It lives as long as the app runs. */
export interface CourseScannedData {
  userSelectedDir: string | null | undefined;
  /** By a course's own id, the time of the course data that its records were last compared with. */
  courseVersionMap: Record<number, number | undefined>;
}

export const courseScannedData: CourseScannedData = { userSelectedDir: undefined, courseVersionMap: {} };
