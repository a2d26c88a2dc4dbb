import type { RequestFailure } from "@/core/app-state";
import type { CacheRestoreState, FetchStatus } from "@/core/constants";
import type { EnrollmentState } from "@/core/enums";
import type { ProductSummary } from "@/courses";

/** A product as lists and cards show it. The type `CourseDetails` in `src/courses` contains all details. */
export interface CourseDetails
  extends Omit<ProductSummary, "courseId" | "trialLessonCount" | "totalLessonCount"> {
  enrollmentState: EnrollmentState;
  /** When the learner's access expires. */
  courseEpiryTime: string | null;
  inAppProductId: string;
  isFree: boolean;
}

type Kind =
  | "course"
  | "mockTest"
  | "bundle"
  | "testSeries"
  | "telegram"
  | "ebook"
  | "podcast"
  | "webinar"
  | "digitalProduct"
  | "batch";

/** Product ids by kind. */
export type CoursesIds = Record<`${Kind}Ids`, number[]>;
export type ProductTagLists = Record<`${Kind}Tags`, string[]>;

/** A category's products, in the order that the school has set. */
export type CategoryProductLists = Record<
  | "courses"
  | "mocktests"
  | "bundles"
  | "testSeries"
  | "telegrams"
  | "ebooks"
  | "podcasts"
  | "webinars"
  | "digitalProducts"
  | "batches",
  number[]
>;

export interface Category {
  id: number;
  categoryName: string;
  /** The category's name in links. */
  categoryCustomName: string;
  seoDescription: string;
  products: CategoryProductLists | null;
}

export interface ProductsData {
  courses: Record<number, CourseDetails>;
  enrolledCourses: CoursesIds;
  unEnrolledCourses: CoursesIds;
  /** Products that the learner bought under an earlier pricing model of the school. */
  legacyCourses: Pick<CoursesIds, "bundleIds" | "courseIds" | "mockTestIds" | "testSeriesIds">;
  allProductIds: number[];
  allEnrolledIds: number[];
  courseTags: ProductTagLists;
  enrolledCourseTags: ProductTagLists;
  categoryData: {
    categoryList: Record<number, Category>;
    categoryOrder: number[];
    categoryCustomNameToIdMap?: Record<string, number>;
  };
  /** The category of the current screen. */
  currentCourseCategory: { categoryCustomName: string | null };
  segmentData: {
    segment: { id?: number; productType?: unknown } | null;
    productOrder: Record<string, number[]> | null;
  };
  /** The screens that show products. */
  shownOn: readonly string[];
  fetchStatus: FetchStatus;
  isDirtyData: boolean;
  lastFetchTime: number;
  error: RequestFailure | null;
  cacheRestoreState: CacheRestoreState;
}
