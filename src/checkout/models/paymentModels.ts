// Types of the current purchase: the product with its price, the coupon, the order and the payment.
import type { SetVariablePriceSummary } from "@/catalog";
import type { CacheRestoreState } from "@/core/constants";
import type { Stage } from "../bundles/payment/stages";
import type { VerificationAnswer } from "../conversion/answers";
import type { OrderSummaryData, VerifyData } from "./fastCheckoutModels";

/** The product in the checkout. All fields are missing until the price has been fetched. */
export interface CheckoutCourse {
  courseId?: number;
  /** Code of the learner's location, which the price depends on. The order request sends the same code. */
  location?: number;
  courseImage?: string | null;
  courseTitle?: string;
  coursePrice?: number;
  /** For how many days the buyer gets access to the product. */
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
  /** The price after the product's discount, but before coupons and credits are deducted; 0 if there is no discount. */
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
  /** Title of a message that is not a failure, such as "Already Purchased". */
  errorHead?: string;
}

/** Payment details as the gateway or the App Store reported them. */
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

/** The buyer. `id` comes from the response to the order request. */
export interface FastCheckoutUser extends Buyer {
  id?: number;
}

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
  /** Verified details, which override what the buyer typed. */
  identity?: Pick<Buyer, "pan" | "dob" | "name"> | null;
  panStatus?: number;
}

export interface VerificationRequest {
  purchase?: Purchase | null;
  productId: number;
  /** All courses whose access changes with the payment. */
  courseIds: readonly number[];
  order?: OrderSummaryData | null;
  buyer?: Buyer | null;
}

/** A purchase that continues in the phone's browser. */
export interface WebsitePurchase {
  productId: number;
  bundleCourseIds: readonly number[];
  website: string;
  priceId?: number;
  couponCode?: string | null;
  walletCredits?: number | string;
  /** URL parameters that identify the learner on the website. */
  learner?: string;
}

export interface VerifiedIdentity {
  error?: string | null;
  isPanVerified: boolean;
  pan?: string | null;
  dob?: string | null;
  name?: string | null;
}

export type EsignAnswer = { data: null } | Record<string, unknown>;

export interface Payment {
  cacheRestoreState: CacheRestoreState;
  stage: Stage;
  /** The product that is being bought. `priceId` is the id of the chosen plan, or 0 for the default price. */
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
  /** Serialized params of the last price request that the server rejected. */
  deniedPrice?: string;
  /** Params of the pending order request. Responses to other order requests are stale. */
  awaitedOrder?: object;
  verify: { verifyData: Partial<VerifyData> | null; error: RequestError | null };
  /** True if an order was created since the checkout was opened. */
  paymentGatewayCalled: boolean;
  userPaymentSuccess: boolean;
  user?: FastCheckoutUser;
  panData: VerifiedIdentity;
  esignRedirectionUrl: string;
  esignErrorMessage: string | null;
  esignSuccessData: EsignAnswer;
  /** True while the learner has left the checkout to sign in before paying. */
  inProgressPayment?: boolean;
  /** When this purchase began, in milliseconds. */
  paymentSessionTs?: number;
}
