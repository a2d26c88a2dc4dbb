import { navigatorScreens as screens } from "@/core/constants";
import { isSignInScreen, type NavigationChange } from "@/navigation";
import type { Payment } from "../../models/paymentModels";
import { initial } from "./initial";

/** Screens that belong to a purchase. Coming back from one of them continues the same purchase. */
const DETOURS: readonly (string | null)[] = [
  screens.FAST_CHECKOUT,
  screens.SEGMENT,
  screens.PAYMENT_WEBVIEW,
  screens.ADDRESS_FORM,
];

/** Converts a route param, because links contain numbers as strings. Returns 0 if there is no number. */
function toNumber(value: unknown): number {
  const number = Number.parseInt(String(value), 10);
  return Number.isNaN(number) ? 0 : number;
}

function begin(state: Payment, { prevScreen, ...change }: NavigationChange, courseId: number): Payment {
  const params = change.params ?? {};
  const held = courseId === state.courseId || !state.courseId ? state.coupon : initial.coupon;
  // The chosen plan is kept when the learner comes back from signing in.
  const chosen = prevScreen && isSignInScreen(prevScreen) && courseId === state.courseId ? state.priceId : 0;
  const code = typeof params.code === "string" && params.code;
  const coupon = code
    ? { ...held, couponData: { ...held.couponData, couponCode: code }, isCodeFromAffiliateUrl: true }
    : held;
  const began = toNumber(params.cpst) || toNumber(params.paymentSessionTs) || state.paymentSessionTs;
  return {
    ...initial,
    stage: "choosing",
    courseId,
    priceId: chosen || toNumber(params.priceId),
    coupon,
    paymentSessionTs: began || Date.now(),
  };
}

/**
 * Starts a purchase when the checkout opens, and resets it when a product page opens. The purchase is kept
 * while the learner visits one of the screens in `DETOURS`, for example to enter an address.
 */
export function moveOn(state: Payment, change: NavigationChange): Payment {
  const { currentScreen, prevScreen, params, isForwardNavigation } = change;
  if (currentScreen === screens.COURSE_DETAILS) return initial;
  if (currentScreen !== screens.FAST_CHECKOUT)
    return prevScreen === screens.FAST_CHECKOUT ? { ...state, paymentGatewayCalled: false } : state;
  const courseId = toNumber(params?.courseId) || state.courseId;
  // The receipt stays visible if the learner navigates back to the checkout or has signed in again. Opening the
  // checkout in any other way starts a new purchase.
  const isReceipt = state.stage === "paid" && (!isForwardNavigation || isSignInScreen(prevScreen ?? ""));
  if ((DETOURS.includes(prevScreen) || isReceipt) && courseId === state.courseId) return state;
  return begin(state, change, courseId);
}
