import { apiErrorCodes, cacheRestoreState, notifications } from "@/core/constants";
import { isDenied } from "@/core/http";
import { type Action, type ActionType, type Changes, changeBy } from "@/core/store";
import { device } from "@/platform/device";
import { paymentActions as actions, fastCheckoutActions } from "../../constants";
import type { OrderDetailsAnswer } from "../../conversion/answers";
import { setCheckoutCourseData, setCouponData, setDeepLinkUrlPriceId } from "../../conversion/checkoutCourse";
import { setOrderSummaryData } from "../../conversion/order";
import { setFailedVerifyData, setSuccessVerifyData } from "../../conversion/verification";
import type { Payment, RequestError } from "../../models/paymentModels";
import { moveOn } from "./entering";
import { initial } from "./initial";
import { moves } from "./stages";

type Change<Type extends ActionType> = (state: Payment, action: Action<Type>) => Partial<Payment>;

const namely = ({ errorCode, errorMessage }: RequestError): RequestError => ({ errorCode, errorMessage });

/** Updates the discount of the coupon after a new price has been fetched. */
function repriceCoupon(coupon: Payment["coupon"], answer: OrderDetailsAnswer): Payment["coupon"] {
  const held = coupon.couponData;
  const couponData = setCouponData(answer, held?.couponCode);
  // A valid coupon can have a discount of 0. Such a coupon stays applied.
  if (held?.couponPrice === 0 && !couponData?.couponPrice) return coupon;
  // If the coupon gave a discount before, but gives none on the new price, it has expired or doesn't apply to
  // the new plan. The server would refuse an order with it.
  if (held?.couponPrice && !couponData?.couponPrice) return initial.coupon;
  return { ...coupon, couponData };
}

const setPriced: Change<typeof actions.CHECKOUT_COURSE_SUCCESS> = (
  state,
  { response, pricingId, location },
) => ({
  courseData: { ...setCheckoutCourseData(response, pricingId), location },
  priceId: state.priceId || setDeepLinkUrlPriceId(response, pricingId) || 0,
  coupon: repriceCoupon(state.coupon, response),
  deniedPrice: undefined,
});

const ENDED: readonly number[] = [400, apiErrorCodes.NOT_FOUND, apiErrorCodes.INVALID_PARAMS, 422];

/**
 * The chosen plan, or the coupon from a link, may have expired. When the server rejects the same request a second time,
 * the price is fetched without the coupon, or for the default plan if there is no coupon.
 */
const setUnpriced: Change<typeof actions.CHECKOUT_COURSE_FAILED> = (state, { error, params }) => {
  const { coupon, priceId, orderSummary } = state;
  const deniedPrice = ENDED.includes(error.errorCode) ? JSON.stringify(params) : undefined;
  const isRepeated = deniedPrice !== undefined && deniedPrice === state.deniedPrice;
  return {
    deniedPrice,
    orderSummary: { ...orderSummary, error },
    ...(isRepeated && coupon.couponData && { stage: "choosing", coupon: initial.coupon }),
    ...(isRepeated && !coupon.couponData && priceId && { stage: "choosing", priceId: 0 }),
  };
};

const choosePlan: Change<typeof fastCheckoutActions.SET_CURRENT_PRICE_ID> = (
  { courseData },
  { priceId },
) => ({
  priceId,
  courseData: {
    ...courseData,
    currentCoursePricing: {
      variablePrices: courseData.currentCoursePricing?.variablePrices ?? [],
      selctedVariablePrice: { priceId },
    },
  },
});

/**
 * A coupon from a link isn't shown if it gives no discount, so the learner can't remove such a coupon. It is therefore
 * removed automatically when the server refuses the order.
 */
const setRefusedOrder: Change<typeof actions.ORDERS_API_FAILED> = ({ orderSummary, coupon }, { error }) => ({
  coupon: isDenied(error) && coupon.couponData?.couponPrice === undefined ? initial.coupon : coupon,
  orderSummary: { ...orderSummary, error },
});

const setPurchase = (purchase: Payment["purchaseData"]["data"], isDone: boolean): Partial<Payment> => ({
  cacheRestoreState: cacheRestoreState.RESTORED,
  purchaseData: { data: purchase, showIosRedirectModal: isDone && device.isIos, error: null },
  ...(isDone && { userPaymentSuccess: true }),
});

const setNoPurchase = (error: unknown): Partial<Payment> => ({
  cacheRestoreState: cacheRestoreState.RESTORED,
  purchaseData: { data: null, error },
});

const withoutNotice = ({ purchaseData }: Payment) => ({
  purchaseData: { ...purchaseData, showIosRedirectModal: false },
});

