/*
 * Builds the events about checkout, payment, enrollment and coupons. Each builder collects its
 * values from the action, falls back to the payment state where the action lacks them, and passes
 * event a name, the event's properties and the product. priceProperties and productOf give related
 * events the same fields and defaults, so a change there affects several events. A builder that
 * returns undefined reports nothing.
 */
import type { OrderSummaryData, paymentActions } from "@/checkout";
import type { Action } from "@/core/store";
import { courseType, type enrollmentActions, PRICING_PLAN_TYPE } from "@/courses";
import { accessTypes, orderStatus, UNAVAILABLE } from "../events/names";
import { event, localTime, numberOf } from "../events/record";
import type { sendingActions } from "../sending/actions";
import { type Before, type Build, segmentOf } from "./state";

const { FREE, PAID } = accessTypes;

/** Currencies in the order of their codes in analytics events, which start at 1. Unknown currencies count as INR. */
const currencies = [
  "USD",
  "INR",
  "SGD",
  "BRL",
  "GBP",
  "XAF",
  "NGN",
  "NZD",
  "AUD",
  "CAD",
  "JPY",
  "DKK",
  "ZAR",
];
/**
 * Code 1 gives USD and 13 gives ZAR. Code 0, code 14 and a numeric string such as "13" all end up
 * as INR. New currencies belong at the end, since inserting one would shift the codes after it.
 */
export const getCurrencyString = (code: unknown): string =>
  (typeof code === "number" && currencies[code - 1]) || "INR";

const planTypes = PRICING_PLAN_TYPE as Record<string, unknown>;
export const getPricingPLanTypeEnum = (key?: string): number => numberOf(planTypes[key ?? ""]);

/** Fields that describe a product in events. `outer` is the id of the bundle that contains the product. */
const productOf = (state: Before, id: unknown, type: unknown, accessType: number, outer: unknown = 0) => ({
  segmentID: segmentOf(state),
  bundleId: type === courseType.BUNDLE ? id : outer,
  productId: id,
  productType: type,
  accessType,
});

/**
 * The common form for prices from different answers. Everything is optional, and priceProperties
 * fills the gaps.
 */
interface Price {
  coupon_code?: string;
  amount?: number;
  currency?: unknown;
  order_id?: number;
  plan?: number;
  planType?: string;
}

/**
 * Uses || so that empty strings and zeros get the default as well as missing values. Only the
 * exact plan type "instalment" sets the type of payment to 1.
 */
const priceProperties = (price: Price, sessionTs: unknown) => ({
  s_coupon_code: price.coupon_code || UNAVAILABLE,
  n_amount: price.amount || 0,
  s_currency: getCurrencyString(price.currency),
  n_order_id: price.order_id || 0,
  n_pricing_plan_id: price.plan || 0,
  n_plan_type: getPricingPLanTypeEnum(price.planType),
  n_type_of_payment: price.planType === "instalment" ? 1 : 0,
  dt_payment_session_start_time: localTime(sessionTs as number),
});

/**
 * Passes neither an order id nor a coupon, so the event reports 0 and the unavailable marker for
 * them.
 */
export const paymentInitiated: Build<Action<typeof sendingActions.PAYMENT_INITIATED>> = (action, state) =>
  event(
    "payment_initiated",
    priceProperties(
      {
        amount: action.amount,
        currency: action.currency,
        plan: action.pricingId,
        planType: action.pricingPlanType,
      },
      action.paymentSessionTs,
    ),
    productOf(state, action.courseId, action.courseType, FREE),
  );

interface InvoiceRow {
  pricing_id?: number;
  pricing_type?: string;
}

const plansOf = (invoice?: InvoiceRow | null) => ({
  plan: invoice?.pricing_id,
  planType: invoice?.pricing_type,
});

export const checkoutStarted: Build<Action<typeof paymentActions.CHECKOUT_COURSE_SUCCESS>> = (
  { response, paymentSessionTs },
  state,
) => {
  // The currency of the answer takes precedence, and that of the course is used only if it is
  // missing. An absent answer still creates an event, with default prices and no product id.
  const { course, amount_data: amounts, currency } = response ?? {};
  return event(
    "payment_checkout_started",
    priceProperties(
      {
        amount: numberOf(amounts?.amount),
        currency: currency ?? course?.currency,
        ...plansOf(amounts?.invoice_data),
      },
      paymentSessionTs,
    ),
    productOf(state, course?.id, course?.course_type, FREE),
  );
};

export const paymentStarted: Build<Action<typeof paymentActions.ORDERS_API_SUCCESS>> = (
  { response: order, paymentSessionTs },
  state,
) => {
  // Here the answer is the order itself, so its id becomes the order id. The plan is one level
  // deeper than at checkout, in the invoice's own invoice_data.
  const { id, currency, amount, coupon_code, course, invoice } = order ?? {};
  return event(
    "payment_started",
    priceProperties(
      { order_id: id, currency, amount, coupon_code, ...plansOf(invoice?.invoice_data) },
      paymentSessionTs,
    ),
    productOf(state, course?.id, course?.course_type, FREE),
  );
};

