/** Pages bring numbers, links texts, and a place that is not known nothing. */
export type RouteId = number | string | null;

/** How a route names a product: by its id, or by the names in its address. */
export interface ProductParams {
  courseId?: RouteId;
  /** Around the course, or alone. */
  bundleId?: RouteId;
  /** A batch is a bundle, too. */
  batchId?: RouteId;
  productSeo?: string | null;
  /** The course's name when `productSeo` is that of the bundle around it. */
  subProductSeo?: string | null;
  /** By which the web classroom's pages about a product are found. */
  courseSeo?: string | null;
  courseType?: number | string;
  /** Where the way back leads. */
  backName?: string | null;
}

/** A product, and the place at which its player opens. */
export interface LessonParams extends ProductParams {
  sectionId?: RouteId;
  lessonId?: RouteId;
  autoScrollLessonTs?: number | string;
  initialSlideIdx?: number | string;
  initialSlideSeekPos?: number | string;
  testSeriesAnalyticsSectionId?: RouteId;
}
