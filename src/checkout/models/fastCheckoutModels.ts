// An order as the platform made it, and how its payment ended.

/** The product inside an order. What it costs says the order. */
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

/** What the gateway needs to take a payment. It arrives with each order and is kept nowhere. */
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

/** A gateway's page, to be opened or sent a form. */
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

/** What a receipt says. From the address of a gateway's page all of it comes as text. */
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
