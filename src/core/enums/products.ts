import { leaderBoardType } from "@/core/quiz";
import type { ValueOf } from "./table";

/** Type of a product. */
export const CourseType = Object.freeze({
  COURSE: 1,
  TEST: 2,
  BUNDLE: 3,
  TEST_SERIES: 4,
  SUBSCRIPTION_BUNDLE: 5,
  SUBSCRIPTION_TIER_BUNDLE: 6,
  FREE_RESOURCE: 10,
  TELEGRAM: 11, // membership of a group or channel, joined through a link
  EBOOK: 12,
  PODCAST: 13,
  WEBINAR: 14,
  DIGITAL_PRODUCT: 15,
  TRACK: 16,
  BATCH: 17, // a cohort with a schedule
  INVALID: 100,
} as const);
export type CourseType = ValueOf<typeof CourseType>;

/**
 * Used as the course id if a link contains no course id. The product is then found by the title or the bundle
 * in the link.
 */
export const PLACE_HOLDER_COURSE_ID = 1;

/** Whether and how the learner has access to a product. */
export const EnrollmentState = Object.freeze({
  NOT_ENROLLED: 0,
  ENROLLED: 1, // access without a purchase, such as a trial
  PURCHASED: 2,
  FREE_PURCHASE: 3, // a purchase with a price of 0
  INVALID: 100,
  UNKNOWN: 101, // not received from the server yet, or the access has expired
} as const);
export type EnrollmentState = ValueOf<typeof EnrollmentState>;

/** Bits of a course's `new_course_access_type`. */
export const CourseAccessType = Object.freeze({
  INVALID: 0,
  ONLINE: 1,
  INAPP_DOWNLOAD: 2,
  DOWNLOAD_LINK: 4,
  SDCARD: 8,
} as const);
export type CourseAccessType = ValueOf<typeof CourseAccessType>;

export const CoursePaymentMode = Object.freeze({
  FREE: 0,
  PAID: 1,
  INVALID: 100,
} as const);
export type CoursePaymentMode = ValueOf<typeof CoursePaymentMode>;

/** Price filter of product lists. */
export const CourseFilterType = Object.freeze({
  PAID: "paid",
  FREE: "free",
} as const);
export type CourseFilterType = ValueOf<typeof CourseFilterType>;

export const courseStatus = Object.freeze({
  UNPUBLISHED: 1,
  PUBLISHED: 2,
  EXPIRED: 3,
  SCHEDULED: 4,
  INVALID: 100,
} as const);
export type CourseStatus = ValueOf<typeof courseStatus>;

export const userEnrollActionType = Object.freeze({
  ENROLL: 1,
  BUY: 2,
} as const);
export type UserEnrollActionType = ValueOf<typeof userEnrollActionType>;

export const CourseValidity = Object.freeze({
  YEAR: 36500,
} as const);

/** Which results a course's leaderboard includes. */
export const LeaderBoardType = leaderBoardType;
export type LeaderBoardType = ValueOf<typeof LeaderBoardType>;