const changes: Changes<Payment, Partial<Payment>> = {
  [actions.CHECKOUT_COURSE_SUCCESS]: setPriced,
  [actions.CHECKOUT_COURSE_FAILED]: setUnpriced,
  [fastCheckoutActions.SET_CURRENT_PRICE_ID]: choosePlan,
  [actions.CLEAR_WALLET_CREDITS]: ({ courseData }) => ({
    courseData: { ...courseData, walletCreditsUsed: null },
  }),

  // The learner has typed or removed the code, so `isCodeFromAffiliateUrl` is reset too.
  [actions.COUPON_API_REQUEST]: (_, { couponCode }) => ({ coupon: { ...initial.coupon, couponCode } }),
  [actions.COUPON_API_SUCCESS]: ({ coupon }, { response, couponCode }) => ({
    coupon: { ...coupon, error: null, couponData: setCouponData(response, couponCode) },
    isCouponApplied: true,
  }),
  [actions.COUPON_API_FAILURE]: ({ coupon }, { error }) => ({
    coupon: { ...coupon, error: namely(error), couponData: null },
    isCouponApplied: false,
  }),

  [actions.ORDERS_API_REQUEST]: ({ orderSummary }, { params }) => ({
    orderSummary: { ...orderSummary, error: null },
    verify: initial.verify,
    inProgressPayment: false,
    awaitedOrder: params,
  }),
  [actions.ORDERS_API_SUCCESS]: (_, { response, email, mobile, name, pan, dob }) => ({
    orderSummary: { error: null, orderSummaryData: setOrderSummaryData(response) },
    user: { name, email, mobile, id: response.user_id, pan, dob },
    paymentGatewayCalled: true,
  }),
  [actions.ORDERS_API_FAILED]: setRefusedOrder,

  [actions.PAYMENT_SUCCESS]: (_, { purchase }) => setPurchase(purchase, true),
  [actions.RESTORE_DATA_FROM_CACHE]: (_, { purchase }) => setPurchase(purchase, false),
  [actions.PAYMENT_FAILED]: (_, { error }) => setNoPurchase(error),
  [actions.RESTORE_DATA_FROM_CACHE_FAILED]: () => setNoPurchase(null),
  [actions.CLOSE_IOS_IN_APP_SUCCESS_MODAL]: withoutNotice,

  [actions.PAYMENT_VERIFY_REQUEST]: withoutNotice,
  [actions.PAYMENT_VERIFY_SUCCESS]: (state, { response }) => ({
    ...withoutNotice(state),
    userPaymentSuccess: true,
    verify: { verifyData: setSuccessVerifyData(response), error: null },
  }),
  [actions.PAYMENT_VERIFY_FAILED]: (
    { orderSummary, userPaymentSuccess },
    { error, payload, isUnanswered },
  ) => ({
    ...(isUnanswered && { stage: "unanswered" }),
    verify: {
      verifyData: setFailedVerifyData(orderSummary.orderSummaryData, payload, userPaymentSuccess),
      error: namely(error),
    },
  }),

  [actions.SET_IN_PROGRESS_PAYMENT]: () => ({ inProgressPayment: true }),
  [actions.PAN_VERIFY_SUCCESS]: (_, { response }) => ({ panData: { ...response.data, isPanVerified: true } }),
  [actions.PAN_VERIFY_FAILED]: (_, { error }) => ({ panData: { isPanVerified: false, error } }),
  [actions.ESIGN_STATUS_SUCCESS]: (_, { response }) => ({
    esignSuccessData: response.data,
    esignRedirectionUrl: response.data.url,
  }),
  [actions.ESIGN_STATUS_FAILED]: (_, { error }) => ({ esignErrorMessage: error }),
};

/** Whether a response is stale because the learner has left the checkout or is buying something else. */
function isLate({ stage, courseId, orderSummary, awaitedOrder }: Payment, action: Action): boolean {
  if (moves[action.type]?.from?.includes(stage) === false) return true;
  switch (action.type) {
    case actions.ORDERS_API_SUCCESS:
    case actions.ORDERS_API_FAILED:
      return action.params !== awaitedOrder;
    // A confirmed payment completes any purchase of the same product. A denied payment is ignored if the checkout holds
    // another order by now.
    case actions.PAYMENT_VERIFY_SUCCESS:
      return Boolean(action.courseId && (stage === "none" || (courseId && courseId !== action.courseId)));
    case actions.PAYMENT_VERIFY_FAILED: {
      const held = orderSummary.orderSummaryData;
      return Boolean(action.order && held && held !== action.order);
    }
    default:
      return false;
  }
}

export function reducer(state: Payment = initial, action: Action): Payment {
  if (action.type === notifications.NAVIGATION_CHANGED) return moveOn(state, action);
  const move = moves[action.type];
  const isKnown = move || changes[action.type];
  if (!isKnown || isLate(state, action)) return state;
  const stage = !move || move.stays?.includes(state.stage) ? state.stage : move.to;
  return { ...state, stage, ...changeBy(changes, state, action) };
}
