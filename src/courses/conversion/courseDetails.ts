/*
 * Turns a product from the server's response into the flat CourseDetails object that the app works
 * with. setCourseDetails calls one function per group of fields and spreads the results into a
 * single object, so a key that two groups returned would take the later value. Facts that the
 * response lacks, such as the subscription or the play time counted on the phone, come in through
 * Circumstances. Most functions only rename fields and fill in defaults, while syllabusOf and
 * membersOf depend on the type of product and on each other's helpers in a fixed order.
 */
import { CoursePaymentMode, CourseType, lessonsType } from "@/core/enums";
import { hasSyllabus, isBundleKind } from "../constants";
import type { CourseDetails } from "../models/product";
import type {
  ProductAccess,
  ProductFeatures,
  ProductIdentity,
  ProductSelling,
  SubscriptionAccessDetails,
} from "../models/productFacts";
import { type PlayTimeRecord, setPlayTimeRestrictions } from "../watch-time/playTime";
import { getBundleType, getEnrollmentState, setCourseAccessTypes } from "./access";
import type { ProductAnswer } from "./answers";
import { setCodeChallengeDetails } from "./codeChallenges";
import { attachmentsOf, setLessonDetails } from "./lessons";
import {
  calculateNoOfFreeCourses,
  calculateNoOfFreeLessons,
  getBundleCourses,
  noMembers,
  setCurriculumData,
} from "./members";
import { setMockTestDetails } from "./mockTests";
import { setSectionDetails } from "./sections";
import { changeTrailSignedUrlToPaid } from "./signedAddresses";

/** Information about a product that isn't part of the response with its details. */
export interface Circumstances {
  /** Whether the product was opened inside a bundle. */
  isBundledCourse?: boolean;
  /** The subscription that gives or offers access to the product, or 0. */
  accessBundleId?: number;
  /** The rest of the product's allowed play time, as counted on this phone. */
  playTime?: Partial<PlayTimeRecord> | null;
  /**
   * Decides the bundle type together with isBundledCourse, and is also passed on unchanged as
   * subscriptionAccessData.
   */
  subscription?: SubscriptionAccessDetails | null;
}

function identityOf(product: ProductAnswer): ProductIdentity {
  // A product that is a single test takes its test times from its first quiz. For other types both
  // times are null, even if they contain tests.
  const test = product.course_type === CourseType.TEST ? product.quizzes?.[0] : undefined;
  // The page title falls back to the title even if it is an empty string. The other defaults
  // replace only null and missing values, so an empty text is kept.
  return {
    courseId: product.id,
    courseType: product.course_type,
    courseTitle: product.title,
    courseSeoTitle: product.seo_title,
    seoPageTitle: product.seo_page_title || product.title,
    seoDescription: product.seo_description ?? "",
    courseDescription: product.description ?? "",
    courseShortDescription: product.short_description ?? "",
    courseImageUrl: product.image_url ?? "",
    coursePromoUrl: product.promo_url ?? "",
    courseStatus: product.status,
    courseAvailabilityMode: product.signup_type ?? 0,
    courseRating: product.rating ?? 0,
    courseEvents: (product.course_events ?? []).map(({ title, description }) => ({ title, description })),
    courseStartTime: product.start_time ?? null,
    courseEndTime: product.end_time ?? null,
    testStartTime: test?.start_time ?? null,
    testEndTime: test?.end_time ?? null,
    masterSchoolId: product.school_id ?? null,
    resourceSchoolId: product.resource_school_id ?? 0,
    resourceCourseId: product.resource_course_id ?? 0,
  };
}

