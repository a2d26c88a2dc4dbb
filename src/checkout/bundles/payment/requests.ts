/*
 * Asks the school's server for a product's price, a coupon check, an identity check and the e-sign
 * status. Each action builds its query and gives send or run the actions to dispatch at the start,
 * on success and on failure. The payment reducer turns these into a stage and stored data, so
 * nothing is returned here for the screens to keep. The price and coupon requests also pass a key
 * built from their arguments.
 */
import { run, send } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import type { ActionContext, Bundle } from "@/core/store";
import { paymentActions as actions, paymentApis } from "../../constants";
import type { CouponAnswer, OrderDetailsAnswer } from "../../conversion/answers";
import { filled } from "./fields";

type Requests = Pick<
  Bundle,
  "doFetchCourseDetailsCheckout" | "doApplyCoupon" | "doVerifyPan" | "doFetchEsignStatus"
>;

const school = () => ({ school_id: getCustomerConfig().SCHOOL_ID });

const fetchPriced =
  (
    ...[courseId, couponCode, priceId, walletCredits]: Parameters<
      StoreActions["doFetchCourseDetailsCheckout"]
    >
  ) =>
  (context: ActionContext) => {
    const { getState, httpApi, store } = context;
    // Set when the request starts and read when it succeeds, so the action carries the location
    // that the price was asked for, even if the viewer's location changes while the answer is
    // pending.
    let location: number | undefined;
    const wanted = { coupon_code: couponCode, pricing_id: priceId, wallet_credits_used: walletCredits };
    // The failure action carries these params, and the reducer compares their JSON text with that
    // of the previous failure to notice a repeated rejection. The fields must keep their order and
    // hold nothing that differs between equal requests, such as a time.
    const params = { course_id: courseId, ...school(), ...filled(wanted) };
    return send<OrderDetailsAnswer>(context, {
      start: { type: actions.CHECKOUT_COURSE_FETCH, data: { params } },
      key: [courseId, couponCode, priceId, walletCredits],
      audience: "everyone",
      request: () => {
        location = store.selectViewerLocation();
        return httpApi.get<OrderDetailsAnswer>(paymentApis.COURSE_URL_FAST_CHECKOUT, params);
      },
      succeed: (response) => ({
        type: actions.CHECKOUT_COURSE_SUCCESS,
        response,
        pricingId: priceId,
        paymentSessionTs: getState().payment.paymentSessionTs,
        location,
      }),
      fail: (error) => ({ type: actions.CHECKOUT_COURSE_FAILED, error, params }),
    });
  };

export const requests: Requests = {
  doFetchCourseDetailsCheckout: fetchPriced,
  doApplyCoupon:
    ({ couponCode, courseId, userId, currentPriceId }) =>
    (context) => {
      const question = { course_id: courseId, user_id: userId, ...school(), is_fast_checkout: true };
      const params = { ...question, ...filled({ coupon_code: couponCode, pricing_id: currentPriceId }) };
      // The start action moves the purchase to `checkingCoupon`, the one stage in which the
      // reducer accepts the answer. If the learner picks another plan meanwhile, the stage becomes
      // `choosing` and the late answer for the old plan is ignored.
      return send<CouponAnswer>(context, {
        start: { type: actions.COUPON_API_REQUEST, courseId, couponCode },
        key: [courseId, couponCode, currentPriceId],
        audience: "everyone",
        request: () => context.httpApi.get<CouponAnswer>(paymentApis.COUPON_CODES, params),
        succeed: (response) => ({ type: actions.COUPON_API_SUCCESS, response, couponCode }),
        fail: (error) => ({ type: actions.COUPON_API_FAILURE, error, couponCode, params }),
      });
    },
  doVerifyPan:
    ({ pan, dob, name }) =>
    (context) =>
      run(context, {
        start: { type: actions.PAN_VERIFY_REQUEST },
        request: () => context.httpApi.post(paymentApis.PAN_VERIFY, { user_kyc: { pan, dob, name } }),
        succeed: (response) => ({ type: actions.PAN_VERIFY_SUCCESS, response }),
        fail: ({ errorMessage }) => ({ type: actions.PAN_VERIFY_FAILED, error: errorMessage }),
      }),
  doFetchEsignStatus:
    ({ userCourseId, schoolPageId, consentId, retryRequest, redirectionUrl }) =>
    (context) => {
      const known = { school_page_id: schoolPageId, consent_id: consentId, retry_request: retryRequest };
      const question = {
        user_course_id: userCourseId,
        ...filled({ ...known, redirect_url: redirectionUrl }),
      };
      return run(context, {
        start: { type: actions.ESIGN_STATUS_REQUEST },
        request: () => context.httpApi.post(paymentApis.ESIGN_STATUS, question),
        // The reducer reads `response.data.url`, so a successful answer needs a `data` object.
        succeed: (response) => ({ type: actions.ESIGN_STATUS_SUCCESS, response }),
        fail: ({ errorMessage }) => ({ type: actions.ESIGN_STATUS_FAILED, error: errorMessage }),
      });
    },
};
