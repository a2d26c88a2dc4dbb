// Types of an order, and of the receipt after its payment.

/** The product in an order. Its price is in the order itself. */
export interface CourseData {
  courseId: number;
  courseImage: string;
  courseTitle: string;
  validity: number;
  endDate: string | null;
  courseType: number;
  courseAcessType: number;
  courseSeoTitle: string;
  isCourseCouponCodeEnabled: boolean;
  amount: 0;
}

/** What the gateway needs to take a payment. It arrives with each order and is never stored. */
export interface GatewayCredentials {
  gatewayId: number;
  merchantKey: string;
  hashValue: string;
  accountNumber: string;
  razorPayOrderId?: string;
  paypalClientId: string;
  clientSecret: string | 0;
  paygateChecksum: string;
  paygateRequestId: string;
  sessionId: string;
  easebuzzAccessKey: string;
  easebuzzApiKey?: string;
}

/** A gateway's payment page: its URL, and the form data for gateways that expect a POST. */
export interface RedirectionData {
  redirectUrl: string;
  encData: string;
  accessCode: string;
  callbackUrl: string;
}

export interface CheckoutPriceDetails {
  originalPrice?: number;
  discountedPrice: number;
  couponPrice: number;
  amountPayable: number;
  taxAmount: number;
  walletCreditsUsed: number;
  walletAmount: number;
  tierDiscount: number;
}

export interface OrderSummaryData {
  orderId: number;
  courseData: CourseData;
  gatewayCredentials: GatewayCredentials;
  redirectionData: RedirectionData;
  isCouponEnabled: boolean;
  transactionId: string | number;
  checkoutPriceDetails: CheckoutPriceDetails;
  userAccessType: number;
  addressConfig: number;
  currency: number;
  razorPayAndHdfcOrderId: string | 0;
  redirectionUrl?: string;
  isZelquoGateway: boolean;
  isActiveRebuy: boolean;
}

/** The details on a receipt. */
export interface VerifyData {
  amount: number | string;
  courseTitle: string;
  paymentDate: string;
  paymentTime: string;
  receiptNumber: string;
  seoTitle: string;
  isAdmin: boolean;
  status: string;
  redirectionUrl: string;
  userPaymentSuccess: boolean | string;
}
