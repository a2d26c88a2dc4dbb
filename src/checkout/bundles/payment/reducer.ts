import { cacheRestoreState, fetchStatus, notifications, VALIDITY_UPDATE_SUCCESS } from "@/core/constants";
import { type Action, type ActionType, type Changes, changeBy } from "@/core/store";
import { device } from "@/platform/device";
import { PaymentState as step } from "@/ui-mobile/enums";
import { paymentActions as actions, fastCheckoutActions } from "../../constants";
import { setCheckoutCourseData, setCouponData, setDeepLinkUrlPriceId } from "../../conversion/checkoutCourse";
import { setOrderSummaryData } from "../../conversion/order";
import { setFailedVerifyData, setSuccessVerifyData } from "../../conversion/verification";
import type { Payment, RequestError } from "../../models/paymentModels";
import { keepUnlessRefused, repriceCoupon } from "./coupon";
import { isDenial } from "./denial";
import { isBought, moveOn } from "./entering";
import { initial } from "./initial";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

type Change<Type extends ActionType> = (state: Payment, action: Action<Type>) => Partial<Payment>;

const namely = ({ errorCode, errorMessage }: RequestError): RequestError => ({ errorCode, errorMessage });

const setPriced: Change<typeof actions.CHECKOUT_COURSE_SUCCESS> = (
  state,
  { response, pricingId, location },
) => ({
  courseData: { ...setCheckoutCourseData(response, pricingId), location },
  // A receipt may have come first.
  ...(!isBought(state) && { fetchStatus: SUCCESS, paymentState: step.COURSE_FETCH }),
  priceId: state.priceId || setDeepLinkUrlPriceId(response, pricingId) || 0,
  coupon: repriceCoupon(state.coupon, response),
});

/** What the price was refused for is left out from now on. Whoever has read why already needs no further try for that. */
const setUnpriced: Change<typeof actions.CHECKOUT_COURSE_FAILED> = (state, { error }) => {
  const { orderSummary } = state;
  const coupon = keepUnlessRefused(state.coupon, error, false);
  // A plan may have ended since its page was read: the usual one takes its place.
  const priceId = isDenial(error) && !state.coupon.couponData ? 0 : state.priceId;
  const isKnown =
    orderSummary.error?.errorCode === error.errorCode &&
    orderSummary.error.errorMessage === error.errorMessage;
  const isMended = coupon !== state.coupon || priceId !== state.priceId;
  return {
    fetchStatus: isKnown && isMended ? IDLE : FAILED,
    paymentState: step.COURSE_FETCH,
    priceId,
    coupon,
    orderSummary: { ...orderSummary, error },
  };
};

const choosePlan: Change<typeof fastCheckoutActions.SET_CURRENT_PRICE_ID> = (
  { courseData },
  { priceId },
) => ({
  fetchStatus: IDLE,
  paymentState: step.COURSE_FETCH,
  priceId,
  courseData: {
    ...courseData,
    currentCoursePricing: {
      variablePrices: courseData.currentCoursePricing?.variablePrices ?? [],
      selctedVariablePrice: { priceId },
    },
  },
});

const setOrder: Change<typeof actions.ORDERS_API_SUCCESS> = (
  _,
  { response, email, mobile, name, pan, dob },
) => ({
  paymentState: step.ORDER_FETCH,
  fetchStatus: SUCCESS,
  orderSummary: { error: null, orderSummaryData: setOrderSummaryData(response) },
  user: { name, email, mobile, id: response.user_id, pan, dob },
  paymentGatewayCalled: true,
  awaitedOrder: undefined,
});

const setPurchase = (purchase: Payment["purchaseData"]["data"], isDone: boolean): Partial<Payment> => ({
  cacheRestoreState: cacheRestoreState.RESTORED,
  purchaseData: { data: purchase, showIosRedirectModal: isDone && device.isIos, error: null },
  paymentState: step.PAYMENT_INITIATED,
  fetchStatus: SUCCESS,
  ...(isDone && { userPaymentSuccess: true }),
});