function accessOf(product: ProductAnswer, circumstances: Circumstances): ProductAccess {
  // A product that is opened without circumstances counts as not bundled and has 0 as its
  // subscription id.
  const { isBundledCourse = false, accessBundleId = 0, subscription } = circumstances;
  const isSequential = Boolean(product.sequential_learning_enabled);
  // learningPathType is null while the sequential path is off, even if the response names a type.
  // Code that reads it therefore doesn't have to check the switch again.
  return {
    enrollmentState: getEnrollmentState(product),
    studentCourseExpiryDate: product.end_date ?? null,
    accessBundleId,
    subscriptionAccessData: subscription,
    bundleType: getBundleType(isBundledCourse, subscription),
    courseAccessType: setCourseAccessTypes(product.new_course_access_type),
    serverDeviceType: product.sell_on_device ?? 0,
    supportedBrowsersBinIntValue: product.supported_browsers_bin_int_value ?? 0,
    downloadSupportedDevicesBinIntValue: product.download_supported_devices_bin_int_value ?? 0,
    favouriteId: product.bookmark?.id ?? null,
    userCourseId: product.user_course_id ?? 0,
    userConsentId: product.user_consent?.id ?? 0,
    userEsignStatus: (product.user_consent?.esign_status ?? null) as ProductAccess["userEsignStatus"],
    esignStatus: (product.esign_status ?? null) as ProductAccess["esignStatus"],
    isSequentialPathEnabled: isSequential,
    learningPathType: isSequential ? (product.learning_path_type ?? null) : null,
  };
}

/**
 * isFree and coursePaymentMode come from the same flag, so they can't contradict each other.
 */
function sellingOf(product: ProductAnswer): ProductSelling {
  // The same plan object is shared by selectedPricingPlan and renewPricingPlan, and its id becomes
  // selectedPricingPlanId. The response's own selected_pricing_plan is read only for the consent
  // page.
  const renewal = product.renew_pricing_plan ?? null;
  return {
    isFree: Boolean(product.is_free),
    coursePaymentMode: product.is_free ? CoursePaymentMode.FREE : CoursePaymentMode.PAID,
    isSellIndividualEnabled: product.sell_individual === 1,
    inAppProductId: product.in_app_purchases?.product_id ?? "",
    nextInstalmentPaymentDate: product.next_payment_date ?? null,
    allowRenewPlan: Boolean(product.allow_renew_plan),
    selectedPricingPlanId: renewal?.id ?? null,
    selectedPricingPlan: renewal,
    renewPricingPlan: renewal,
    consentPageId: product.selected_pricing_plan?.checkout_settings?.consent_page_id ?? null,
  };
}

/** A bundle may lack some settings. The result is then undefined, and each course's own setting counts. */
const flagOf = (sent: unknown): boolean | undefined => (sent == null ? undefined : Boolean(sent));

/**
 * The return type leaves out hasAttachments, because that value depends on the converted lessons
 * and comes from syllabusOf. The FAQ and the authors have no flag of their own and are shown if
 * their count is above 0.
 */
const featuresOf = (product: ProductAnswer): Omit<ProductFeatures, "hasAttachments"> => ({
  isCertificateEnabled: Boolean(product.is_certificate_enabled),
  isDiscussionEnabled: flagOf(product.is_disscussion_enabled),
  isNotesEnabled: flagOf(product.is_notes_enabled),
  isReviewsEnabled: Boolean(product.is_reviews_enabled),
  isGamificationLeaderboardEnabled: Boolean(product.gamification_leaderboard_enabled),
  isFaqEnabled: (product.no_of_faqs ?? 0) > 0,
  isShowAuthorsEnabled: (product.no_of_teachers ?? 0) > 0,
  isLessonFeedbackEnabled: Boolean(product.is_feedback_enabled),
  isLessonLikesEnabled: Boolean(product.is_lesson_likes_enabled),
  isBatchMemberEnabled: Boolean(product.is_batch_member_enabled),
  isLearnerAchievementsEnabled: Boolean(product.is_achievement_enabled),
  leaderBoardStatus: product.leader_board_status ?? 0,
});

/**
 * The response has one address each for content and downloads. The address for buyers is derived
 * from it, and the original is kept for trial access.
 */
const addressesOf = (product: ProductAnswer) => ({
  trialContentSignedUrl: product.content_signed_url ?? null,
  paidContentSignedUrl: changeTrailSignedUrlToPaid(product.content_signed_url),
  trialDownloadSignedUrl: product.download_signed_url ?? null,
  paidDownloadSignedUrl: changeTrailSignedUrlToPaid(product.download_signed_url),
  liveContentSignedUrl: product.live_signed_url ?? null,
  signedUrlAuthToken: product.url_token ?? "",
});

