import type { CourseType, EnrollmentState } from "@/ui-mobile/enums";
import type { PricedPlan } from "@/ui-mobile/plans";
import type { PriceTagRecord } from "@/ui-mobile/product-page";

interface SoldProduct {
  courseId: number;
  courseType: CourseType;
  studentCourseExpiryDate?: string | Date | null;
}

/** What the parts around a purchase read of the page about a product. */
export interface PurchaseData<Plan extends PricedPlan = PricedPlan> {
  schoolPricingModel?: string;
  sharedIsUserLoggedIn: boolean;
  courseData: {
    courseDetails?: SoldProduct | null;
    /** The bundle or batch that is sold, or through which the course is. */
    bundleDetails?: SoldProduct | null;
    coursePricing?: (PriceTagRecord & PricedPlan & { variablePrices: Plan[] }) | null;
    isSellIndividualEnabled?: boolean;
  };
  courseAccessData: {
    /** Whether the learner has it already: "awaited" while that is being found out, "unknown" when nobody could tell. */
    ownership: "yes" | "no" | "awaited" | "unknown";
    /** Enrolling is due, rather than buying. */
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
  /** Of a course that is sold on its own. A learner who has it gets a button that opens it. */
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
  /** Goes on with what a visitor pressed before signing in, once for each press. */
  onResumePurchase(resume: () => void): void;
  addPurchaseListner(): void;
  removePurchaseListner(): void;
  onCloseIosRedirectModal(): void;
  navigateToSignIn(): void;
  /** Finds out once more whether the learner has the product. */
  checkOwnership(): void;
}

/** In the page, in the bar at its foot, for one course out of a subscription's, or under a lesson. */
export type PurchaseMode = "page" | "bar" | "single" | "player";