const setNoPurchase = (error: unknown): Partial<Payment> => ({
  cacheRestoreState: cacheRestoreState.RESTORED,
  purchaseData: { data: null, error },
  paymentState: step.PAYMENT_INITIATED,
  fetchStatus: FAILED,
});

const withoutNotice = ({ purchaseData }: Payment) => ({ ...purchaseData, showIosRedirectModal: false });

const setUnverified: Change<typeof actions.PAYMENT_VERIFY_FAILED> = (
  { orderSummary, userPaymentSuccess },
  { error, payload, isOpen },
) => ({
  paymentState: step.PAYMENT_VERIFY,
  fetchStatus: FAILED,
  verify: {
    verifyData: setFailedVerifyData(orderSummary.orderSummaryData, payload, userPaymentSuccess),
    error: namely(error),
    isOpen: Boolean(isOpen),
  },
});

const setReceipt: Change<typeof actions.PAYMENT_VERIFY_SUCCESS> = (state, { response }) => ({
  purchaseData: withoutNotice(state),
  paymentState: step.PAYMENT_VERIFY,
  fetchStatus: SUCCESS,
  userPaymentSuccess: true,
  verify: { verifyData: setSuccessVerifyData(response), error: null },
});

const changes: Changes<Payment, Partial<Payment>> = {
  [actions.CHECKOUT_COURSE_FETCH]: () => ({ paymentState: step.COURSE_FETCH, fetchStatus: IN_PROGRESS }),
  [actions.CHECKOUT_COURSE_SUCCESS]: setPriced,
  [actions.CHECKOUT_COURSE_FAILED]: setUnpriced,
  [fastCheckoutActions.SET_CURRENT_PRICE_ID]: choosePlan,
  [VALIDITY_UPDATE_SUCCESS]: () => ({ paymentState: step.COURSE_FETCH, fetchStatus: IDLE }),
  [actions.CLEAR_WALLET_CREDITS]: ({ courseData }) => ({
    courseData: { ...courseData, walletCreditsUsed: null },
  }),

  // What the learner types, or takes off, is no longer the link's own.
  [actions.COUPON_API_REQUEST]: (_, { couponCode }) => ({
    paymentState: step.COUPON_APPLY,
    fetchStatus: IN_PROGRESS,
    coupon: { ...initial.coupon, couponCode },
  }),
  [actions.COUPON_API_SUCCESS]: ({ coupon }, { response, couponCode }) => ({
    paymentState: step.COURSE_FETCH,
    fetchStatus: IDLE,
    coupon: { ...coupon, error: null, couponData: setCouponData(response, couponCode) },
    isCouponApplied: true,
  }),
  [actions.COUPON_API_FAILURE]: ({ coupon }, { error }) => ({
    paymentState: step.COUPON_APPLY,
    fetchStatus: FAILED,
    coupon: { ...coupon, error: namely(error), couponData: null },
    isCouponApplied: false,
  }),
  [actions.COUPON_REMOVED]: () => ({ paymentState: step.COURSE_FETCH }),

  [actions.ORDERS_API_REQUEST]: ({ orderSummary }, { params }) => ({
    paymentState: step.ORDER_FETCH,
    fetchStatus: IN_PROGRESS,
    orderSummary: { ...orderSummary, error: null },
    verify: initial.verify,
    inProgressPayment: false,
    awaitedOrder: params,
  }),
  [actions.ORDERS_API_SUCCESS]: setOrder,
  [actions.ORDERS_API_FAILED]: ({ orderSummary, coupon }, { error }) => ({
    paymentState: step.ORDER_FETCH,
    fetchStatus: FAILED,
    coupon: keepUnlessRefused(coupon, error, true),
    orderSummary: { ...orderSummary, error },
    awaitedOrder: undefined,
  }),

  [actions.PAYMENT_INITIATED]: () => ({ paymentState: step.PAYMENT_INITIATED, fetchStatus: IN_PROGRESS }),
  [actions.PAYMENT_SUCCESS]: (_, { purchase }) => setPurchase(purchase, true),
  [actions.RESTORE_DATA_FROM_CACHE]: (_, { purchase }) => setPurchase(purchase, false),
  [actions.PAYMENT_FAILED]: (_, { error }) => setNoPurchase(error),
  [actions.RESTORE_DATA_FROM_CACHE_FAILED]: () => setNoPurchase(null),
  [actions.CLOSE_IOS_IN_APP_SUCCESS_MODAL]: (state) => ({ purchaseData: withoutNotice(state) }),

  [actions.PAYMENT_VERIFY_REQUEST]: (state) => ({
    purchaseData: withoutNotice(state),
    paymentState: step.PAYMENT_VERIFY,
    fetchStatus: IN_PROGRESS,
  }),
  [actions.PAYMENT_VERIFY_SUCCESS]: setReceipt,
  [actions.PAYMENT_VERIFY_FAILED]: setUnverified,

  [actions.SET_IN_PROGRESS_PAYMENT]: () => ({ inProgressPayment: true }),
  [actions.INIT_TO_DEFAULT]: () => ({
    paymentState: step.INITIAL,
    fetchStatus: IDLE,
    awaitedOrder: undefined,
  }),

  [actions.PAN_VERIFY_REQUEST]: () => ({ fetchStatus: IN_PROGRESS, paymentState: step.PAN_VERIFY }),
  [actions.PAN_VERIFY_SUCCESS]: (_, { response }) => ({
    fetchStatus: SUCCESS,
    panData: { ...response.data, isPanVerified: true },
  }),
  [actions.PAN_VERIFY_FAILED]: (_, { error }) => ({
    fetchStatus: FAILED,
    panData: { isPanVerified: false, error },
  }),
  [actions.ESIGN_STATUS_REQUEST]: () => ({ fetchStatus: IN_PROGRESS, paymentState: step.ESIGN_MANDATE }),
  [actions.ESIGN_STATUS_SUCCESS]: (_, { response }) => ({
    fetchStatus: SUCCESS,
    paymentState: step.ESIGN_MANDATE,
    esignSuccessData: response.data,
    esignRedirectionUrl: response.data.url,
  }),
  [actions.ESIGN_STATUS_FAILED]: (_, { error }) => ({
    fetchStatus: FAILED,
    paymentState: step.ESIGN_MANDATE,
    esignErrorMessage: error,
  }),
};

