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
    /** The bundle or batch that is sold, or that contains the course. */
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
    /** The learner enrols instead of buying. */
    showEnrollButton: boolean;
    hasAccessToPlay: boolean;
    isCourseExpired: boolean;
    isCoursePrivate: boolean;
    isCourseAvailableForTrial: boolean;
    /** A visitor pressed "Buy" and has signed in since. */
    isUserActionBuyNotPurchased: boolean;
    currentCourseHasAccessToPlayOnCurrentDevice?: boolean;
  };
  paymentData: { isEnrolling: boolean; showIosRedirectModal: boolean };
  paymentDataFetchStatus: number;
  /** Only set for a course that is sold on its own. If the learner has it, the button opens the course. */
  enrollmentState?: EnrollmentState;
  /** The next payment of a course that is paid in parts is overdue. */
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
  /** Continues the purchase that a visitor started before signing in, once for each press. */
  onResumePurchase(resume: () => void): void;
  addPurchaseListner(): void;
  removePurchaseListner(): void;
  onCloseIosRedirectModal(): void;
  navigateToSignIn(): void;
  /** Checks again whether the learner has the product. */
  checkOwnership(): void;
}

/**
 * Where the button is: in the page, in the bar at its bottom, at a single course of a subscription, or below a lesson.
 */
export type PurchaseMode = "page" | "bar" | "single" | "player";