/**
 * Converts a product's sections, lessons and tests. If a schedule releases the lessons, `hasAttachments` ignores
 * lessons that aren't released yet.
 */
function syllabusOf(product: ProductAnswer) {
  // The tests must be converted first, because the slides of a lesson refer to them.
  const mockTests = setMockTestDetails(product.quizzes, product);
  // Null means that this type of product has no syllabus, which differs from a syllabus without
  // lessons.
  const lessons = hasSyllabus(product.course_type) ? setLessonDetails(product, mockTests) : null;
  // Needs the converted lessons for its counts, and stays null together with them.
  const sections = lessons && setSectionDetails(product, lessons);
  // The raw list still includes hidden lessons, so the totals below count them too.
  const all = product.lessons ?? [];
  // Gives undefined if the lesson wasn't converted, and an empty list if it has no attachments to
  // show.
  const shownAttachments = (id: number) => lessons?.lessonDetails[id]?.attachmentUrls;
  // With a schedule, only listed lessons count, and locked ones have an empty list. Without one, a
  // lesson that wasn't converted is read directly from the response, so a product without a
  // syllabus can still report attachments.
  const hasAttachments = product.drip_data
    ? Boolean(lessons?.lessonIds.some((id) => shownAttachments(id)?.length))
    : all.some((lesson) => (shownAttachments(lesson.id) ?? attachmentsOf(lesson)).length);
  // Tests are subtracted from the total, so five lessons of which two are tests give totalQuizzes
  // 2 and totalLessons 3. Assignments stay among the lessons.
  const totalQuizzes = all.filter(({ lesson_type }) => lesson_type === lessonsType.TEST).length;
  return {
    mockTests,
    lessons,
    sections,
    hasAttachments,
    totalQuizzes,
    totalLessons: all.length - totalQuizzes,
    codeChallenges: setCodeChallengeDetails(product.codes),
  };
}

/**
 * The type of the product decides whether its members are read at all. For other types the result
 * is 0 and noMembers, even if the response contains bundle_courses.
 */
function membersOf(product: ProductAnswer) {
  const members = product.bundle_courses ?? [];
  const isBundle = isBundleKind(product.course_type);
  // The type is passed along because the count depends on it: the same free members can give a
  // smaller number in one type of bundle than in another.
  return {
    numberOfFreeLessons: calculateNoOfFreeLessons(product),
    numberOfFreeCourses: isBundle ? calculateNoOfFreeCourses(members, product.course_type) : 0,
    bundleCourses: isBundle ? getBundleCourses(members) : noMembers,
    bundles: product.bundles ?? [],
    curriculumData: setCurriculumData(product.curriculums),
  };
}

/** Converts a product of any kind from the format that the school's server uses. */
export function setCourseDetails(product: ProductAnswer, circumstances: Circumstances = {}): CourseDetails {
  // Only the presence of a key matters here, and the key itself isn't copied into the result. The
  // flag is also needed for the play time restrictions below.
  const isCourseEncrypted = Boolean(product.enc_key);
  // currentServerTime is the server's clock, or empty if it wasn't sent, whereas lastFetchTime is
  // the device's own clock at the moment of conversion. The invite link is passed on for Telegram
  // products only.
  return {
    ...identityOf(product),
    ...accessOf(product, circumstances),
    ...sellingOf(product),
    ...featuresOf(product),
    ...addressesOf(product),
    ...syllabusOf(product),
    ...membersOf(product),
    isCourseEncrypted,
    coursePlayTimeRestrictionDetails: setPlayTimeRestrictions(
      product,
      isCourseEncrypted,
      circumstances.playTime,
    ),
    joinLink: product.course_type === CourseType.TELEGRAM ? (product.telegram_invite_link ?? null) : null,
    achievements: product.achievements ?? [],
    currentServerTime: product.current_time ?? "",
    lastFetchTime: Date.now(),
    isDirtyData: false,
  };
}
