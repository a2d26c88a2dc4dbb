/** Details of a live class. */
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

/** Route parameters that open the lesson of a live class. */
export interface AlertNavParams {
  courseSeo: string | null;
  courseId: number;
  /** URL name of the bundle or batch in which the lesson opens. Null if the lesson opens in its course alone. */
  bundleSeo: string | null;
  /** Id of the bundle or batch in which the lesson opens. 0 if the lesson opens in its course alone. */
  bundleId: number;
  lessonId: number;
  sectionId: number;
}