/** An answer for somebody who has left the checkout, or buys something else by now. */
function isLate(state: Payment, action: Action): boolean {
  const { paymentState, orderSummary, awaitedOrder } = state;
  switch (action.type) {
    case actions.COUPON_API_SUCCESS:
    case actions.COUPON_API_FAILURE:
      return paymentState !== step.COUPON_APPLY;
    case actions.ORDERS_API_SUCCESS:
      return action.params !== awaitedOrder;
    // What has been paid for needs neither an order nor a price.
    case actions.ORDERS_API_FAILED:
      return action.params !== awaitedOrder || isBought(state);
    case actions.CHECKOUT_COURSE_FAILED:
      return isBought(state);
    // A receipt concerns whoever is about to buy the same, a refusal whoever waits for that very payment.
    case actions.PAYMENT_VERIFY_SUCCESS: {
      const isOther = state.courseId && state.courseId !== action.courseId;
      return Boolean(action.courseId && (paymentState === step.INITIAL || isOther));
    }
    case actions.PAYMENT_VERIFY_FAILED: {
      const held = orderSummary.orderSummaryData;
      const isOther = held && held !== action.order;
      return Boolean(action.order && (paymentState !== step.PAYMENT_VERIFY || isOther));
    }
    default:
      return false;
  }
}

export function reducer(state: Payment = initial, action: Action): Payment {
  if (action.type === notifications.NAVIGATION_CHANGED) return moveOn(state, action);
  if (isLate(state, action)) return state;
  const change = changeBy(changes, state, action);
  return change ? { ...state, ...change } : state;
}
