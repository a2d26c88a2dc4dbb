// The purchase under way: the product with the price of the chosen plan, its coupon, its order and how it ended.
import type { SetVariablePriceSummary } from "@/catalog";
import type { CacheRestoreState } from "@/core/constants";
import type { Stage } from "../bundles/payment/stages";
import type { VerificationAnswer } from "../conversion/answers";
import type { OrderSummaryData, VerifyData } from "./fastCheckoutModels";

/** A product as the checkout shows it. All of it is missing until the platform has priced it. */
export interface CheckoutCourse {
  courseId?: number;
  /** The viewer location that the price was asked for. An order is made for the same. */
  location?: number;
  courseImage?: string | null;
  courseTitle?: string;
  coursePrice?: number;
  /** Days of access. */
  validity?: number | null;
  endDate?: string | null;
  courseType?: number;
  courseAcessType?: number;
  courseSeoTitle?: string;
  isCouponCodeEnabled?: boolean | number;
  isCourseCouponCodeEnabled?: boolean | number;
  /** The amount to pay. */
  amount?: number;
  invoice_data?: {
    course_access_type?: number;
    course_price?: number;
    tax_amount?: number;
    validity?: number | null;
  };
  couponDiscount?: number;
  gatewayId?: number;
  /** The price after the product's own discount; 0 without one. */
  discountPrice?: number;
  currency?: number;
  currentCoursePricing?: {
    selctedVariablePrice: { priceId?: number };
    variablePrices: SetVariablePriceSummary[];
  };
  addressConfig?: number;
  walletCreditsUsed?: number | null;
  paidInstalmentCount?: number;
  totalInstalmentCount?: number;
  isDobRequired?: boolean;
  isPanRequired?: boolean;
  isGstinRequired?: boolean;
  enablePanVerification?: boolean;
  enableCheckoutTermsAndConditions?: boolean;
  termsAndConditionsPageId?: number | string;
  termsAndConditionsDescription?: string;
}

export interface CouponData {
  couponPrice?: number;
  message?: string;
  couponCode: string;
}

export interface RequestError {
  errorCode?: number | string;
  errorMessage?: string;
  /** Where it is no fault but something to know. */
  errorHead?: string;
}

/** As a gateway or the phone's store reported it. */
export interface Purchase extends VerificationAnswer {
  [member: string]: unknown;
}

export interface Buyer {
  name?: string | null;
  email?: string | null;
  mobile?: string | null;
  pan?: string | null;
  dob?: string | null;
}

/** Who bought. A visitor is known to the platform by the order alone. */
export interface FastCheckoutUser extends Buyer {
  id?: number;
}

/** The order that the platform is asked for. */
export interface OrderRequest {
  courseId: number;
  priceId?: number;
  bundleCourseIds?: readonly number[];
  buyer?: Buyer;
  address?: object | null;
  couponCode?: string | null;
  walletCredits?: number | null;
  traceCode?: string;
  hasConsented?: boolean;
  /** As it was verified; it counts before what the buyer typed. */
  identity?: Pick<Buyer, "pan" | "dob" | "name"> | null;
  panStatus?: number;
}

/** The payment that the platform is asked about. */
export interface VerificationRequest {
  purchase?: Purchase | null;
  productId: number;
  /** All whose access changes with it. */
  courseIds: readonly number[];
  order?: OrderSummaryData | null;
  buyer?: Buyer | null;
}

/** A purchase that goes on in the phone's browser. */
export interface WebsitePurchase {
  productId: number;
  bundleCourseIds: readonly number[];
  website: string;
  priceId?: number;
  couponCode?: string | null;
  walletCredits?: number | string;
  /** The learner's part of the address. */
  learner?: string;
}

export interface VerifiedIdentity {
  error?: string | null;
  isPanVerified: boolean;
  pan?: string | null;
  dob?: string | null;
  name?: string | null;
}

/** What the platform answers about a signature. */
export type EsignAnswer = { data: null } | Record<string, unknown>;

export interface Payment {
  cacheRestoreState: CacheRestoreState;
  stage: Stage;
  /** What is being bought, and by which plan; 0 for the product's own price. */
  courseId: number;
  priceId: number;
  courseData: CheckoutCourse;
  coupon: {
    error: RequestError | null;
    couponCode: string | null;
    couponData: Partial<CouponData> | null;
    isCodeFromAffiliateUrl?: boolean;
  };
  isCouponApplied?: boolean;
  purchaseData: { data: Purchase | null; error: unknown; showIosRedirectModal?: boolean };
  orderSummary: { orderSummaryData: OrderSummaryData | null; error: RequestError | null };
  /** The last question for a price to which the platform said no. */
  deniedPrice?: string;
  /** The order that is awaited. The answer to any other comes too late. */
  awaitedOrder?: object;
  verify: { verifyData: Partial<VerifyData> | null; error: RequestError | null };
  /** An order was made on this visit. */
  paymentGatewayCalled: boolean;
  userPaymentSuccess: boolean;
  user?: FastCheckoutUser;
  panData: VerifiedIdentity;
  esignRedirectionUrl: string;
  esignErrorMessage: string | null;
  esignSuccessData: EsignAnswer;
  /** The learner left the checkout to sign in, and comes back to pay. */
  inProgressPayment?: boolean;
  /** When this purchase began, in milliseconds. */
  paymentSessionTs?: number;
}
