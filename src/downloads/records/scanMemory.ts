/** Used to detect when the device must be scanned or the download records updated again. Not persisted. */
export interface CourseScannedData {
  userSelectedDir: string | null | undefined;
  /**
   * By course id, the `lastFetchTime` that the course had when its download records were last updated. If the course
   * has another `lastFetchTime` now, its records must be updated again.
   */
  courseVersionMap: Record<number, number | undefined>;
}

export const courseScannedData: CourseScannedData = { userSelectedDir: undefined, courseVersionMap: {} };
