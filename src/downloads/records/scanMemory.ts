/** Describes the last scan of the storage. This data isn't persisted. */
export interface CourseScannedData {
  userSelectedDir: string | null | undefined;
  /** For each course id, the fetch time of the course data with which the download records were last compared. */
  courseVersionMap: Record<number, number | undefined>;
}

export const courseScannedData: CourseScannedData = { userSelectedDir: undefined, courseVersionMap: {} };
