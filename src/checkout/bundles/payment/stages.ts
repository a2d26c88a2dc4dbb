import { fetchStatus, VALIDITY_UPDATE_SUCCESS } from "@/core/constants";
import { PaymentState as step } from "@/core/enums";
import type { ActionType } from "@/core/store";
import { paymentActions as actions, fastCheckoutActions } from "../../constants";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

/** Stages of a purchase. Modules outside the checkout only see the step and the fetch status of a stage. */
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
  /** The gateway's payment page is open. */
  paying: [step.PAYMENT_INITIATED, IN_PROGRESS],
  /** The gateway reports that the payment succeeded. */
  charged: [step.PAYMENT_INITIATED, SUCCESS],
  /** The gateway reports that nothing was paid. */
  closed: [step.PAYMENT_INITIATED, FAILED],
  /** The server is being asked whether the payment has arrived. */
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
  /** Stages in which the action applies. In any other stage the action is stale and ignored. */
  from?: readonly Stage[];
  /** Stages in which the action's data is stored, but the purchase doesn't move on to the stage `to`. */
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
  // A free order is already `paid` when this action arrives.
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

/** The server denies the payment, or gives no clear answer. */
type NoReceipt = "denied" | "unanswered";

/**
 * Rules for unconfirmed payments, by the last state that the gateway reported. If the server denies a payment
 * more than `finalAfter` milliseconds after this report, the app stops asking about it. `isFreeAfter` lists
 * the answers after which the learner may pay for the same product again.
 */
export const openOrders = {
  paying: { finalAfter: HOUR / 2, isFreeAfter: ["denied"] },
  charged: { finalAfter: 72 * HOUR, isFreeAfter: [] },
  closed: { finalAfter: HOUR / 2, isFreeAfter: ["denied", "unanswered"] },
} as const satisfies Partial<Record<Stage, { finalAfter: number; isFreeAfter: readonly NoReceipt[] }>>;
