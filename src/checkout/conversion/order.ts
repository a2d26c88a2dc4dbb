/*
 * Converts the server's response for an order into the order model, and judges from the raw
 * response whether an order is free and whether it can be paid. The judgement needs the raw
 * response, because the model replaces a missing payable amount with 0 and would make such an
 * order look free. Credentials are split into those for gateway SDKs and those for redirects.
 */
import type {
  CheckoutPriceDetails,
  GatewayCredentials,
  OrderSummaryData,
  RedirectionData,
} from "../models/fastCheckoutModels";
import type { CredentialsAnswer, OrderAnswer } from "./answers";
import { toAmount } from "./checkoutCourse";

/**
 * `||` also replaces empty strings, so an empty `merchant_key` gives way to the `publishable_key`.
 * `easebuzzApiKey` has no fallback and can be undefined. The cast of `gateway_id` checks nothing,
 * so that can be undefined as well.
 */
const setGatewayCredentials = (sent: CredentialsAnswer): GatewayCredentials => ({
  gatewayId: sent.gateway_id as number,
  merchantKey: sent.merchant_key || sent.publishable_key || "",
  hashValue: sent.hashValue || "",
  accountNumber: sent.account_number || "",
  paypalClientId: sent.client_id || "",
  clientSecret: sent.client_secret || 0,
  paygateChecksum: sent.CHECKSUM || "",
  paygateRequestId: sent.PAY_REQUEST_ID || "",
  sessionId: sent.payment_session_id || "",
  easebuzzAccessKey: sent.access_key || "",
  easebuzzApiKey: sent.api_key,
});

const setRedirectionData = (sent: CredentialsAnswer): RedirectionData => ({
  redirectUrl: sent.redirect_url || "",
  encData: sent.enc_data || "",
  accessCode: sent.access_code || "",
  callbackUrl: sent.callback_url || "",
});

/**
 * Missing amounts become 0, except `originalPrice`, which stays undefined so that an unknown price
 * differs from a price of 0.
 */
function setCheckoutPriceDetails({ invoice }: OrderAnswer): CheckoutPriceDetails {
  const data = invoice?.invoice_data ?? {};
  return {
    originalPrice: toAmount(data.course_price),
    discountedPrice: toAmount(data.discount_price) || 0,
    couponPrice: toAmount(data.coupon_discount) || 0,
    amountPayable: toAmount(invoice?.amount) || 0,
    taxAmount: toAmount(data.tax_amount) || 0,
    walletCreditsUsed: toAmount(data.wallet_credits_used) || 0,
    walletAmount: toAmount(data.wallet_amount) || 0,
    tierDiscount: toAmount(data.tier_discount) || 0,
  };
}

/**
 * The casts don't check anything: an id that the server left out is undefined here despite its
 * type. The `amount` in `courseData` is a constant 0, so read the sum to pay from
 * `checkoutPriceDetails.amountPayable`.
 */
export function setOrderSummaryData(answer: OrderAnswer): OrderSummaryData {
  const course = answer.course ?? {};
  const credentials = answer.credentials ?? {};
  return {
    orderId: answer.id as number,
    courseData: {
      courseId: course.id as number,
      courseImage: course.image_url ?? "",
      courseTitle: course.title ?? "",
      validity: course.validity ?? 0,
      endDate: course.end_date ?? null,
      courseType: course.course_type as number,
      courseAcessType: course.new_course_access_type ?? 0,
      courseSeoTitle: course.seo_title ?? "",
      isCourseCouponCodeEnabled: Boolean(course.is_course_coupon_code_enabled),
      amount: 0,
    },
    gatewayCredentials: setGatewayCredentials(credentials),
    redirectionData: setRedirectionData(credentials),
    isCouponEnabled: Number(answer.is_coupon_code_enabled ?? 0) > 0,
    transactionId: answer.transaction_id as string | number,
    checkoutPriceDetails: setCheckoutPriceDetails(answer),
    userAccessType: answer.user_access_type as number,
    addressConfig: answer.address_config as number,
    currency: answer.currency as number,
    razorPayAndHdfcOrderId: credentials.order_id || 0,
    isZelquoGateway: answer.is_zelquo || false,
    isActiveRebuy: answer.is_active_rebuy || false,
  };
}

/**
 * Undefined if the amount is missing or unreadable. With "0.00" an order is free, and payable if
 * it has an id. With no amount and no redirection URL, it is neither.
 */
const amountOf = ({ invoice }: OrderAnswer) => toAmount(invoice?.amount);

/** Free orders have a redirection URL or an amount of 0. A missing amount doesn't make an order free. */
export const isFreeOrder = (answer: OrderAnswer): boolean =>
  Boolean(answer.redirection_url) || amountOf(answer) === 0;

/** Orders with a redirection URL are free and may lack an id. All other orders need an id and an amount. */
export const isPayableOrder = (answer?: OrderAnswer | null): answer is OrderAnswer =>
  Boolean(answer?.redirection_url || (answer?.id && amountOf(answer) !== undefined));
