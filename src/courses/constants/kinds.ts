import type { ValueOf } from "@/core/constants";
import {
  ContentType,
  CourseType,
  type Lookup,
  lessonsType as lessonKinds,
  userRole as staffRoles,
} from "@/core/enums";

export {
  AlertState as alertState,
  CodeSubmittedStatus as codeSubmittedStatus,
  CourseAccessType as courseAccessType,
  CoursePaymentMode as coursePaymentMode,
  CourseType as courseType,
  courseStatus,
  DiscussionTypes as discussionTypes,
  downloadError,
  downloadState,
  EnrollmentState as enrollmentState,
  flatListLoadType,
  MockTestStatus as mockTestStatus,
  OfflineQuizEvaluationStatus as offlineQuizEvaluationStatus,
  PlayTimeRestrictionStates as playTimeRestrictionStates,
  PricingType as pricingType,
  reattachState,
  SequentialPath as sequentialPath,
  SlideState as slideState,
  scanDownloadState,
  serverDeviceType,
  storagePermissionStatus,
  TestSubmittedStatus as testSubmittedStatus,
  userEnrollActionType,
} from "@/core/enums";

/** Kinds of lessons. `ATTACHMENT` is a second name for `ATTACHMENT_LESSON`. */
export const lessonsType = Object.freeze({ ...lessonKinds, ATTACHMENT: lessonKinds.ATTACHMENT_LESSON });

export const fileType = Object.freeze({ ...ContentType, ZIP_CONTENT: 10 } as const);
export type FileType = ValueOf<typeof fileType>;

export const userRole = Object.freeze({ ...staffRoles, CONTACT: 8 } as const);

/** Whether a subscription contains the course, or the learner navigated to it from a bundle. */
export const bundleTypes = Object.freeze({
  SUBSCRIPTION_BUNDLE: "subscription_bundle",
  PRODUCT_BUNDLE: "product_bundle",
} as const);

/** Whether a product is available to everybody, or only to learners whom the school gave access. */
export const courseAvailabilityMode = Object.freeze({
  PUBLICLY_AVAILABLE: 1,
  PRIVATELY_AVAILABLE: 2,
  INVALID: 100,
} as const);

/** Values of a plan's `pricing_type`. */
export const coursePricingType = Object.freeze({ FREE: "free", PAID: "paid" } as const);

/** Kinds of price plans by the server's names. Unknown names count as `otp`, a one-time payment. */
export const PRICING_PLAN_TYPE = Object.freeze({
  otp: 0,
  free: 1,
  instalment: 2,
  offline: 3,
  lto: 4,
} as const);
export const PAYMENT_TYPE = Object.freeze({ FULL_PAYMENT: 0, INSTALLMENT: 1 } as const);

const { COURSE, TEST_SERIES, EBOOK, PODCAST, WEBINAR, DIGITAL_PRODUCT, FREE_RESOURCE, TRACK } = CourseType;
const { BUNDLE, BATCH, SUBSCRIPTION_BUNDLE, SUBSCRIPTION_TIER_BUNDLE } = CourseType;
const isOneOf = (kinds: readonly number[]) => (kind: number | null | undefined) =>
  kinds.includes(kind as number);

/** Whether products of the given kind have sections and lessons. */
export const hasSyllabus = isOneOf([
  COURSE,
  TEST_SERIES,
  EBOOK,
  PODCAST,
  WEBINAR,
  DIGITAL_PRODUCT,
  FREE_RESOURCE,
  TRACK,
]);

/** Whether products of the given kind contain other products. */
export const isBundleKind = isOneOf([BUNDLE, BATCH, SUBSCRIPTION_BUNDLE, SUBSCRIPTION_TIER_BUNDLE]);

/**
 * Translation keys for the names of product types, in the namespace `common`. Only these four types have a translated
 * name.
 */
export const titleKeys: Lookup<number, "course" | "mockTest" | "bundle" | "series"> = {
  [COURSE]: "course",
  [CourseType.TEST]: "mockTest",
  [BUNDLE]: "bundle",
  [TEST_SERIES]: "series",
};
