import { navigatorScreens as screens } from "@/core/constants";
import { isSignInScreen, type NavigationChange } from "@/navigation";
import type { Payment } from "../../models/paymentModels";
import { initial } from "./initial";

/** Screens that a purchase leads through. A learner who comes back from one goes on with the same purchase. */
const DETOURS: readonly (string | null)[] = [
  screens.FAST_CHECKOUT,
  screens.SEGMENT,
  screens.PAYMENT_WEBVIEW,
  screens.ADDRESS_FORM,
];

/** Links bring texts: their leading digits count. */
function toNumber(value: unknown): number {
  const number = Number.parseInt(String(value), 10);
  return Number.isNaN(number) ? 0 : number;
}

function begin(state: Payment, { prevScreen, ...change }: NavigationChange, courseId: number): Payment {
  const params = change.params ?? {};
  const held = courseId === state.courseId || !state.courseId ? state.coupon : initial.coupon;
  // Whoever had to sign in finds the plan that they had chosen.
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

/** A purchase begins with the checkout, outlives its detours, and ends with the next look at a product. */
export function moveOn(state: Payment, change: NavigationChange): Payment {
  const { currentScreen, prevScreen, params, isForwardNavigation } = change;
  if (currentScreen === screens.COURSE_DETAILS) return initial;
  if (currentScreen !== screens.FAST_CHECKOUT)
    return prevScreen === screens.FAST_CHECKOUT ? { ...state, paymentGatewayCalled: false } : state;
  const courseId = toNumber(params?.courseId) || state.courseId;
  // A receipt is there for whoever comes back to it, also by signing in again. A new visit is a new purchase.
  const isReceipt = state.stage === "paid" && (!isForwardNavigation || isSignInScreen(prevScreen ?? ""));
  if ((DETOURS.includes(prevScreen) || isReceipt) && courseId === state.courseId) return state;
  return begin(state, change, courseId);
}
