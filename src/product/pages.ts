import { navigatorScreens as routes } from "@/core/constants";
import type { LessonParams, RouteId } from "@/courses";
import type { Pages } from "@/navigation";
import addReview from "./add-review/page";
import attachmentDownloads from "./attachment-download/page";
import attachments from "./attachments/page";
import certificates from "./certificates/page";
import courseReviews from "./course-reviews/page";
import faq from "./faq/page";
import courseLessons from "./lessons/page";
import productDetails from "./page/page";
import type { ReviewedProduct } from "./reviews/navigation";
import schoolReviews from "./school-reviews/page";
import courseSections from "./sections/page";

/** Route parameters of a course that is embedded in a newsfeed post. */
interface CourseOfPost {
  courseId: RouteId;
  sectionId: RouteId;
  postId: RouteId;
}

declare global {
  interface RouteParams {
    [routes.COURSE_DETAILS]: LessonParams & {
      /** Overrides the layout that the school's template selects. */
      templateVariant?: string;
      /** The kind of products that a bundle's page lists. */
      entityFilter?: string;
    };
    [routes.COURSE_DETAILS_SECTIONS]: CourseOfPost & { postTypeDetails?: { id?: number } | null };
    [routes.COURSE_DETAILS_LESSONS]: CourseOfPost;
    [routes.CERTIFICATES]: { courseId: number; title: string };
    [routes.ATTACHMENTS]: { courseId: number; courseSeoTitle: string; bundleId?: number };
    [routes.ATTACHMENTS_DOWNLOADS]: { courseId: number; lessonId: number };
    [routes.COURSE_REVIEW]: ReviewedProduct & { flag: boolean; isBought: boolean };
    [routes.ADD_REVIEW]: Partial<ReviewedProduct> & {
      /** Is 0 if the review is about the school instead of a product. */
      id?: number;
      /** The number of stars that the learner has pressed, or the review that is edited. */
      reviewData?: unknown;
    };
    [routes.FAQ]: { courseId: number; title: string };
    [routes.SCHOOL_REVIEW]: undefined;
  }
}

export const pages = {
  [routes.COURSE_DETAILS]: () => productDetails,
  [routes.COURSE_DETAILS_SECTIONS]: () => courseSections,
  [routes.COURSE_DETAILS_LESSONS]: () => courseLessons,
  [routes.CERTIFICATES]: () => certificates,
  [routes.ATTACHMENTS]: () => attachments,
  [routes.ATTACHMENTS_DOWNLOADS]: () => attachmentDownloads,
  [routes.COURSE_REVIEW]: () => courseReviews,
  [routes.ADD_REVIEW]: () => addReview,
  [routes.FAQ]: () => faq,
  [routes.SCHOOL_REVIEW]: () => schoolReviews,
} satisfies Pages;
