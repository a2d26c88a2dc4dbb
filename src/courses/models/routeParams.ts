/** An id is a number if a screen passes it, and a string if it comes from a link. An unknown id is null. */
export type RouteId = number | string | null;

/** A route identifies a product by its id, or by the names in the URL. */
export interface ProductParams {
  courseId?: RouteId;
  /** The bundle that contains the course, or the bundle itself if no course is given. */
  bundleId?: RouteId;
  /** Used if `bundleId` is missing. A batch is a kind of bundle. */
  batchId?: RouteId;
  productSeo?: string | null;
  /** The course's name if `productSeo` names the bundle that contains it. */
  subProductSeo?: string | null;
  /** The product's name in the URL of its page on the school's website. */
  courseSeo?: string | null;
  courseType?: number | string;
  /** The label of the back button. */
  backName?: string | null;
}

/** A product, and the lesson and position at which the player starts. */
export interface LessonParams extends ProductParams {
  sectionId?: RouteId;
  lessonId?: RouteId;
  autoScrollLessonTs?: number | string;
  initialSlideIdx?: number | string;
  initialSlideSeekPos?: number | string;
  testSeriesAnalyticsSectionId?: RouteId;
}
