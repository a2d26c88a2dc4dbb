import { apiErrorCodes, fetchStatus, VALIDITY_UPDATE_SUCCESS } from "@/core/constants";
import type { ActionType } from "@/core/store";
import { PaymentState as step } from "@/ui-mobile/enums";
import { paymentActions as actions, fastCheckoutActions } from "../../constants";
import type { RequestError } from "../../models/paymentModels";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/** Where a purchase can be, with the step of the checkout and the status of its request that other rooms read. */
export const stages = {
  none: [step.INITIAL, IDLE],
  choosing: [step.COURSE_FETCH, IDLE],
  pricing: [step.COURSE_FETCH, IN_PROGRESS],
  priced: [step.COURSE_FETCH, SUCCESS],
  unpriced: [step.COURSE_FETCH, FAILED],
  checkingCoupon: [step.COUPON_APPLY, IN_PROGRESS],
  couponRefused: [step.COUPON_APPLY, FAILED],
  ordering: [step.ORDER_FETCH, IN_PROGRESS],
  ordered: [step.ORDER_FETCH, SUCCESS],
  orderRefused: [step.ORDER_FETCH, FAILED],
  /** The gateway is open. */
  paying: [step.PAYMENT_INITIATED, IN_PROGRESS],
  /** The gateway says that it has the money. */
  charged: [step.PAYMENT_INITIATED, SUCCESS],
  /** The gateway says that it has taken none. */
  closed: [step.PAYMENT_INITIATED, FAILED],
  /** The platform is asked whether the money has come. */
  confirming: [step.PAYMENT_VERIFY, IN_PROGRESS],
  paid: [step.PAYMENT_VERIFY, SUCCESS],
  unanswered: [step.PAYMENT_VERIFY, FAILED],
  refused: [step.PAYMENT_VERIFY, FAILED],
  checkingIdentity: [step.PAN_VERIFY, IN_PROGRESS],
  identified: [step.PAN_VERIFY, SUCCESS],
  unidentified: [step.PAN_VERIFY, FAILED],
  signing: [step.ESIGN_MANDATE, IN_PROGRESS],
  signed: [step.ESIGN_MANDATE, SUCCESS],
  unsigned: [step.ESIGN_MANDATE, FAILED],
} as const;
export type Stage = keyof typeof stages;

interface Move {
  to: Stage;
  /** Where the action has to find the purchase. Anywhere else it comes too late. */
  from?: readonly Stage[];
  /** Where the purchase stays, although it takes what the action brings. */
  stays?: readonly Stage[];
}

export const moves: { readonly [Type in ActionType]?: Move } = {
  [actions.CHECKOUT_COURSE_FETCH]: { to: "pricing" },
  [actions.CHECKOUT_COURSE_SUCCESS]: { to: "priced", stays: ["confirming", "paid"] },
  [actions.CHECKOUT_COURSE_FAILED]: { to: "unpriced", from: ["pricing"] },
  [fastCheckoutActions.SET_CURRENT_PRICE_ID]: { to: "choosing" },
  [VALIDITY_UPDATE_SUCCESS]: { to: "choosing" },
  [actions.COUPON_API_REQUEST]: { to: "checkingCoupon" },
  [actions.COUPON_API_SUCCESS]: { to: "choosing", from: ["checkingCoupon"] },
  [actions.COUPON_API_FAILURE]: { to: "couponRefused", from: ["checkingCoupon"] },
  [actions.COUPON_REMOVED]: { to: "priced" },
  [actions.ORDERS_API_REQUEST]: { to: "ordering" },
  // What costs nothing is paid for before its order is there.
  [actions.ORDERS_API_SUCCESS]: { to: "ordered", from: ["ordering", "paid"], stays: ["paid"] },
  [actions.ORDERS_API_FAILED]: { to: "orderRefused", from: ["ordering"] },
  [actions.PAYMENT_INITIATED]: { to: "paying" },
  [actions.PAYMENT_SUCCESS]: { to: "charged" },
  [actions.PAYMENT_FAILED]: { to: "closed" },
  [actions.RESTORE_DATA_FROM_CACHE]: { to: "charged" },
  [actions.RESTORE_DATA_FROM_CACHE_FAILED]: { to: "closed" },
  [actions.PAYMENT_VERIFY_REQUEST]: { to: "confirming" },
  [actions.PAYMENT_VERIFY_SUCCESS]: { to: "paid" },
  [actions.PAYMENT_VERIFY_FAILED]: { to: "refused", from: ["paying", "confirming"] },
  [actions.INIT_TO_DEFAULT]: { to: "none" },
  [actions.PAN_VERIFY_REQUEST]: { to: "checkingIdentity" },
  [actions.PAN_VERIFY_SUCCESS]: { to: "identified" },
  [actions.PAN_VERIFY_FAILED]: { to: "unidentified" },
  [actions.ESIGN_STATUS_REQUEST]: { to: "signing" },
  [actions.ESIGN_STATUS_SUCCESS]: { to: "signed" },
  [actions.ESIGN_STATUS_FAILED]: { to: "unsigned" },
};

const HOUR = 3_600_000;

/** What the platform says of a payment: no receipt yet, or nothing at all. */
type NoReceipt = "denied" | "unanswered";

/**
 * An order that a gateway was opened for, by what the gateway has said last: how long the platform's no can still change,
 * and after which answers its learner may pay for the same again.
 */
export const openOrders = {
  paying: { finalAfter: HOUR / 2, isFreeAfter: ["denied"] },
  charged: { finalAfter: 72 * HOUR, isFreeAfter: [] },
  closed: { finalAfter: HOUR / 2, isFreeAfter: ["denied", "unanswered"] },
} as const satisfies Partial<Record<Stage, { finalAfter: number; isFreeAfter: readonly NoReceipt[] }>>;

const DENIALS: readonly number[] = [400, apiErrorCodes.NOT_FOUND, apiErrorCodes.INVALID_PARAMS, 422];

/** The platform has understood the question, and says no. Any other failure tells nothing of what was asked. */
export const isDenied = (error?: RequestError | null): boolean => DENIALS.includes(Number(error?.errorCode));
