import type {
  CoursePaymentMode,
  CourseStatus,
  CourseType,
  EnrollmentState,
  EsignStatus,
  LeaderBoardType,
  SequentialPath,
} from "@/core/enums";
import type { PlatformTime } from "./times";

/** How learners can get a product's files: 0 means no, any other number means yes. */
export interface CourseAccessTypes {
  online: number;
  inAppDownload: number;
  downloadLink: number;
  sdCard: number;
}

export interface SubscriptionAccessDetails {
  /** The ids of the active subscriptions and subscription tiers that the learner bought. */
  purchasedIds: number[];
  subscriptionId: number;
  isIndividualPurchased?: boolean;
  isCourseNotInSubscription?: boolean;
}

export interface ProductIdentity {
  courseId: number;
  courseType: CourseType;
  courseTitle: string;
  /** The product's name in links and routes. */
  courseSeoTitle: string;
  seoPageTitle: string;
  seoDescription: string;
  courseDescription: string;
  courseShortDescription: string;
  courseImageUrl: string;
  coursePromoUrl: string;
  courseStatus: CourseStatus;
  /** 1 for everybody, 2 for learners whom the school gave access, 100 if the school's server doesn't say. */
  courseAvailabilityMode: number;
  courseRating: number;
  courseEvents: { title: string; description: string }[];
  courseStartTime: PlatformTime | null;
  courseEndTime: PlatformTime | null;
  /** The start and end of a product that is a single test. Null for all other products. */
  testStartTime: PlatformTime | null;
  testEndTime: PlatformTime | null;
  masterSchoolId: number | null;
  /** Id of the school that created the content, or 0 if it is the learner's own school. */
  resourceSchoolId: number;
  resourceCourseId: number;
}

export interface ProductAccess {
  enrollmentState: EnrollmentState;
  studentCourseExpiryDate: PlatformTime | null;
  /**
   * Id of the bundle or subscription that gives or offers access to the product, even if the learner didn't
   * open the product from there. 0 if there is none.
   */
  accessBundleId: number;
  subscriptionAccessData?: SubscriptionAccessDetails | null;
  /** One of `bundleTypes`, or "". */
  bundleType: string;
  courseAccessType: CourseAccessTypes;
  /** Bit masks of the operating systems, browsers and devices that may play or download. */
  serverDeviceType: number;
  supportedBrowsersBinIntValue: number;
  downloadSupportedDevicesBinIntValue: number;
  favouriteId: number | null;
  userCourseId: number;
  userConsentId: number;
  userEsignStatus: EsignStatus | null;
  esignStatus: EsignStatus | null;
  isSequentialPathEnabled: boolean;
  learningPathType: SequentialPath | null;
}

export interface ProductSelling {
  isFree: boolean;
  coursePaymentMode: CoursePaymentMode;
  isSellIndividualEnabled: boolean;
  inAppProductId: string;
  nextInstalmentPaymentDate: PlatformTime | null;
  allowRenewPlan: boolean;
  /**
   * Id of the price plan for renewing the purchase. `selectedPricingPlan` and `renewPricingPlan` both contain
   * the plan, unchanged from the server's response.
   */
  selectedPricingPlanId: number | null;
  selectedPricingPlan: Record<string, unknown> | null;
  renewPricingPlan: Record<string, unknown> | null;
  consentPageId: number | null;
}

export interface ProductFeatures {
  isCertificateEnabled: boolean;
  /** Whether discussions are enabled. Undefined if a bundle's response doesn't contain this setting. */
  isDiscussionEnabled: boolean | undefined;
  isNotesEnabled: boolean | undefined;
  isReviewsEnabled: boolean;
  isGamificationLeaderboardEnabled: boolean;
  isFaqEnabled: boolean;
  isShowAuthorsEnabled: boolean;
  isLessonFeedbackEnabled: boolean;
  isLessonLikesEnabled: boolean;
  isBatchMemberEnabled: boolean;
  isLearnerAchievementsEnabled: boolean;
  leaderBoardStatus: LeaderBoardType;
  hasAttachments: boolean;
}
