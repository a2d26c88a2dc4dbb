import type {
  PricingSummary,
  SearchProps,
  SetVariablePriceSummary,
  WidgetPageCallbacks,
  WidgetPageData,
} from "@/catalog";
import type { CustomerConfig } from "@/core/config";
import type { FetchStatus } from "@/core/constants";
import type { CourseType } from "@/core/enums";
import type {
  CourseDetails,
  Lesson,
  Lessons,
  MockTests,
  ProductSummary,
  Section,
  Sections,
  SetReviewDetails,
} from "@/courses";
import type { Translate } from "@/i18n";
import type { SomeParams } from "@/navigation";
import type { Refusal } from "@/ui-mobile/calls";
import type { Purchase } from "./navigation";

type Of<Name extends keyof StoreSelectors> = StoreSelectors[Name];

/** The learner's access to the bundle if one is open, otherwise to the course. */
export interface CourseAccessData {
  ownership: Of<"selectOwnership">;
  currentCourseHasAccessToPlayOnCurrentDevice: boolean;
  hasAccessToPlay: boolean;
  isCourseExpired: boolean;
  isCoursePrivate: boolean;
  isCourseAvailableForTrial: boolean;
  isCourseFree: boolean;
  isCoursePurchased: boolean;
  isCourseEnrolled: boolean;
  /** Whether to offer enrolling instead of buying. */
  showEnrollButton: boolean;
  /** Whether the learner pressed "Buy" before signing in, and hasn't bought the product yet. */
  isUserActionBuyNotPurchased: boolean;
  showTestSeriesAnalytics: CustomerConfig["SHOW_TSERIES_ANAYTICS"];
}

export interface CourseData {
  /** How long the learner may play the course's lessons, in seconds. 0 if the course has no limit. */
  courseTotalAllocatedTime: number;
  courseSections: Sections;
  /** Null on a bundle's page, and until the course has loaded. */
  courseDetails: CourseDetails | null;
  bundleDetails: CourseDetails | null;
  coursePricing: PricingSummary | null;
  testSeriesStats: Of<"selectTestSeriesStats">;
  currentLessonId: number;
  currentCourseSectionId: number;
  /** The lesson or test for which the page was opened, for example from the search; 0 if there is none. */
  wantedLessonId: number;
  currentCourseSections: Sections;
  currentCourseLessons: Lessons | null;
  isSellIndividualEnabled: boolean;
  courseSeoTitle: string | null;
  bundleSeoTitle: string | null;
  isSelectedPlanIsInstalment: boolean | undefined;
}

export interface PaymentData {
  paymentState: Of<"selectCurrentPaymentState">;
  showIosRedirectModal: boolean;
  isEnrolling: boolean;
  isPaymentProcessing: boolean;
  purchaseData: Of<"selectPurchaseData">;
  currency: CustomerConfig["CURRENCY"];
}

export interface ErrorData {
  courseError: Of<"selectCurrentCourseError">;
  bundleError: Of<"selectCurrentBundleError">;
  seoToIdFetchError: Of<"selectSeoToIdFetchError">;
  enrollmentError: Of<"selectAutoEnrollmentData">["error"];
}

/** Data about the product that is stored separately from the product's own details. */
export interface CourseFeatureData {
  authorData: Of<"selectCurrentAuthorData">;
  authorDataFetchStatus: FetchStatus | undefined;
  currentFaqData: Of<"selectCurrentFaqData">;
  faqDataFetchStatus: FetchStatus | undefined;
  courseReviewData: SetReviewDetails | null;
  reviewDataFetchStatus: FetchStatus | undefined;
}

/** The data for a product's screens. The screens only read it. */
export interface ProductPageData extends CourseFeatureData, Partial<WidgetPageData> {
  backText: string;
  isOTPMode: boolean;
  schoolPricingModel: CustomerConfig["pricing_model"];
  isSubscriptionMode: boolean;
  courseType: CourseType | null;
  isTaxEnabled: boolean;
  entityFilter: string | undefined;
  sharedIsUserLoggedIn: boolean;
  customerConfig: CustomerConfig;
  courseAccessData: CourseAccessData;
  courseData: CourseData;
  coursesData: { courseCompletionStatsRaw: Of<"selectCourseCompletionStatsRaw"> };
  paymentData: PaymentData;
  paymentState: {
    currentPaymentState: Of<"selectCurrentPaymentState">;
    paymentFetchStatus: FetchStatus;
  };
  errorData: ErrorData;
  sharedUserId: number;
  sharedUserInfo: Of<"selectSharedUserInfo">;
  bundleFetchStatus: FetchStatus;
  courseFetchStatus: FetchStatus;
  courseAccessDataFetchStatus: FetchStatus;
  seoToIdFetchStatus: FetchStatus;
  paymentDataFetchStatus: FetchStatus;
  enrollmentFetchStatus: FetchStatus;
  searchData: Partial<SearchProps>;
  esignSuccessData: Of<"selectEsignSuccessData">;
  esignRedirectionUrl: string;
  esignErrorMessage: string | null;
  updateTelegramJoinLinkTimer: boolean;
}