/**
 * Returns an empty object when there is no order, so callers can read its fields without checking
 * for it first.
 */
const orderOf = ({ payment }: Before): Partial<OrderSummaryData> =>
  payment?.orderSummary?.orderSummaryData ?? {};

/**
 * Creates the events only when a payment is verified for the first time (`isEventNeedToBeProcessed`). If the payment
 * was confirmed late, the action contains its order, because another order may be open at the checkout by then.
 */
export const paymentSucceeded: Build<Action<typeof paymentActions.PAYMENT_VERIFY_SUCCESS>> = (
  action,
  state,
) => {
  if (!action.isEventNeedToBeProcessed) return undefined;
  const { payment } = state;
  // These defaults apply only if the action lacks the values, so an order that came with the
  // action is never mixed with the one at the checkout.
  const { order = orderOf(state), courseId = payment?.courseId } = action;
  // An empty coupon in the action counts as given: it doesn't fall back to the state's coupon and
  // is reported as unavailable.
  const { couponCode = payment?.coupon?.couponCode } = action;
  // True if the state already has a successful payment whose verification was left unanswered or
  // refused. The enrollment is then reported as pending instead of completed.
  const wasUnverified =
    payment?.userPaymentSuccess && (payment.stage === "unanswered" || payment.stage === "refused");
  // Both events describe the same course, but only the enrollment names the bundle through which
  // it is accessed. It also prefers the course type from the verification answer to that of the
  // order.
  return [
    event(
      "payment_success",
      {
        s_coupon_code: couponCode || UNAVAILABLE,
        n_amount: order.checkoutPriceDetails?.amountPayable || 0,
        s_currency: getCurrencyString(order.currency),
        n_order_id: order.orderId || 0,
        n_payment_mode: action.productId ? 1 : 0,
      },
      productOf(state, courseId, order.courseData?.courseType, PAID),
    ),
    event(
      "product_paid_enrolled",
      { n_order_status: wasUnverified ? orderStatus.PENDING : orderStatus.COMPLETED },
      productOf(
        state,
        courseId,
        action.response?.course_type ?? order.courseData?.courseType,
        PAID,
        state.courses?.currentCourseAccessBundleId,
      ),
    ),
  ];
};

export const trialEnrolled: Build<Action<typeof enrollmentActions.ENROLLMENT_SUCCESS>> = (
  { response },
  state,
) =>
  event(
    "product_trial_enrolled",
    { n_order_status: orderStatus.COMPLETED },
    productOf(
      state,
      response?.course_id,
      response?.course_type,
      FREE,
      state.courses?.currentCourseAccessBundleId,
    ),
  );

/** Error codes of rejected coupons. Events send the position in this list, starting at 1. */
const refusals = [
  "INVALID COUPON",
  "EXPIRED COUPON",
  "DEVICE INVALID",
  "COURSE INVALID",
  "LIMIT EXCEEDED",
  "LIMIT PER LEARNER EXCEEDED",
  "MIN PURCHASE",
  "COURSE COUPON DISABLED",
  "AFFILIATE DISABLED",
  "NO DISCOUNT",
];

/**
 * The product comes from the course at the checkout, because this builder takes only the coupon
 * from the action. couponRefused reads the course id from the request's parameters instead.
 */
export const couponTaken: Build<Action<typeof paymentActions.COUPON_API_SUCCESS>> = (
  { couponCode },
  state,
) => {
  const { courseId, courseType: type } = state.payment?.courseData ?? {};
  return event(
    "coupon_applied_success",
    { s_coupon_code: couponCode || 0, n_order_id: orderOf(state).orderId || 0, n_failure_reason: 0 },
    productOf(state, courseId, type, FREE),
  );
};

export const couponRefused: Build<Action<typeof paymentActions.COUPON_API_FAILURE>> = (
  { couponCode, params, error },
  state,
) => {
  // A failure without a coupon code is not reported at all.
  if (!couponCode) return undefined;
  const order = orderOf(state);
  // "EXPIRED COUPON" is at index 1 and is sent as 2. An unknown or missing code has index -1,
  // which Math.max raises to 0, so it is sent as 1, the same as "INVALID COUPON".
  return event(
    "coupon_applied_failed",
    {
      s_coupon_code: UNAVAILABLE,
      n_order_id: order.orderId || 0,
      n_failure_reason: Math.max(0, refusals.indexOf(error?.errorResponse?.err_code ?? "")) + 1,
    },
    productOf(state, params?.course_id, order.courseData?.courseType, FREE),
  );
};
