import type { PricingSummary } from "@/catalog";
import type { Failed } from "@/core/app-state";
import type { CacheRestoreState, FetchStatus } from "@/core/constants";
import type { PaymentState } from "@/core/enums";
import type { Bare, Sent } from "@/core/store";
import type { paymentActions as actions, fastCheckoutActions } from "../../constants";
import type {
  CouponAnswer,
  OrderAnswer,
  OrderDetailsAnswer,
  VerificationAnswer,
} from "../../conversion/answers";
import type { OrderSummaryData, VerifyData } from "../../models/fastCheckoutModels";
import type {
  Buyer,
  CheckoutCourse,
  CouponData,
  EsignAnswer,
  FastCheckoutUser,
  OrderRequest,
  Payment,
  Purchase,
  RequestError,
  VerificationRequest,
  VerifiedIdentity,
  WebsitePurchase,
} from "../../models/paymentModels";
import type { KnownOrder } from "./ledger";
import type { Stage } from "./stages";

interface Verified {
  response: VerificationAnswer;
  /** True for the first confirmation of this purchase. The analytics event is sent only then. */
  isEventNeedToBeProcessed: boolean;
  /** The paid order. The checkout may hold another order by the time this confirmation arrives. */
  order?: KnownOrder;
  courseId?: number;
  couponCode?: string;
  /**
   * Identifies the stored App Store purchase that the server has now confirmed. The purchase is then removed from the
   * storage.
   */
  productId?: unknown;
}