/** Argument of `onHandleTakeTest`: a test in a test series. */
export interface TestSeriesRow {
  renderData: Pick<Lesson, "id" | "mockTestId" | "isTrialLesson" | "lessonTitle">;
  courseDetails: CourseDetails;
  t: Translate;
  endDate?: string | null;
  enrollQuestionAlertCallback?: () => void;
  buyQuestionAlertCallback?: () => void;
}

export type TestSeriesHandlerStatus = "SCHEDULED" | "CLOSED" | "COMING_SOON" | "TAKE_QUIZ" | "CONTINUE_QUIZ";

/** The texts and actions for a test in a series. */
export interface TestSeriesRowAnswer {
  /** The text of the row's main button. Empty if the row has no test. */
  primaryActionText: string;
  primaryAction: () => void;
  isPrimaryActionDisabled: boolean;
  secondaryAction: () => void;
  isSecondaryActionDisabled: boolean;
  testSeriesHandlerStatus?: TestSeriesHandlerStatus;
  isTestCompleted: boolean;
}

export interface SectionCounts {
  totlaTest: number;
  completeTest: number;
  freeTest: number;
  /** The ids of the section's tests. */
  array: number[];
}

export interface PaymentCallbacks {
  onSetVariablePricing(plan: SetVariablePriceSummary | null): void;
  checkSinginAndEnrolUserToCourse(priceId?: number, isDarkMode?: boolean): void;
  checkSigninAndGoToCheckout(
    onAlert?: (() => void) | null,
    onNotInSubscription?: (() => void) | null,
    priceId?: number,
    isOwnedTelegram?: boolean,
    isDarkMode?: boolean,
  ): void;
  onBuyNow(unused?: unknown, priceId?: number): void;
  onGoPremium(onNotInSubscription?: (() => void) | null): void;
  onRenewProduct(): void;
  /**
   * Continues a purchase that the learner started before signing in. A purchase is continued only once for each press
   * on "Buy".
   */
  onResumePurchase(resume: () => void): void;
  onCloseIosRedirectModal(): void;
  navigateToSignIn(): void;
  /** Asks the server again whether the learner has the current product. */
  checkOwnership(): void;
  addPurchaseListner(): void;
  removePurchaseListner(): void;
  checkPaymentSuccess(purchase: Record<string, unknown>): void;
  checkPaymentFailure(error: unknown): void;
  doSetCurrentPriceId(priceId: number): void;
  getLocalisedCurrency(): string;
}

export interface LearningCallbacks {
  /**
   * Without arguments, opens the current lesson. With a section, opens the given lesson or the section's first one.
   */
  goToPlayer(
    lessonId?: number | null,
    sectionId?: number | null,
    section?: Section | null,
    search?: string,
    isReplacing?: boolean,
  ): void;
  goToCourseReview(): void;
  goToCourseDetailsLessons(courseId: number, sectionId: number): void;
  goToEmbedLessonPlayer(
    productSeo: string,
    courseId: number,
    lessonId: number,
    sectionId: number,
    courseType?: CourseType,
  ): void;
  testCallbacks: {
    onTakeQuizClickHandle(): void;
    onHandleViewSolution(attempt?: number): void;
    onHandleSeeResult(mockTestId: number, attempt: number): void;
    onHandleGoToDashboard(): void;
  };
  testSeriesCallbacks: {
    onHandleTestSeriesStatsButton(): void;
    onHandleTakeTest(row: TestSeriesRow): TestSeriesRowAnswer;
    onLoadTestSeriesList(section: Section, course: CourseDetails): SectionCounts;
    takeQuizClickHandleTestSeries(test: {
      mockTestId: number;
      lessonId?: number;
      isTrialLesson: boolean;
      enrollQuestionAlertCallback?: () => void;
      buyQuestionAlertCallback?: () => void;
    }): void;
  };
  bundleCallbacks: {
    onHandleBundleButton(
      courseType: CourseType,
      courseId: number,
      courseSeo: string | null,
      isDarkMode?: boolean,
    ): void;
    onHandleBundleNavigation(courseType: CourseType, courseId: number, courseSeo: string | null): void;
  };
}

type Opener = (course: CourseDetails) => void;

/** Functions that open a product's features other than its lessons, such as FAQs and certificates. */
export interface CourseFeatureCallbacks {
  onHandleFaq: Opener;
  onHandleCertificate: Opener;
  onHandleDiscussion: Opener;
  onHandleNote: Opener;
  onHandleAttachment: (course: CourseDetails, bundle?: CourseDetails | null) => void;
  goToCourseReview(): void;
  onHandleAddReview(stars: number | null): void;
  onEditReview(productId: number, review: unknown): void;
  /** Resolves to the error if the server rejects the request. */
  onHandleDeleteReview(
    userName: string | null,
    reviewId: number | undefined,
    comment: string,
    rating: string | number,
    courseId: number,
  ): Promise<Refusal | undefined>;
  navigateBack(): void;
  onHandleFavourite(courseId: number, favouriteId?: number | null): void;
  getFavouriteId(courseId: number): number | undefined;
}

