/*
 * Turns a snapshot of the store, the route's parameters and the search props into the one object
 * that a product's screens read. Small functions build the parts, and constructData joins them
 * without changing the store. The expiry of a trial is applied twice, to the access and to the
 * prices, and both places use isPaid so that they agree on whether a paid plan is left. School
 * settings are read during each call, so a change to them shows when the data is next built.
 */
import type { SearchProps, SetVariablePriceSummary } from "@/catalog";
import { getCustomerConfig } from "@/core/config";
import { fetchStatus } from "@/core/constants";
import {
  type CourseType,
  CurrencyCodes,
  EnrollmentState,
  PaymentState,
  PricingPlanType,
  TaxType,
  userEnrollActionType,
} from "@/core/enums";
import type { SomeParams } from "@/navigation";
import type {
  CourseAccessData,
  CourseData,
  CourseFeatureData,
  ErrorData,
  PaymentData,
  ProductPageData,
} from "./model";
import type { PageStore } from "./storeNames";

const { PURCHASED, ENROLLED, NOT_ENROLLED } = EnrollmentState;
/**
 * These states alone don't mean that a payment is being processed. paymentOf also requires a
 * request in progress.
 */
const atWork: readonly number[] = [PaymentState.PAYMENT_INITIATED, PaymentState.PAYMENT_VERIFY];

const isPaid = ({ pricingType }: SetVariablePriceSummary) => pricingType !== PricingPlanType.FREE;

/**
 * Returns the learner's access to the product. After a trial or a free plan has expired, learners who have never paid
 * can buy the product, but can't get it for free again.
 */
function accessOf(store: PageStore): CourseAccessData {
  const { isTrialOver } = store;
  // An expired trial counts as no enrolment, even if the store says PURCHASED. Otherwise the page
  // would treat the learner as an owner and not offer the product.
  const relation = isTrialOver ? NOT_ENROLLED : store.userEnrollmentState;
  // True only after an expiry and with at least one paid plan left. Missing prices give undefined,
  // which becomes false here.
  const isStillSold = isTrialOver && Boolean(store.currentCoursePricing?.variablePrices.some(isPaid));
  // Asks for the bundle first, whereas isCourseFree below asks for the course first. For a course
  // in a free bundle, this can be true while isCourseFree is false.
  const isFree = !isStillSold && (store.currentBundleDetails ? store.isBundleFree : store.isCourseFree);
  // Example after an expiry: with a free plan 1 and a paid plan 3, isStillSold is true, so
  // isCourseExpired, isCourseFree and showEnrollButton are all false and the product is for sale.
  // With plan 1 alone, a free product is reported as expired and free, which keeps it from being
  // offered for nothing again.
  return {
    ownership: store.ownership,
    currentCourseHasAccessToPlayOnCurrentDevice: store.currentCourseHasAccessToPlayOnCurrentDevice,
    hasAccessToPlay: store.hasAccessToPlay,
    isCourseExpired: isTrialOver ? isFree : store.isCourseExpired,
    isCoursePrivate: store.isCoursePrivate,
    isCourseAvailableForTrial: store.isCourseAvailableForTrial && !isTrialOver,
    // A bundle's own page has no course, so the bundle's price counts.
    isCourseFree: !isStillSold && (store.currentCourseDetails ? store.isCourseFree : store.isBundleFree),
    isCoursePurchased: relation === PURCHASED,
    isCourseEnrolled: relation === ENROLLED,
    showEnrollButton: store.showEnrollButton && (isFree || !isTrialOver),
    isUserActionBuyNotPurchased:
      store.sharedIsUserLoggedIn &&
      store.autoEnrollmentData.userEnrollActionType === userEnrollActionType.BUY &&
      relation !== PURCHASED,
    showTestSeriesAnalytics: getCustomerConfig().SHOW_TSERIES_ANAYTICS,
  };
}

/**
 * Whether the plan with which the learner renews the access is paid in instalments. Undefined if the product's prices
 * aren't in the store.
 */
function isRenewedInParts({ currentCourseDetails: course, currentCoursePricing: pricing }: PageStore) {
  // An empty list of plans gives false, so undefined is left to mean that there are no prices at
  // all.
  return pricing?.variablePrices.some(
    ({ priceId, pricingType }) =>
      priceId === course?.selectedPricingPlanId && pricingType === PricingPlanType.INSTALMENT,
  );
}

/**
 * The product's price and plans. After an expired trial or free plan, free plans are left out, and a paid plan is
 * selected instead of a free one.
 */
function pricingOf({ currentCoursePricing: pricing, isTrialOver }: PageStore) {
  // Without an expiry the store's own object is passed on unchanged, including null.
  if (!pricing || !isTrialOver) return pricing;
  const variablePrices = pricing.variablePrices.filter(isPaid);
  // The plan marked as default or else the first paid one. It is undefined if there are only free
  // plans.
  const usual = variablePrices.find(({ isDefaultPlan }) => isDefaultPlan) ?? variablePrices[0];
  const { selctedVariablePrice: chosen } = pricing;
  // A paid choice is kept. A free one gives way to the usual plan, but stays if no paid plan
  // exists, so the selection isn't lost even when the list is empty. The spread makes a new object
  // and leaves the one in the store as it was.
  return { ...pricing, variablePrices, selctedVariablePrice: isPaid(chosen) ? chosen : (usual ?? chosen) };
}

