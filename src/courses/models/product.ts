import type { RequestFailure } from "@/core/app-state";
import type { CacheRestoreState, FetchStatus } from "@/core/constants";

import type { CoursePaymentMode, CourseStatus, CourseType } from "@/core/enums";
import type { Achievement, PlayTimeRestrictions } from "./playing";
import type { ProductAccess, ProductFeatures, ProductIdentity, ProductSelling } from "./productFacts";
import type { CodeChallenges, MockTests } from "./quizzes";
import type { CurriculumLesson, Lessons, Sections } from "./syllabus";
import type { PlatformTime } from "./times";
import type { AccessWay } from "./ways";

/** A product in the list of a bundle's contents. */
export interface ProductSummary {
  courseId: number;
  courseType: CourseType;
  coursePaymentMode: CoursePaymentMode;
  courseAvailabilityMode: number;
  /** How learners can access the product, as a bit field from the server. */
  courseAccessType: number;
  courseStatus: CourseStatus;
  courseSeoTitle: string | null;
  courseTitle: string | null;
  courseTag: string;
  rating: number;
  courseShortDescription: string;
  numberOfFreeLessons: number;
  courseImageUrl: string | null;
  lessonCount: number;
  testCount: number;
  coursesCount: number;
  courseStartTime: PlatformTime | null;
  courseEndTime: PlatformTime | null;
  trialLessonCount: number;
  totalLessonCount: number;
}

/** A bundle's products of one kind: details by id, and the ids in order. */
type Group<Details extends string, Ids extends string> = {
  [Name in Details]?: Record<number, ProductSummary>;
} & { [Name in Ids]?: number[] };

export interface BundleCourses {
  courses: Group<"coursesDetails", "coursesIds">;
  testSeries: Group<"testSeriesDetails", "testSeriesIds">;
  test: Group<"testsDetails", "testsIds">;
  ebooks: Group<"ebooksDetails", "ebooksIds">;
  podcasts: Group<"podcastsDetails", "podcastsIds">;
  webinars: Group<"webinarsDetails", "webinarsIds">;
  digitalProducts: Group<"digitalProductsDetails", "digitalProductsIds">;
  telegrams: Group<"telegramsDetails", "telegramsIds">;
  tracks: Group<"tracksDetails", "tracksIds">;
  allBundleCoursesIds: number[];
}

interface ProductAddresses {
  trialContentSignedUrl: string | null;
  paidContentSignedUrl: string | null;
  trialDownloadSignedUrl: string | null;
  paidDownloadSignedUrl: string | null;
  liveContentSignedUrl: string | null;
  signedUrlAuthToken: string;
}

/** A product with its whole content. */
export interface CourseDetails
  extends ProductIdentity,
    ProductAccess,
    ProductSelling,
    ProductFeatures,
    ProductAddresses {
  /** When the product was last fetched, in milliseconds of the phone's clock. */
  lastFetchTime: number;
  /** Whether the details are stale and have to be fetched again. */
  isDirtyData: boolean;
  currentServerTime: PlatformTime;
  isCourseEncrypted: boolean;
  numberOfFreeLessons: number;
  numberOfFreeCourses: number;
  totalLessons: number;
  totalQuizzes: number;
  bundleCourses: BundleCourses;
  /** `sections` and `lessons` are null for products without a syllabus. */
  sections: Sections | null;
  lessons: Lessons | null;
  mockTests: MockTests;
  codeChallenges: CodeChallenges;
  coursePlayTimeRestrictionDetails: PlayTimeRestrictions;
  /** The bundles that contain the product, unchanged from the server's response. */
  bundles: { id: number }[];
  /** The part of the syllabus that is visible before buying, by section name. */
  curriculumData: Record<string, CurriculumLesson[]> | null;
  /** The invitation link of a Telegram group. Null for all other kinds of products. */
  joinLink: string | null;
  achievements: Achievement[];
}

/** The state of a product that was requested. */
export interface Course {
  fetchStatus: FetchStatus;
  courseAccessFetchStatus: FetchStatus;
  cacheRestoreState: CacheRestoreState;
  /** The error of the last request. Its code is 0 if there was no error. */
  error: RequestFailure;
  courseDetails: CourseDetails | null;
  /**
   * The learner's access to the product by itself and through each bundle that contains it. Missing until the server
   * has responded.
   */
  ways?: AccessWay[];
}