/** Reads a parameter of the page's route. */
export type ReadParam = <Name extends keyof SomeParams>(name: Name) => SomeParams[Name];

/** The functions for a product's screens. The object stays the same while the page is mounted. */
export interface ProductPageCallbacks extends LearningCallbacks, WidgetPageCallbacks {
  getNavigationParams: ReadParam;
  navigateBack(): void;
  /**
   * Leaves the page, unless a payment is being verified. Always returns true, so nothing else handles the back key.
   */
  goBack(): true;
  onSignOut(): void;
  navigateToSegments(): void;
  navigateToSignIn(): void;
  navigateToLessonPlayer(params: object, isReplacing?: boolean): void;
  goToCourseDetails(
    productSeo: string | null,
    productId: number,
    lessonId?: number,
    sectionId?: number,
    courseType?: CourseType,
    backName?: string,
  ): void;
  goToCheckout(purchase: Purchase): void;
  likeLesson(lessonId: number): Promise<boolean>;
  unlikeLesson(lessonId: number, likeId: number): Promise<boolean>;
  doFetchCourseDetails(courseId: number): Promise<void>;
  handleEnrollOrPurchaseToCourse(priceId?: number, isFree?: boolean): void;
  paymentCallbacks: PaymentCallbacks;
  moreViewCallbacks: CourseFeatureCallbacks;
  errorCallbacks: {
    onHandleRefresh(): void;
    onHandleCourseAccessErrRefresh(): void;
    onHandleEnrollmentErrRefresh(): void;
  };
  navigationData: unknown;
  doFetchEsignStatus: StoreActions["doFetchEsignStatus"];
  doSetShowGlobalModal: StoreActions["doSetShowGlobalModal"];
  doSetEsignConsentDetails: StoreActions["doSetEsignConsentDetails"];
  doUpdateJoinLinkTimer: StoreActions["doUpdateJoinLinkTimer"];
  /** Called when the product's video begins. */
  doUpdatePromoVideoTimeStamp: StoreActions["doUpdatePromoVideoTimeStamp"];
}

export interface TaggedLessonGroup {
  title: string;
  data: Lesson[];
}

/** A section, or a lesson of the open section. */
export interface SectionLessonRow {
  /** 0 for a section, 1 for a lesson. */
  type: 0 | 1;
  id: number;
  /** Index among all the course's sections or, for a lesson, among all the course's lessons. Starts at 0. */
  dataId: number;
  parentId: number;
  /** The section's number as text, starting at "01". Missing for lessons. */
  sectionIndex?: string;
}

export interface DescriptionWord {
  isLink: boolean;
  value: string;
}

/** Functions that format a product's data. None of them uses `this`, so they can be destructured. */
export interface ProductPageHelper {
  secondsToHours(seconds: number): string;
  secondsToHHMMSS(seconds: number): string;
  getDisplayTimeInMinSec: typeof import("@/core/utils").getDisplayTimeInMinSec;
  checkIsExpired: typeof import("@/courses").checkIsExpired;
  validityCheck: typeof import("@/courses").validityCheck;
  getOverallValidity: typeof import("@/courses").getOverallValidity;
  getProfileImage: typeof import("@/core/utils").getProfileImage;
  StripHTML: typeof import("@/core/utils").StripHTML;
  decodeServerData: typeof import("@/core/utils").decodeServerData;
  isCourseExpired: typeof import("@/catalog").isCourseExpired;
  calculateCourseCompletion: typeof import("@/catalog").calculateCourseCompletion;
  totalCompletedLessonExcludedHidden: typeof import("@/catalog").totalCompletedLessonExcludedHidden;
  findTestStatus: typeof import("@/courses").findTestStatus;
  calculateAvgPercent(tests: MockTests): string;
  getTestCompletionPercentage(sections: Sections): number;
  getTestCountData(sections: Sections): { totalTestCount: number; completedTestCount: number };
  getproductSummariesToRender(members?: CourseDetails["bundleCourses"] | null): ProductSummary[];
  getTaggedLessons(lessons?: Lesson[] | null): Lesson[] | undefined;
  getSectionalListofAllLesson(lessons?: Lesson[] | null): TaggedLessonGroup[];
  getRendererData(
    sections: Sections | null,
    lessons: Lessons | null,
    openSectionId: number | null,
  ): { data: SectionLessonRow[]; listScrollIdx: 0; stickyHeaderIndices: number[] };
  doCheckForLinksInDescription(text?: string | null): DescriptionWord[];
  getExpiryTimeDetails(date: string | Date): string;
  getLocalisedCurrency(): string;
  testStatus(product: {
    courseStatus: number;
    courseStartDate?: string | Date | null;
    courseEndDate?: string | Date | null;
  }): string;
  expiersOn(date?: string | Date | null): string | undefined;
  getDateTime(date: string | Date): { date: string; time: string };
}

/** The props of every sales page and every dashboard. */
export interface ProductViewProps {
  data: ProductPageData;
  callbacks: ProductPageCallbacks;
  helper: ProductPageHelper;
}