/**
 * A lesson ID that is missing or not a number becomes 0, so a wantedLessonId of 0 means that the
 * route asks for no lesson, while "52" gives 52. courseSections and currentCourseSections are the
 * same object under two names.
 */
const courseOf = (store: PageStore, params: SomeParams): CourseData => ({
  courseTotalAllocatedTime: store.currentCourseTotalAllocatedTime,
  courseSections: store.currentCourseSections,
  courseDetails: store.currentCourseDetails,
  bundleDetails: store.currentBundleDetails,
  coursePricing: pricingOf(store),
  testSeriesStats: store.testSeriesStats,
  currentLessonId: store.currentLessonId,
  currentCourseSectionId: store.currentCourseSectionId,
  wantedLessonId: Number(params.lessonId) || 0,
  currentCourseSections: store.currentCourseSections,
  currentCourseLessons: store.currentCourseLessons,
  isSellIndividualEnabled: store.isSellIndividualEnabled,
  courseSeoTitle: store.currentCourseSeoTitle,
  bundleSeoTitle: store.currentBundleSeoTitle,
  isSelectedPlanIsInstalment: isRenewedInParts(store),
});

/**
 * The payment state can stay at PAYMENT_VERIFY after the request has ended. Since
 * isPaymentProcessing also looks at the request, it turns false then.
 */
const paymentOf = (store: PageStore): PaymentData => ({
  paymentState: store.currentPaymentState,
  showIosRedirectModal: store.showIosRedirectModal,
  isEnrolling: store.isEnrolling,
  isPaymentProcessing:
    atWork.includes(store.currentPaymentState) && store.paymentFetchStatus === fetchStatus.IN_PROGRESS,
  purchaseData: store.purchaseData,
  currency: getCustomerConfig().CURRENCY,
});

/**
 * The enrolment's error is kept with the remembered action in autoEnrollmentData, which also
 * supplies enrollmentFetchStatus below.
 */
const errorsOf = (store: PageStore): ErrorData => ({
  courseError: store.currentCourseError,
  bundleError: store.currentBundleError,
  seoToIdFetchError: store.seoToIdFetchError,
  enrollmentError: store.autoEnrollmentData.error,
});

/**
 * Each status is undefined while its data is missing, so readers have to expect that besides the
 * values of fetchStatus.
 */
const featuresOf = (store: PageStore): CourseFeatureData => ({
  authorData: store.currentAuthorData,
  authorDataFetchStatus: store.currentAuthorData?.fetchStatus,
  currentFaqData: store.currentFaqData,
  faqDataFetchStatus: store.currentFaqData?.fetchStatus,
  courseReviewData: store.currentReviewData,
  reviewDataFetchStatus: store.currentReviewData?.fetchStatus,
});

/**
 * Both mode flags are false for a combined_type school, so neither may be read as the opposite of
 * the other. Tax applies only if the tax type and the currency both match; one of them isn't
 * enough.
 */
function schoolFacts() {
  const customerConfig = getCustomerConfig();
  const { pricing_model, tax, CURRENCY } = customerConfig;
  return {
    customerConfig,
    isOTPMode: pricing_model === "one_time_payment",
    schoolPricingModel: pricing_model,
    isSubscriptionMode: pricing_model === "subscription_type",
    isTaxEnabled: tax === TaxType.POST_GST_TAX && CURRENCY === CurrencyCodes.CURRENCY_INR,
  };
}

/** Collects the data for a product's screens from the store and the route. */
export const constructData = (
  store: PageStore,
  params: SomeParams = {},
  searchData: Partial<SearchProps> = {},
): ProductPageData => ({
  ...schoolFacts(),
  ...featuresOf(store),
  backText: typeof params.backName === "string" ? params.backName : "",
  courseType: (Number(params.courseType) as CourseType) || store.currentCourseType,
  entityFilter: typeof params.entityFilter === "string" ? params.entityFilter : undefined,
  sharedIsUserLoggedIn: store.sharedIsUserLoggedIn,
  courseAccessData: accessOf(store),
  courseData: courseOf(store, params),
  coursesData: { courseCompletionStatsRaw: store.courseCompletionStatsRaw },
  paymentData: paymentOf(store),
  paymentState: {
    currentPaymentState: store.currentPaymentState,
    paymentFetchStatus: store.paymentFetchStatus,
  },
  errorData: errorsOf(store),
  sharedUserId: store.sharedUserId,
  sharedUserInfo: store.sharedUserInfo,
  bundleFetchStatus: store.currentBundleFetchStatus,
  courseFetchStatus: store.currentCourseFetchStatus,
  courseAccessDataFetchStatus: store.currentCourseAccessDataFetchStatus,
  seoToIdFetchStatus: store.seoToIdFetchStatus,
  paymentDataFetchStatus: store.paymentFetchStatus,
  enrollmentFetchStatus: store.autoEnrollmentData.fetchStatus,
  searchData,
  esignSuccessData: store.esignSuccessData,
  esignRedirectionUrl: store.esignRedirectionUrl,
  esignErrorMessage: store.esignErrorMessage,
  updateTelegramJoinLinkTimer: store.updateJoinLinkTimer,
});
