import type { CourseType, EnrollmentState } from "@/core/enums";
import type { PricedPlan } from "@/ui-mobile/plans";
import type { PriceTagRecord } from "@/ui-mobile/product-page";

interface SoldProduct {
  courseId: number;
  courseType: CourseType;
  studentCourseExpiryDate?: string | Date | null;
}

/** The data that the purchase components need from a product's page. */
export interface PurchaseData<Plan extends PricedPlan = PricedPlan> {
  schoolPricingModel?: string;
  sharedIsUserLoggedIn: boolean;
  courseData: {
    courseDetails?: SoldProduct | null;
    /**
     * The bundle or batch that is sold, or that contains the course. A batch is a group of learners with a
     * common schedule.
     */
    bundleDetails?: SoldProduct | null;
    coursePricing?: (PriceTagRecord & PricedPlan & { variablePrices: Plan[] }) | null;
    isSellIndividualEnabled?: boolean;
  };
  courseAccessData: {
    /**
     * Whether the learner already has the product: "awaited" while this is being checked, "unknown" if the check has
     * failed.
     */
    ownership: "yes" | "no" | "awaited" | "unknown";
    /** Whether the learner can enrol without buying the product. */
    showEnrollButton: boolean;
    hasAccessToPlay: boolean;
    isCourseExpired: boolean;
    isCoursePrivate: boolean;
    isCourseAvailableForTrial: boolean;
    /** Whether a visitor pressed "Buy" and has signed in since, but hasn't bought the product yet. */
    isUserActionBuyNotPurchased: boolean;
    currentCourseHasAccessToPlayOnCurrentDevice?: boolean;
  };
  paymentData: { isEnrolling: boolean; showIosRedirectModal: boolean };
  paymentDataFetchStatus: number;
  /** The learner's enrolment in a course that is sold individually. */
  enrollmentState?: EnrollmentState;
  /** Whether the next payment of a course that is paid in instalments is overdue. */
  instalmentDueExpired?: boolean;
}

export interface PurchaseCallbacks {
  checkSinginAndEnrolUserToCourse(priceId?: number, isDarkMode?: boolean): void;
  checkSigninAndGoToCheckout(
    onAlert?: (() => void) | null,
    onNotInSubscription?: (() => void) | null,
    priceId?: number,
    isOwnedTelegram?: boolean,
    isDarkMode?: boolean,
  ): void;
  onBuyNow(unused?: unknown, priceId?: number): void;
  /** Calls `resume` once if a visitor pressed "Buy" before signing in. */
  onResumePurchase(resume: () => void): void;
  addPurchaseListner(): void;
  removePurchaseListner(): void;
  onCloseIosRedirectModal(): void;
  navigateToSignIn(): void;
  /** Checks again whether the learner has the product. */
  checkOwnership(): void;
}

/**
 * Where the purchase button is: in the product's page ("page"), in the bar at the bottom of the page ("bar"), on the
 * page that sells a single course in a school with subscriptions ("single"), or below a lesson ("player").
 */
export type PurchaseMode = "page" | "bar" | "single" | "player";