declare global {
  interface StoreStates {
    payment: Payment;
  }
  /** Actions about the product, its price and its order. */
  interface StoreMessages {
    [actions.CHECKOUT_COURSE_FETCH]: { data: { params: object } };
    [actions.CHECKOUT_COURSE_SUCCESS]: {
      response: OrderDetailsAnswer;
      pricingId?: number | null;
      paymentSessionTs?: number;
      location?: number;
    };
    [actions.CHECKOUT_COURSE_FAILED]: Failed & { params: object };
    [fastCheckoutActions.SET_CURRENT_PRICE_ID]: { priceId: number };
    [actions.CLEAR_WALLET_CREDITS]: Bare;
    [actions.COUPON_API_REQUEST]: { courseId: number; couponCode: string };
    [actions.COUPON_API_SUCCESS]: { response: CouponAnswer; couponCode: string };
    [actions.COUPON_API_FAILURE]: Failed & { couponCode: string; params: { course_id: number } };
    [actions.COUPON_REMOVED]: Bare;
    [actions.ORDERS_API_REQUEST]: { params: object };
    [actions.ORDERS_API_SUCCESS]: Buyer & {
      response: OrderAnswer;
      params: object;
      paymentSessionTs?: number;
    };
    [actions.ORDERS_API_FAILED]: Failed & { params: object };
    [actions.PAN_VERIFY_REQUEST]: Bare;
    [actions.PAN_VERIFY_SUCCESS]: { response: { data: { pan: string; dob: string; name: string } } };
    [actions.PAN_VERIFY_FAILED]: { error: string };
    [actions.ESIGN_STATUS_REQUEST]: Bare;
    [actions.ESIGN_STATUS_SUCCESS]: { response: { data: { url: string; [member: string]: unknown } } };
    [actions.ESIGN_STATUS_FAILED]: { error: string };
  }
  /** Actions about the payment of an order. */
  interface StoreMessages {
    [actions.PAYMENT_INITIATED]: { data: object };
    [actions.PAYMENT_SUCCESS]: { purchase: Purchase };
    [actions.PAYMENT_FAILED]: { error: unknown };
    [actions.RESTORE_DATA_FROM_CACHE]: { purchase: Purchase };
    [actions.RESTORE_DATA_FROM_CACHE_FAILED]: Bare;
    [actions.CLOSE_IOS_IN_APP_SUCCESS_MODAL]: Bare;
    [actions.PAYMENT_VERIFY_REQUEST]: { params?: object };
    [actions.PAYMENT_VERIFY_SUCCESS]: Verified;
    [actions.PAYMENT_VERIFY_FAILED]: {
      error: RequestError;
      payload?: VerificationAnswer | null;
      order?: OrderSummaryData | null;
      /** True if the server gave no clear answer, so the payment may still have succeeded. */
      isUnanswered?: boolean;
    };
    [actions.SET_IN_PROGRESS_PAYMENT]: Bare;
    [actions.INIT_TO_DEFAULT]: Bare;
    [actions.UPDATE_PAYMENT_STATE]: Bare;
  }
  interface PaymentSelectors {
    selectPaymentRaw: Payment;
    selectPaymentGatewayCalled: boolean;
    selectIsCouponApplied: boolean;
    selectCheckoutCourseData: CheckoutCourse;
    /** True while the learner has left the checkout to sign in before paying. */
    selectInProgressPayment: boolean;
    selectPaymentRestoreState: CacheRestoreState;
    selectPurchaseStage: Stage;
    /** The current step of the checkout, such as the payment. `selectPurchaseStage` is more precise. */
    selectCurrentPaymentState: PaymentState;
    selectPaymentFetchStatus: FetchStatus;
    selectCurrentPaymentCourseId: number;
    selectCurrentPriceId: number;
    /** True once this purchase has been paid. */
    selectUserPaymentSuccess: boolean;
    selectOrderSummaryData: OrderSummaryData | null;
    selectOrderSummaryError: RequestError | null;
    selectCouponData: Partial<CouponData> | null;
    selectActiveCouponCode: string | null;
    selectCouponApplyError: RequestError | null;
    selectIsCodeFromAffiliateUrl: boolean;
    selectPurchaseData: Purchase | null;
    /** The error that the App Store or the gateway's SDK reported for a failed payment. */
    selectPurchaseDataError: unknown;
    selectPaymentVerifyData: Partial<VerifyData> | null;
    selectPaymentVerifyError: RequestError | null;
    selectFastCheckoutUser: FastCheckoutUser | null;
    selectVerifiedPanData: VerifiedIdentity;
    selectIsPanVerified: boolean;
    selectEsignRedirectionUrl: string;
    selectEsignSuccessData: EsignAnswer;
    selectEsignErrorMessage: string | null;
    selectPaymentRedirectUrl: string | null;
    selectShowIosRedirectModal: boolean;
  }
  interface StoreSelectors extends PaymentSelectors {}
  interface StoreActions {
    /** Fetches the price of a product with the given plan, coupon and wallet credits. */
    doFetchCourseDetailsCheckout(
      courseId: number,
      couponCode?: string | null,
      priceId?: number | null,
      walletCredits?: number | null,
    ): Sent;
    /** An empty code removes the coupon. */
    doApplyCoupon(request: {
      couponCode: string;
      courseId: number;
      userId?: number | null;
      currentPriceId?: number;
    }): Sent;
    doRemoveCoupon(): void;
    doClearWalletAmount(): void;
    doSetCurrentPriceId(priceId: number): void;
    /** Creates an order on the server. A free order completes the purchase at once. */
    doFetchOrderSummary(order: OrderRequest): Promise<void>;
    doPaymentInitiated(payment: object): void;
    doPaymentSuccess(purchase: Purchase): void;
    doPaymentFailure(error: unknown): void;
    /** Asks the server whether a payment has arrived. */
    doVerifyPayment(payment: VerificationRequest): Promise<void>;
    /**
     * Call this when the gateway has sent the learner back to the school's website after a successful payment.
     * `address` is the URL of the page there. Its parameters contain the details for the receipt.
     */
    doPaymentVerifySuccess(address: string | undefined, productId: number, bundleCourseIds?: number[]): void;
    doPaymentVerifyFailure(address?: string): void;
    doRedirectWebPayment(purchase: WebsitePurchase): Promise<void>;
    /** Checks whether the learner has the product by now, and opens the product if so. */
    doLookForPurchase(productId: number): Promise<boolean>;
    doCloseIosRedirectModal(): void;
    doSetInProgressPayment(): void;
    doInitializePaymentToDefault(): void;
    doUpdatePaymentState(): void;
    doRestoreInappData(productId: number, pricing: Record<number, PricingSummary>): Promise<void>;
    doVerifyPan(identity: Pick<Buyer, "pan" | "dob" | "name">): Promise<void>;
    doFetchEsignStatus(request: {
      userCourseId: number;
      schoolPageId?: number | null;
      consentId?: number | null;
      retryRequest?: boolean;
      redirectionUrl?: string;
    }): Promise<void>;
  }
}
