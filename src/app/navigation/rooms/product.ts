/*
 * Maps the routes for a product's details, sections, lessons, attachments, certificates, questions
 * and reviews to functions that return their pages. `satisfies Pages` makes the compiler check the
 * entries without widening the type of the map.
 */
import { navigatorScreens as routes } from "@/core/constants";
import addReview from "@/product/add-review/page";
import attachmentDownloads from "@/product/attachment-download/page";
import attachments from "@/product/attachments/page";
import certificates from "@/product/certificates/page";
import courseReviews from "@/product/course-reviews/page";
import faq from "@/product/faq/page";
import courseLessons from "@/product/lessons/page";
import productDetails from "@/product/page/page";
import schoolReviews from "@/product/school-reviews/page";
import courseSections from "@/product/sections/page";
import type { Pages } from "../pageProps";

export const product = {
  [routes.COURSE_DETAILS]: () => productDetails,
  [routes.COURSE_DETAILS_SECTIONS]: () => courseSections,
  [routes.COURSE_DETAILS_LESSONS]: () => courseLessons,
  [routes.CERTIFICATES]: () => certificates,
  [routes.ATTACHMENTS]: () => attachments,
  // The attachments and their downloads are separate routes with separate pages, as are the
  // reviews of a course and of a school below.
  [routes.ATTACHMENTS_DOWNLOADS]: () => attachmentDownloads,
  [routes.COURSE_REVIEW]: () => courseReviews,
  [routes.ADD_REVIEW]: () => addReview,
  [routes.FAQ]: () => faq,
  [routes.SCHOOL_REVIEW]: () => schoolReviews,
} satisfies Pages;
