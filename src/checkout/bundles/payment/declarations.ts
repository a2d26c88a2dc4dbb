import type { PricingSummary } from "@/catalog";
import type { CacheRestoreState, FetchStatus } from "@/core/constants";
import type { Sent } from "@/core/store";
import type { PaymentState } from "@/ui-mobile/enums";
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

declare global {
  interface StoreStates {
    payment: Payment;
  }
  interface PaymentSelectors {
    selectPaymentRaw: Payment;
    selectPaymentGatewayCalled: boolean;
    selectIsCouponApplied: boolean;
    selectCheckoutCourseData: CheckoutCourse;
    /** The learner left the checkout to sign in, and comes back to pay. */
    selectInProgressPayment: boolean;
    selectPaymentRestoreState: CacheRestoreState;
    /** The step that the store holds, and the state of its request. What they show, `selectCheckoutStep` tells. */
    selectCurrentPaymentState: PaymentState;
    selectPaymentFetchStatus: FetchStatus;
    selectCurrentPaymentCourseId: number;
    selectCurrentPriceId: number;
    /** This purchase has been paid. */
    selectUserPaymentSuccess: boolean;
    selectOrderSummaryData: OrderSummaryData | null;
    selectOrderSummaryError: RequestError | null;
    selectCouponData: Partial<CouponData> | null;
    selectActiveCouponCode: string | null;
    selectCouponApplyError: RequestError | null;
    selectIsCodeFromAffiliateUrl: boolean;
    selectPurchaseData: Purchase | null;
    /** What a store or a gateway's kit says of a payment that failed. */
    selectPurchaseDataError: unknown;
    selectPaymentVerifyData: Partial<VerifyData> | null;
    selectPaymentVerifyError: RequestError | null;
    /** Neither the gateway nor the platform has told yet whether the payment came through. */
    selectIsPaymentOpen: boolean;
    selectFastCheckoutUser: FastCheckoutUser | null;
    selectVerifiedPanData: VerifiedIdentity;
    selectIsPanVerified: boolean;
    selectEsignRedirectionUrl: string;
    selectEsignSuccessData: EsignAnswer;
    selectEsignErrorMessage: string | null;
    selectPaymentRedirectUrl: string | null;
    selectShowIosRedirectModal: boolean;
    /** How far the purchase is for whoever looks at it: an order without a price is bought with its answer. */
    selectCheckoutStep: { step: PaymentState; status: FetchStatus };
  }
  interface StoreSelectors extends PaymentSelectors {}
  interface StoreActions {
    /** Has the platform price a product anew. */
    doFetchCourseDetailsCheckout(
      courseId: number,
      couponCode?: string | null,
      priceId?: number | null,
      walletCredits?: number | null,
    ): Sent;
    /** An empty code takes the coupon off. */
    doApplyCoupon(request: {
      couponCode: string;
      courseId: number;
      userId?: number | null;
      currentPriceId?: number;
    }): Sent;
    doRemoveCoupon(): void;
    doClearWalletAmount(): void;
    doSetCurrentPriceId(priceId: number): void;
    /** Has the platform make an order. One that costs nothing is a purchase at once. */
    doFetchOrderSummary(order: OrderRequest): Promise<void>;
    doPaymentInitiated(payment: object): void;
    doPaymentSuccess(purchase: Purchase): void;
    doPaymentFailure(error: unknown): void;
    /** Asks the platform whether a payment has come. */
    doVerifyPayment(payment: VerificationRequest): Promise<void>;
    /** What a gateway's status page says of a payment. */
    doPaymentVerifySuccess(address: string | undefined, productId: number, bundleCourseIds?: number[]): void;
    doPaymentVerifyFailure(address?: string): void;
    doRedirectWebPayment(purchase: WebsitePurchase): Promise<void>;
    /** Looks whether a product has come to the learner without a receipt, and leads to it then. */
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
