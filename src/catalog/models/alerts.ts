/** What an alert says of its live class. */
export interface AlertData {
  title?: string;
  caption?: string;
  author?: string;
  author_image?: string;
}

/** A live class that starts soon or is running. */
export interface EventData {
  id: number;
  startTime: string;
  endTime: string;
  srcType: unknown;
  alertData: AlertData;
}

/** Where a pressed alert leads. */
export interface AlertNavParams {
  courseSeo: string | null;
  courseId: number;
  /** Of the bundle or batch in which the lesson opens; null and 0 for a course of its own. */
  bundleSeo: string | null;
  bundleId: number;
  lessonId: number;
  sectionId: number;
}
